#include "engine/ui/Scrolling.h"

#include <algorithm>
#include <cmath>

namespace Corvana::Engine::Scrolling {

constexpr float kSlowing = 0.135f;      // what a second leaves of the speed
constexpr float kSpringSeconds = 0.1f;  // how fast an end pulls the content back
constexpr float kSoftness = 0.55f;      // how far the content follows a finger beyond an end

float Clamped(float value, float low, float high) { return std::clamp(value, low, std::max(low, high)); }

float Soften(float at, float low, float high, float length) {
  const float end = Clamped(at, low, high), beyond = at - end;
  if (beyond == 0 || length <= 0) return end;
  const float given = (1 - 1 / (std::abs(beyond) * kSoftness / length + 1)) * length;
  return end + std::copysign(given, beyond);
}

// One step of a spring that comes to rest without swinging.
static void PullTo(float end, float& at, float& speed, float seconds) {
  const float strength = 2 / kSpringSeconds, x = strength * seconds;
  const float fading = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
  const float way = at - end, push = (speed + strength * way) * seconds;
  speed = (speed - strength * push) * fading;
  at = end + (way + push) * fading;
  if (std::abs(at - end) < 0.1f) at = end, speed = 0;
}

void Glide(float low, float high, float& at, float& speed, float seconds) {
  const float end = Clamped(at, low, high);
  if (at != end) return PullTo(end, at, speed, seconds);
  at += speed * seconds;
  speed *= std::pow(kSlowing, seconds);
  if (std::abs(speed) < 1) speed = 0;
}

}  // namespace Corvana::Engine::Scrolling
