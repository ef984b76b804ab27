// A flat shape that bulges everywhere, and what a rectangle cuts out of it.
#pragma once

#include <array>
#include <cstddef>
#include <initializer_list>

#include "engine/base/Maths.h"

namespace Corvana::Engine {

struct Polygon {
  std::array<Vec2, 8> corners;  // a rectangle cuts at most four more into a quad
  size_t count = 0;

  Polygon() = default;
  Polygon(std::initializer_list<Vec2> corners);  // four at most, in their order around it
  Polygon Within(Rect bounds) const;
  float Area() const;
};

}  // namespace Corvana::Engine
