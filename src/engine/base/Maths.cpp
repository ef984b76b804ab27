/*
 * Turns angles into quaternions and back, rotates vectors by them, and builds and inverts
 * placements. The axis order in Degrees and the formulas in InDegrees belong together: change one
 * and the other must follow.
 */
#include "engine/base/Maths.h"

namespace Corvana::Engine {

Quaternion Quaternion::Degrees(Vec3 degrees) {
  const Vec3 half = degrees * (kDegrees / 2);
  const Quaternion aboutX{std::sin(half.x), 0, 0, std::cos(half.x)};
  const Quaternion aboutY{0, std::sin(half.y), 0, std::cos(half.y)};
  const Quaternion aboutZ{0, 0, std::sin(half.z), std::cos(half.z)};
  // The rightmost factor turns first.
  return aboutY * aboutX * aboutZ;
}

Vec3 Quaternion::InDegrees() const {
  // The sine of the angle about x. For 90 degrees about x alone, x = w = 0.7071 and this is 1.
  const float sinX = 2 * (w * x - y * z);
  if (std::abs(sinX) > 0.99999f) {  // looking straight up or down: the turn about z is given as one about y
    return {std::copysign(90.0f, sinX), 2 * std::atan2(y, w) / kDegrees, 0};
  }
  return {std::asin(sinX) / kDegrees, std::atan2(2 * (x * z + w * y), 1 - 2 * (x * x + y * y)) / kDegrees,
          std::atan2(2 * (x * y + w * z), 1 - 2 * (x * x + z * z)) / kDegrees};
}

Quaternion Quaternion::operator*(Quaternion o) const {
  return {w * o.x + x * o.w + y * o.z - z * o.y, w * o.y - x * o.z + y * o.w + z * o.x,
          w * o.z + x * o.y - y * o.x + z * o.w, w * o.w - x * o.x - y * o.y - z * o.z};
}

Vec3 Quaternion::operator*(Vec3 v) const {
  const Vec3 u{x, y, z};
  const auto cross = [](Vec3 a, Vec3 b) {
    return Vec3{a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
  };
  // Needs a quaternion of length 1. A quarter turn about z takes (1, 0, 0) to t = (0, 1.414, 0),
  // and the sum to (0, 1, 0).
  const Vec3 t = cross(u, v) * 2;
  return v + t * w + cross(u, t);
}

Placement Placement::Of(Vec3 position, Quaternion rotation, Vec3 scale) {
  if (rotation == Quaternion{}) return {{scale.x, 0, 0}, {0, scale.y, 0}, {0, 0, scale.z}, position};
  return {rotation * Vec3{scale.x, 0, 0}, rotation * Vec3{0, scale.y, 0}, rotation * Vec3{0, 0, scale.z}, position};
}

Vec3 Placement::Undo(Vec3 worldPoint) const {
  const auto cross = [](Vec3 a, Vec3 b) {
    return Vec3{a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
  };
  const auto dot = [](Vec3 a, Vec3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; };
  const float volume = dot(right, cross(up, forward));
  if (volume == 0) return {};
  const Vec3 d = worldPoint - origin;
  // Cramer's rule, which also handles axes that aren't at right angles. With axes of length 2, d =
  // (4, 0, 0) gives 16 / 8 = 2 for x.
  return Vec3{dot(d, cross(up, forward)), dot(d, cross(forward, right)), dot(d, cross(right, up))} / volume;
}

}  // namespace Corvana::Engine
