// How the world lies on the screen: what a camera sees.
#pragma once

#include <array>

#include "engine/base/Maths.h"

namespace Corvana::Engine {

struct View {
  Placement eye{{1, 0, 0}, {0, 1, 0}, {0, 0, 1}, {0, 0, -10}};  // looks along its forward axis
  float halfHeight = 6.4f;   // of what is seen, in world units; in perspective, at one unit before the eye
  float aspect = 9.0f / 16;  // width by height
  bool isPerspective = false;
  Rect port{0, 0, 1, 1};  // the part of the screen that it fills

  // Points on the screen go from (0, 0), the lower left corner, to (1, 1).
  Vec2 ToScreen(Vec3 world) const;
  Vec3 ToWorld(Vec2 screen, float depth = 0) const;  // the point there whose z is `depth`
  Rect Edges(float depth = 0) const;                 // the part of the world that is seen, for an eye that isn't turned
  std::array<float, 16> Matrix() const;              // column after column, as shaders take it
  bool operator==(const View&) const = default;
};

}  // namespace Corvana::Engine
