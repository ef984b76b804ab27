/*
 * Unpacks Ogg Vorbis from memory as 16-bit pairs of left and right. The constructor hands
 * vorbisfile a Decoder whose callbacks read the packed string like a file, and Read then draws on
 * it until the wanted count is filled or the sound has ended. One position is shared by all reads,
 * so each call goes on where the last one stopped.
 */
#include "engine/sound/SoundStream.h"

#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <bit>
#include <cstring>

#include "engine/base/Errors.h"

namespace Corvana::Engine {

struct SoundStream::Decoder {
  const std::string& packed;
  size_t at = 0;
  // Its callbacks get a pointer to this Decoder, which therefore lives on the heap and keeps its
  // address.
  OggVorbis_File file{};

  explicit Decoder(const std::string& packed) : packed(packed) {}

  static size_t Read(void* to, size_t size, size_t count, void* self) {
    Decoder& decoder = *static_cast<Decoder*>(self);
    const size_t bytes = std::min(size * count, decoder.packed.size() - decoder.at);
    std::memcpy(to, decoder.packed.data() + decoder.at, bytes);
    decoder.at += bytes;
    return size ? bytes / size : 0;
  }
  static int Seek(void* self, ogg_int64_t offset, int from) {
    Decoder& decoder = *static_cast<Decoder*>(self);
    const int64_t size = static_cast<int64_t>(decoder.packed.size());
    const int64_t to = offset + (from == SEEK_SET ? 0 : from == SEEK_CUR ? static_cast<int64_t>(decoder.at) : size);
    if (to < 0 || to > size) return -1;
    decoder.at = static_cast<size_t>(to);
    return 0;
  }
  static long Tell(void* self) { return static_cast<long>(static_cast<Decoder*>(self)->at); }
};

SoundStream::SoundStream(const Sound& sound) : decoder(std::make_unique<Decoder>(sound.packed)) {
  // There is nothing to close: the string belongs to the sound.
  const ov_callbacks memory = {Decoder::Read, Decoder::Seek, nullptr, Decoder::Tell};
  if (ov_open_callbacks(decoder.get(), &decoder->file, nullptr, 0, memory) != 0) {
    throw FormatError(sound.name + ": not an Ogg Vorbis sound");
  }
  const vorbis_info* info = ov_info(&decoder->file, -1);
  if (info->rate != Sound::kRate || info->channels > 2) {
    // The destructor does not run when a constructor throws, so the file is cleared here.
    ov_clear(&decoder->file);
    throw FormatError(sound.name + ": long sounds have 44100 samples a second and one or two channels");
  }
}

SoundStream::~SoundStream() { ov_clear(&decoder->file); }

int SoundStream::Channels() const { return ov_info(&decoder->file, -1)->channels; }
double SoundStream::Seconds() const { return ov_time_total(&decoder->file, -1); }

int SoundStream::Read(int16_t* leftRight, int count, bool loops) {
  constexpr int kBigEndian = std::endian::native == std::endian::big;
  const int channels = Channels();
  int filled = 0;
  bool isAtStart = false;
  while (filled < count) {
    int16_t* to = leftRight + static_cast<ptrdiff_t>(filled) * 2;
    const int room = (count - filled) * channels * static_cast<int>(sizeof(int16_t));
    const long bytes = ov_read(&decoder->file, reinterpret_cast<char*>(to), room, kBigEndian, 2, 1, nullptr);
    if (bytes == OV_HOLE) continue;  // a damaged spot is left out
    if (bytes <= 0) {
      // A second end right after the rewind means that there is nothing to read. Without this
      // check an empty sound would loop here forever.
      if (!loops || isAtStart || ov_pcm_seek(&decoder->file, 0) != 0) break;
      isAtStart = true;
      continue;
    }
    isAtStart = false;
    const int read = static_cast<int>(bytes / (channels * static_cast<long>(sizeof(int16_t))));
    if (channels == 1) {
      // Spreads mono over both sides in place, from the back, since the front would overwrite
      // samples not yet read: of a b c, c goes to 4 and 5, then b to 2 and 3.
      for (int i = read - 1; i >= 0; --i) to[i * 2] = to[i * 2 + 1] = to[i];
    }
    filled += read;
  }
  return filled;
}

}  // namespace Corvana::Engine
