// Measures how long work takes, to stop in time for the next frame. Everything else asks the frame's clocks.
#pragma once

#include <cstdint>
#include <functional>

namespace Corvana::Engine {

class Stopwatch {
 public:
  Stopwatch() { Restart(); }
  void Restart() { start = Now(); }
  int64_t Milliseconds() const { return Now() - start; }

  // Scripts and tests bring a clock of their own, so that the same work always takes the same number of frames; none
  // brings the device's back.
  static void SetClock(std::function<int64_t()> milliseconds);

 private:
  static int64_t Now();
  int64_t start;
};

}  // namespace Corvana::Engine
