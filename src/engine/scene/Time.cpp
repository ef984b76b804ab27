/*
 * Keeps game time, real time and the count of fixed steps in one Clock. Advance begins a frame and
 * returns the steps due; the caller takes each with AdvanceFixed, or it is due again in the next
 * frame.
 */
#include "engine/scene/Time.h"

#include <cmath>

namespace Corvana::Engine::Time {
namespace {

constexpr double kRounding = 1e-6;

struct Clock {
  double now = 0;
  double delta = 0;
  double real = 0;
  double realDelta = 0;
  float scale = 1;
  uint64_t frame = 0;
  uint64_t fixedSteps = 0;  // counted, not summed: the thousandth step is at 20 s sharp
};
Clock clock;

}  // namespace

double Now() { return clock.now; }
float Delta() { return static_cast<float>(clock.delta); }
double Fixed() { return static_cast<double>(clock.fixedSteps) * kFixedStep; }
double Real() { return clock.real; }
float RealDelta() { return static_cast<float>(clock.realDelta); }
uint64_t Frame() { return clock.frame; }

bool FixedIsPast(double stamp) { return Fixed() > stamp + kRounding; }

float Scale() { return clock.scale; }
void SetScale(float scale) { clock.scale = scale; }

int Advance(double realSeconds) {
  ++clock.frame;
  clock.real += realSeconds;
  clock.realDelta = realSeconds;
  clock.delta = realSeconds * clock.scale;
  clock.now += clock.delta;
  // A first frame of 0.05 s makes 2.5 steps, so 2 are due; the other 0.01 s counts in the next
  // frame.
  return static_cast<int>(std::floor((clock.now - Fixed()) / kFixedStep + kRounding));
}

void AdvanceFixed() { ++clock.fixedSteps; }
void Restart() { clock = {}; }

}  // namespace Corvana::Engine::Time
