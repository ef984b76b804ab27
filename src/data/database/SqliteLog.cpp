#include "data/database/SqliteLog.h"

#include <algorithm>
#include <cstdint>
#include <filesystem>

#include "engine/base/Files.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// A header, and then frames: each a page with its number, the size of the database if it ends a transaction, the salt
// of the log's current round, and a checksum of all that came before. Behind the last frame may lie some of earlier
// rounds.
constexpr size_t kLogHeader = 32, kFrameHeader = 24, kPage = 4096, kFrame = kFrameHeader + kPage;
constexpr std::string_view kFormat("\x37\x7f\x06\x82\x00\x2d\xe2\x18\x00\x00\x10\x00", 12);

uint32_t NumberAt(std::string_view bytes, size_t at, bool isBigEndian) {
  uint32_t number = 0;
  for (size_t i = 0; i < 4; ++i) {
    number |= uint32_t{static_cast<uint8_t>(bytes[at + i])} << 8 * (isBigEndian ? 3 - i : i);
  }
  return number;
}

struct LogChecksum {
  uint32_t first = 0, second = 0;

  void Add(std::string_view bytes) {
    for (size_t i = 0; i < bytes.size(); i += 8) {
      first += NumberAt(bytes, i, false) + second;
      second += NumberAt(bytes, i + 4, false) + first;
    }
  }
  // Writes it behind what it is of, and answers whether it stood there.
  bool Seal(std::string& log, size_t at) const {
    std::string sum;
    for (const uint32_t number : {first, second}) {
      for (int shift = 24; shift >= 0; shift -= 8) sum += static_cast<char>(number >> shift);
    }
    const bool isSame = log.compare(at, 8, sum) == 0;
    log.replace(at, 8, sum);
    return isSame;
  }
};

}  // namespace

bool MendSqliteLog(const std::string& databasePath) {
  std::string log = Files::Read(databasePath + "-wal").value_or("");
  if (log.size() < kLogHeader + kFrame) return !log.empty();
  const size_t frames = (log.size() - kLogHeader) / kFrame;
  const auto frame = [&](size_t n) { return kLogHeader + n * kFrame; };
  const auto salt = [&](size_t n) { return log.substr(frame(n) + 8, 8); };

  // Either of the first may be the damaged one.
  std::string current = log.substr(16, 8);
  if (frames > 2 && current != salt(0)) current = salt(1) == salt(2) ? salt(1) : salt(0);
  std::error_code isNoFile;
  const size_t mostPages = std::filesystem::file_size(databasePath, isNoFile) / kPage + frames;
  const auto isPlausible = [&](size_t n) {
    const uint32_t page = NumberAt(log, frame(n), true), pages = NumberAt(log, frame(n) + 4, true);
    return salt(n) == current && page > 0 && page <= mostPages && pages <= mostPages;
  };
  size_t count = frames;
  while (count > 0 && !(isPlausible(count - 1) && NumberAt(log, frame(count - 1) + 4, true) > 0)) --count;

  for (size_t n = count; n-- > 0;) {  // a page that nobody knows is left out
    if (!isPlausible(n)) log.replace(frame(n), kFrame, log, frame(n + 1), kFrame).replace(frame(n) + 4, 4, 4, '\0');
  }
  log.replace(0, kFormat.size(), kFormat).replace(16, 8, current);
  LogChecksum sum;
  sum.Add(std::string_view(log).substr(0, 24));
  size_t firstBad = sum.Seal(log, 24) ? count : 0;
  for (size_t n = 0; n < count; ++n) {
    sum.Add(std::string_view(log).substr(frame(n), 8));
    sum.Add(std::string_view(log).substr(frame(n) + kFrameHeader, kPage));
    if (!sum.Seal(log, frame(n) + 16)) firstBad = std::min(firstBad, n);
  }
  if (firstBad == count) return (log.size() - kLogHeader) % kFrame != 0;
  if (firstBad + 1 == count) log.resize(frame(firstBad));  // the kill left it half written
  Files::WritePrivate(databasePath + "-wal", log);
  return true;
}

}  // namespace Corvana::Casual
