#include "engine/video/WebM.h"

#include <bit>
#include <cstdint>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

constexpr int kLongestFilmSide = 4096;

// What WebM files are made of: elements with a number, a size and a content, which may be more elements.
enum ElementId : uint64_t {
  kHeader = 0x1A45DFA3,
  kSegment = 0x18538067,
  kInfo = 0x1549A966,
  kTimecodeScale = 0x2AD7B1,
  kDuration = 0x4489,
  kTracks = 0x1654AE6B,
  kTrackEntry = 0xAE,
  kCodec = 0x86,
  kVideo = 0xE0,
  kWidth = 0xB0,
  kHeight = 0xBA,
  kCluster = 0x1F43B675,
  kClusterTimecode = 0xE7,
  kSimpleBlock = 0xA3,
  kBlockGroup = 0xA0,
  kBlock = 0xA1
};

uint64_t ReadBigEndian(std::string_view bytes) {
  uint64_t value = 0;
  for (const char byte : bytes) value = value << 8 | static_cast<uint8_t>(byte);
  return value;
}

class WebMReader {
 public:
  explicit WebMReader(WebM& film) : film(film) {}

  void ReadAll(std::string_view rest) {
    while (!rest.empty()) {
      const uint64_t id = TakeNumber(rest, true);
      uint64_t size = TakeNumber(rest, false);
      if (size == kUnknownSize) size = rest.size();  // up to the end of what holds it
      if (size > rest.size()) throw FormatError("a film is cut off");
      ReadElement(id, rest.substr(0, size));
      rest.remove_prefix(size);
    }
  }

  double SecondsPerTick() const { return nanosecondsPerTick / 1e9; }
  double ticks = 0;  // of the whole film

 private:
  static constexpr uint64_t kUnknownSize = ~uint64_t{0};

  // The leading zeros of the first byte tell how many follow. The marker behind them belongs to an id, not to a size.
  static uint64_t TakeNumber(std::string_view& from, bool isId) {
    const auto first = from.empty() ? uint8_t{0} : static_cast<uint8_t>(from.front());
    const size_t length = static_cast<size_t>(std::countl_zero(first)) + 1;
    if (length > 8 || length > from.size()) throw FormatError("no film, or a damaged one");
    uint64_t value = ReadBigEndian(from.substr(0, length));
    from.remove_prefix(length);
    if (isId) return value;
    const uint64_t marker = uint64_t{1} << (7 * length);
    value -= marker;
    return value == marker - 1 ? kUnknownSize : value;
  }

  static double ReadFloat(std::string_view bytes) {
    if (bytes.size() == 4) return std::bit_cast<float>(static_cast<uint32_t>(ReadBigEndian(bytes)));
    return bytes.size() == 8 ? std::bit_cast<double>(ReadBigEndian(bytes)) : 0;
  }

  void ReadElement(uint64_t id, std::string_view content) {
    switch (id) {
      case kSegment:
      case kInfo:
      case kTracks:
      case kTrackEntry:
      case kVideo:
      case kCluster:
      case kBlockGroup:
        return ReadAll(content);
      case kTimecodeScale:
        nanosecondsPerTick = static_cast<double>(ReadBigEndian(content));
        break;
      case kDuration:
        ticks = ReadFloat(content);
        break;
      case kCodec:
        if (content != "V_VP8") throw FormatError("a film that isn't VP8 alone");
        break;
      case kWidth:
        film.width = ReadSide(content);
        break;
      case kHeight:
        film.height = ReadSide(content);
        break;
      case kClusterTimecode:
        clusterTicks = static_cast<double>(ReadBigEndian(content));
        break;
      case kSimpleBlock:
      case kBlock:
        ReadBlock(content);
        break;
      default:
        break;
    }
  }

  static int ReadSide(std::string_view content) {
    const uint64_t side = ReadBigEndian(content);
    if (side == 0 || side > kLongestFilmSide) throw FormatError("a film of an impossible size");
    return static_cast<int>(side);
  }

  void ReadBlock(std::string_view block) {
    TakeNumber(block, false);  // the track: there is only one
    if (block.size() < 3) throw FormatError("a film with an empty block");
    const auto ticksInCluster = static_cast<int16_t>(ReadBigEndian(block.substr(0, 2)));
    film.packets.push_back({(clusterTicks + ticksInCluster) * SecondsPerTick(), block.substr(3)});
  }

  WebM& film;
  double nanosecondsPerTick = 1e6, clusterTicks = 0;
};

}  // namespace

WebM WebM::Read(std::string_view file) {
  WebM film;
  WebMReader reader(film);
  reader.ReadAll(file);
  film.seconds = reader.ticks * reader.SecondsPerTick();
  if (film.packets.empty() || film.width == 0 || film.height == 0) throw FormatError("a film without pictures");
  if (film.seconds <= film.packets.back().at) film.seconds = film.packets.back().at + 0.05;
  return film;
}

}  // namespace Corvana::Engine
