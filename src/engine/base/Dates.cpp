#include "engine/base/Dates.h"

#include <algorithm>
#include <cstdio>
#include <ctime>

namespace Corvana::Engine {
namespace {

constexpr int64_t kSecond = 10'000'000;
constexpr int64_t kDay = 24 * 3600 * kSecond;
constexpr int64_t kUnixStart = 719'162 * kDay;
constexpr int64_t kFileTimeStart = 584'388 * kDay;
constexpr int64_t kLast = 3'652'059 * kDay - 1;  // the end of year 9999

std::function<UtcTime()> deviceClock, steadyClock;

}  // namespace

UtcTime UtcTime::FromTicks(int64_t sinceYearOne) {
  UtcTime time;
  time.ticks = std::clamp<int64_t>(sinceYearOne, 0, kLast);
  return time;
}

UtcTime UtcTime::FromUnix(int64_t seconds) {
  constexpr int64_t kFirst = -kUnixStart / kSecond;
  return FromTicks(std::clamp(seconds, kFirst, (kLast - kUnixStart) / kSecond) * kSecond + kUnixStart);
}

UtcTime UtcTime::FromFileTime(int64_t ticks) { return FromTicks(kFileTimeStart) + Span(ticks); }

int64_t UtcTime::FileTime() const { return ticks - kFileTimeStart; }
int64_t UtcTime::Unix() const { return ticks / kSecond - kUnixStart / kSecond; }
UtcTime UtcTime::Date() const { return FromTicks(ticks - ticks % kDay); }

UtcTime UtcTime::operator+(Span span) const {
  return FromTicks(ticks + std::clamp<int64_t>(span.count(), -kLast, kLast));
}

std::string UtcTime::ToText() const {
  const std::chrono::year_month_day date(std::chrono::sys_days(std::chrono::days(ticks / kDay - kUnixStart / kDay)));
  const int second = static_cast<int>(ticks % kDay / kSecond);
  char text[40];
  std::snprintf(text, sizeof text, "%04d-%02u-%02uT%02d:%02d:%02d", static_cast<int>(date.year()),
                static_cast<unsigned>(date.month()), static_cast<unsigned>(date.day()), second / 3600, second / 60 % 60,
                second % 60);
  return text;
}

UtcTime DeviceClock::UtcNow() {
  if (deviceClock) return deviceClock();
  const auto now = std::chrono::duration_cast<UtcTime::Span>(std::chrono::system_clock::now().time_since_epoch());
  return UtcTime::FromUnix(0) + now;
}

void DeviceClock::Set(std::function<UtcTime()> clock) { deviceClock = std::move(clock); }

UtcTime DeviceClock::SteadyNow() {
  if (steadyClock) return steadyClock();
  if (deviceClock) return deviceClock();
  timespec sinceBoot{};
  clock_gettime(CLOCK_BOOTTIME, &sinceBoot);  // the standard's steady clock stands still in sleep
  return UtcTime::FromUnix(sinceBoot.tv_sec) + UtcTime::Span(sinceBoot.tv_nsec / 100);
}

void DeviceClock::SetSteady(std::function<UtcTime()> clock) { steadyClock = std::move(clock); }

}  // namespace Corvana::Engine
