/*
 * Computes how far a movement has come at a share of its time, and the value of a keyed curve at a
 * moment. Eased fixes both ends and shapes the stretch between with small In functions, which Out
 * and InOut mirror and halve. Curve::At finds the two keys around a time and blends them through
 * Eased; it relies on keys sorted by time, which Curve::Parse ensures.
 */
#include "engine/motion/Ease.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <string>

namespace Corvana::Engine {
namespace {

constexpr float kOvershoot = 1.70158f;  // a tenth beyond the end

float Power(float t, int power) {
  float result = t;
  for (int i = 1; i < power; ++i) result *= t;
  return result;
}

// Sets out the other way first: at 0.5 it is about -0.088, and at 1 it is 1.
float BackIn(float t) { return t * t * ((kOvershoot + 1) * t - kOvershoot); }
float CircIn(float t) { return 1 - std::sqrt(std::max(0.0f, 1 - t * t)); }
float SineIn(float t) { return 1 - std::cos(t * kPi / 2); }

// Out is In played backwards; InOut is half of each.
template <class In>
float Out(float t, In in) {
  return 1 - in(1 - t);
}
template <class In>
float InOut(float t, In in) {
  // With quad this gives 0.125 at 0.25 and 0.875 at 0.75; the halves meet at 0.5.
  return t < 0.5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2;
}

float Bounce(float t) {
  constexpr float kSteep = 7.5625f;
  // Each arc is a parabola around its lowest point, and neighbours meet at 1: the second ends 0.5
  // / 2.75 from its centre, where 0.25 + 0.75 makes 1.
  const auto arc = [&](float centre, float low) { return kSteep * (t - centre) * (t - centre) + low; };
  if (t < 1 / 2.75f) return arc(0, 0);
  if (t < 2 / 2.75f) return arc(1.5f / 2.75f, 0.75f);
  if (t < 2.5f / 2.75f) return arc(2.25f / 2.75f, 0.9375f);
  return arc(2.625f / 2.75f, 0.984375f);
}

}  // namespace

float Eased(Ease ease, float t) {
  // The ends are answered here, so rounding in the formulas can't keep a movement from landing
  // exactly.
  if (t <= 0) return 0;
  if (t >= 1) return ease == Ease::Shake ? 0.0f : 1.0f;
  const auto quad = [](float x) { return Power(x, 2); };
  const auto cubic = [](float x) { return Power(x, 3); };
  const auto quart = [](float x) { return Power(x, 4); };
  const auto quint = [](float x) { return Power(x, 5); };
  switch (ease) {
    case Ease::Linear:
      return t;
    case Ease::InSine:
      return SineIn(t);
    case Ease::OutSine:
      return Out(t, SineIn);
    case Ease::InOutSine:
      return InOut(t, SineIn);
    case Ease::InQuad:
      return quad(t);
    case Ease::OutQuad:
      return Out(t, quad);
    case Ease::InOutQuad:
      return InOut(t, quad);
    case Ease::InCubic:
      return cubic(t);
    case Ease::OutCubic:
      return Out(t, cubic);
    case Ease::InOutCubic:
      return InOut(t, cubic);
    case Ease::InQuart:
      return quart(t);
    case Ease::OutQuart:
      return Out(t, quart);
    case Ease::InOutQuart:
      return InOut(t, quart);
    case Ease::InQuint:
      return quint(t);
    case Ease::OutQuint:
      return Out(t, quint);
    case Ease::InOutQuint:
      return InOut(t, quint);
    case Ease::InCirc:
      return CircIn(t);
    case Ease::OutCirc:
      return Out(t, CircIn);
    case Ease::InOutCirc:
      return InOut(t, CircIn);
    case Ease::InBack:
      return BackIn(t);
    case Ease::OutBack:
      return Out(t, BackIn);
    case Ease::InOutBack:
      return InOut(t, BackIn);
    case Ease::OutElastic:
      return 1 + std::exp2(-10 * t) * std::sin((t * 10 - 0.75f) * 2 * kPi / 3);
    case Ease::OutBounce:
      return Bounce(t);
    case Ease::Shake:
      return std::sin(t * 6 * kPi) * (1 - t);
  }
  return t;
}

float Curve::At(float time) const {
  if (keys.empty()) return 0;
  const auto next =
      std::upper_bound(keys.begin(), keys.end(), time, [](float t, const Key& key) { return t < key.time; });
  if (next == keys.begin()) return keys.front().value;
  if (next == keys.end()) return keys.back().value;
  const Key& from = *(next - 1);
  // The next key is later than time and from isn't, so the divisor is above 0 even where two keys
  // share a time. For "0:0 0.3:1.2:out-quad" at 0.15, out-quad of 0.5 is 0.75, which gives 0.9.
  return Lerp(from.value, next->value, Eased(next->ease, (time - from.time) / (next->time - from.time)));
}

Curve Curve::Parse(std::string_view text) {
  const auto fail = [&] { throw FormatError("not a curve: " + std::string(text)); };
  const auto number = [&](std::string_view digits) {
    float value = 0;
    const auto read = std::from_chars(digits.data(), digits.data() + digits.size(), value);
    // The whole text must be a number. As fail throws, nothing goes on after it.
    if (digits.empty() || read.ptr != digits.data() + digits.size()) fail();
    return value;
  };
  Curve curve;
  for (size_t at = 0; at < text.size();) {
    const size_t end = std::min(text.find(' ', at), text.size());
    const std::string_view key = text.substr(at, end - at);
    at = end + 1;
    if (key.empty()) continue;
    const size_t colon = key.find(':');
    if (colon == key.npos) fail();
    const size_t second = std::min(key.find(':', colon + 1), key.size());
    Key made{number(key.substr(0, colon)), number(key.substr(colon + 1, second - colon - 1)), Ease::Linear};
    if (second < key.size()) {
      const auto ease = ParseEnum<Ease>(key.substr(second + 1));
      if (!ease) fail();
      made.ease = *ease;
    }
    // Equal times are allowed and make a jump: from that moment on the later key holds.
    if (!curve.keys.empty() && made.time < curve.keys.back().time) fail();
    curve.keys.push_back(made);
  }
  return curve;
}

}  // namespace Corvana::Engine
