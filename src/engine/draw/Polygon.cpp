/*
 * Cuts a convex polygon down to a rectangle, one side after the other, each cut working on what
 * the last one left, and measures areas.
 */
#include "engine/draw/Polygon.h"

#include <algorithm>
#include <cmath>

namespace Corvana::Engine {
namespace {

// What lies where `depth` isn't negative.
Polygon CutAlong(const Polygon& whole, auto depth) {
  Polygon rest;
  for (size_t i = 0; i < whole.count; ++i) {
    const Vec2 here = whole.corners[i], next = whole.corners[(i + 1) % whole.count];
    const float from = depth(here), to = depth(next);
    if (from >= 0 && rest.count < rest.corners.size()) rest.corners[rest.count++] = here;
    if ((from >= 0) != (to >= 0) && rest.count < rest.corners.size()) {
      // The edge crosses the cut here: depths of 1 and -3 give 1 / 4, a quarter of the way to
      // `next`.
      rest.corners[rest.count++] = Lerp(here, next, from / (from - to));
    }
  }
  return rest;
}

}  // namespace

Polygon::Polygon(std::initializer_list<Vec2> some) : count(some.size()) { std::ranges::copy(some, corners.begin()); }

Polygon Polygon::Within(Rect bounds) const {
  const float right = bounds.x + bounds.width, top = bounds.y + bounds.height;
  Polygon part = CutAlong(*this, [&](Vec2 at) { return at.x - bounds.x; });
  part = CutAlong(part, [&](Vec2 at) { return right - at.x; });
  part = CutAlong(part, [&](Vec2 at) { return at.y - bounds.y; });
  return CutAlong(part, [&](Vec2 at) { return top - at.y; });
}

// Sums cross products of neighbouring corners, which is twice the area: 2 for the unit square. The
// sign depends on the direction around, so it is dropped. No corners give 0.
float Polygon::Area() const {
  float twice = 0;
  for (size_t i = 0; i < count; ++i) {
    const Vec2 here = corners[i], next = corners[(i + 1) % count];
    twice += here.x * next.y - here.y * next.x;
  }
  return std::abs(twice) / 2;
}

}  // namespace Corvana::Engine
