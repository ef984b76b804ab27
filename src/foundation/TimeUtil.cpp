#include "foundation/TimeUtil.h"

#include <algorithm>

namespace Corvana::Casual {

using Engine::UtcTime;

namespace {

constexpr double kMaxUnixSeconds = 253402300799.0;  // the end of the year 9999

}  // namespace

int64_t TimeUtil::UnixTimeNow() { return UnixTime(Engine::DeviceClock::UtcNow()); }

int64_t TimeUtil::UnixTime(UtcTime dateTime) { return dateTime.Unix(); }

UtcTime TimeUtil::UnixTimeStampToDateTime(double unixTimeStamp) {
  const double seconds = unixTimeStamp > kMaxUnixSeconds ? unixTimeStamp / 1000 : unixTimeStamp;
  const double ticks = std::clamp(seconds, -kMaxUnixSeconds, kMaxUnixSeconds) * 1e7;
  return UtcTime::FromUnix(0) + UtcTime::Span(static_cast<int64_t>(ticks));
}

std::string TimeUtil::ShortFormatTime(int64_t seconds) {
  seconds = std::max<int64_t>(seconds, 0);
  const int64_t rest = seconds % 60;
  return std::to_string(seconds / 60 % 60) + (rest < 10 ? ":0" : ":") + std::to_string(rest);
}

}  // namespace Corvana::Casual
