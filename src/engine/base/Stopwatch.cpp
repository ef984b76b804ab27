/*
 * Reads the time from the clock given to SetClock, or else from the steady clock, which doesn't
 * jump when the device's time is changed.
 */
#include "engine/base/Stopwatch.h"

#include <chrono>

namespace Corvana::Engine {

namespace {

std::function<int64_t()> clockOfTheScript;

}  // namespace

void Stopwatch::SetClock(std::function<int64_t()> milliseconds) { clockOfTheScript = std::move(milliseconds); }

int64_t Stopwatch::Now() {
  if (clockOfTheScript) return clockOfTheScript();
  using namespace std::chrono;
  return duration_cast<milliseconds>(steady_clock::now().time_since_epoch()).count();
}

}  // namespace Corvana::Engine
