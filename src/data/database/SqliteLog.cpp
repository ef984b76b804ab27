#include "data/database/SqliteLog.h"

#include <cstdint>

#include "engine/base/Files.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// A header, and then frames: each a page behind a header with the salt of the log's current round, and a checksum of
// all that came before. Behind the last frame may lie some of earlier rounds.
constexpr size_t kLogHeader = 32, kFrameHeader = 24, kPage = 4096, kFrame = kFrameHeader + kPage;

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
  bool StandsAt(std::string_view log, size_t at) const {
    return first == NumberAt(log, at, true) && second == NumberAt(log, at + 4, true);
  }
};

}  // namespace

bool SqliteLogIsSound(const std::string& databasePath) {
  const std::string file = Files::Read(databasePath + "-wal").value_or("");
  const std::string_view log = file;
  if (log.size() < kLogHeader || (log.size() - kLogHeader) % kFrame != 0) return false;
  LogChecksum sum;
  sum.Add(log.substr(0, 24));
  if (!sum.StandsAt(log, 24)) return false;
  bool isOver = false;
  for (size_t at = kLogHeader; at < log.size(); at += kFrame) {
    const bool isOfThisRound = log.substr(at + 8, 8) == log.substr(16, 8);
    isOver |= !isOfThisRound;
    if (!isOfThisRound) continue;
    sum.Add(log.substr(at, 8));
    sum.Add(log.substr(at + kFrameHeader, kPage));
    if (isOver || !sum.StandsAt(log, at + 16)) return false;
  }
  return true;
}

}  // namespace Corvana::Casual
