#include "engine/draw/View.h"

namespace Corvana::Engine {

Vec2 View::ToScreen(Vec3 world) const {
  const Vec3 seen = eye.Undo(world);
  const float half = isPerspective ? halfHeight * seen.z : halfHeight;
  const Vec2 inPort{seen.x / (half * aspect) / 2 + 0.5f, seen.y / half / 2 + 0.5f};
  return Vec2{port.x, port.y} + inPort * port.Size();
}

Vec3 View::ToWorld(Vec2 screen, float depth) const {
  const Vec2 inPort{(screen.x - port.x) / port.width, (screen.y - port.y) / port.height};
  const Vec3 aside{(inPort.x * 2 - 1) * halfHeight * aspect, (inPort.y * 2 - 1) * halfHeight, 0};
  const Vec3 from = isPerspective ? eye.origin : eye.Point(aside);
  const Vec3 ahead = eye.Direction(isPerspective ? aside + Vec3{0, 0, 1} : Vec3{0, 0, 1});
  if (ahead.z == 0) return from;  // it looks along that depth and never meets it
  return from + ahead * ((depth - from.z) / ahead.z);
}

Rect View::Edges(float depth) const {
  const Vec3 low = ToWorld({port.x, port.y}, depth);
  const Vec3 high = ToWorld({port.x + port.width, port.y + port.height}, depth);
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

std::array<float, 16> View::Matrix() const {
  // Clip space goes from -1 to 1. Nothing is hidden by depth, so every point keeps depth 0; only in perspective
  // does distance divide.
  const Vec2 scale{port.width / (halfHeight * aspect), port.height / halfHeight};
  const Vec2 middle{port.Centre().x * 2 - 1, port.Centre().y * 2 - 1};
  std::array<float, 16> matrix;
  int at = 0;
  const auto add = [&](Vec3 seen, float last) {
    const float distance = isPerspective ? seen.z : last;
    for (const float value :
         {seen.x * scale.x + middle.x * distance, seen.y * scale.y + middle.y * distance, 0.0f, distance}) {
      matrix[at++] = value;
    }
  };
  for (const Vec3 axis : {Vec3{1, 0, 0}, Vec3{0, 1, 0}, Vec3{0, 0, 1}}) add(eye.Undo(eye.origin + axis), 0);
  add(eye.Undo({}), 1);
  return matrix;
}

}  // namespace Corvana::Engine
