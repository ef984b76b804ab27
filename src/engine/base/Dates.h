// Points in time, in UTC. A date that was never set is the first day of year 1, and reads as not set.
#pragma once

#include <chrono>
#include <compare>
#include <cstdint>
#include <functional>
#include <string>

namespace Corvana::Engine {

class UtcTime {
 public:
  using Span = std::chrono::duration<int64_t, std::ratio<1, 10'000'000>>;  // steps of 100 ns, as records keep dates

  UtcTime() = default;  // not set
  static UtcTime FromTicks(int64_t sinceYearOne);
  static UtcTime FromUnix(int64_t seconds);
  static UtcTime FromFileTime(int64_t ticks);

  bool IsSet() const { return Date() != UtcTime(); }
  int64_t Ticks() const { return ticks; }
  int64_t Unix() const;                // whole seconds since 1970
  int64_t FileTime() const;            // ticks since 1601, as the back end counts
  UtcTime Date() const;                // its midnight
  std::string ToText() const;          // 2026-12-31T23:59:59
  UtcTime operator+(Span span) const;  // stays between year 1 and year 9999
  Span operator-(UtcTime other) const { return Span(ticks - other.ticks); }
  auto operator<=>(const UtcTime&) const = default;

 private:
  int64_t ticks = 0;
};

// The clock of the device. The player can change it; what must not be cheated asks the trusted clock instead.
namespace DeviceClock {

UtcTime UtcNow();
void Set(std::function<UtcTime()> clock);  // for scripts and tests; none brings the real one back

// Runs on whatever the player sets, also while the device sleeps; only its differences mean anything. Where a test has
// set the clock above and not this one, it shows the same.
UtcTime SteadyNow();
void SetSteady(std::function<UtcTime()> clock);

}  // namespace DeviceClock

}  // namespace Corvana::Engine
