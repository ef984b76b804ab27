#include "engine/draw/View.h"

namespace Corvana::Engine {

Vec2 View::ToScreen(Vec3 world) const {
  const Vec3 seen = eye.Undo(world);
  const float half = isPerspective ? halfHeight * seen.z : halfHeight;
  return {seen.x / (half * aspect) / 2 + 0.5f, seen.y / half / 2 + 0.5f};
}

Vec3 View::ToWorld(Vec2 screen, float depth) const {
  const Vec3 aside{(screen.x * 2 - 1) * halfHeight * aspect, (screen.y * 2 - 1) * halfHeight, 0};
  const Vec3 from = isPerspective ? eye.origin : eye.Point(aside);
  const Vec3 ahead = eye.Direction(isPerspective ? aside + Vec3{0, 0, 1} : Vec3{0, 0, 1});
  if (ahead.z == 0) return from;  // it looks along that depth and never meets it
  return from + ahead * ((depth - from.z) / ahead.z);
}

Rect View::Edges(float depth) const {
  const Vec3 low = ToWorld({0, 0}, depth), high = ToWorld({1, 1}, depth);
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

std::array<float, 16> View::Matrix() const {
  const Vec3 alongX = eye.Undo(eye.origin + Vec3{1, 0, 0});
  const Vec3 alongY = eye.Undo(eye.origin + Vec3{0, 1, 0});
  const Vec3 alongZ = eye.Undo(eye.origin + Vec3{0, 0, 1});
  const Vec3 start = eye.Undo({0, 0, 0});
  const float wide = 1 / (halfHeight * aspect), high = 1 / halfHeight;
  // Nothing is hidden by depth, so every point keeps depth 0; only in perspective does distance divide.
  const auto column = [&](Vec3 v, float last) {
    return std::array{v.x * wide, v.y * high, 0.0f, isPerspective ? v.z : last};
  };
  std::array<float, 16> matrix;
  int at = 0;
  for (const auto& part : {column(alongX, 0), column(alongY, 0), column(alongZ, 0), column(start, 1)}) {
    for (const float value : part) matrix[at++] = value;
  }
  return matrix;
}

}  // namespace Corvana::Engine
