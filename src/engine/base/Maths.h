// Points, colours and placements: the plain values that everything on the screen is made of.
#pragma once

#include <cmath>
#include <cstdint>
#include <string_view>

namespace Corvana::Engine {

constexpr float kPi = 3.14159265358979f;
constexpr float kDegrees = kPi / 180.0f;

struct Vec2 {
  float x = 0, y = 0;

  Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
  Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
  Vec2 operator*(Vec2 o) const { return {x * o.x, y * o.y}; }
  Vec2 operator*(float f) const { return {x * f, y * f}; }
  Vec2 operator/(float f) const { return {x / f, y / f}; }
  Vec2& operator+=(Vec2 o) { return *this = *this + o; }
  bool operator==(const Vec2&) const = default;
  float Length() const { return std::sqrt(x * x + y * y); }
};

struct Vec3 {
  float x = 0, y = 0, z = 0;

  constexpr Vec3() = default;
  constexpr Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
  constexpr Vec3(Vec2 v, float z = 0) : x(v.x), y(v.y), z(z) {}

  Vec3 operator+(Vec3 o) const { return {x + o.x, y + o.y, z + o.z}; }
  Vec3 operator-(Vec3 o) const { return {x - o.x, y - o.y, z - o.z}; }
  Vec3 operator-() const { return {-x, -y, -z}; }
  Vec3 operator*(Vec3 o) const { return {x * o.x, y * o.y, z * o.z}; }
  Vec3 operator*(float f) const { return {x * f, y * f, z * f}; }
  Vec3 operator/(float f) const { return {x / f, y / f, z / f}; }
  Vec3& operator+=(Vec3 o) { return *this = *this + o; }
  bool operator==(const Vec3&) const = default;
  float Length() const { return std::sqrt(x * x + y * y + z * z); }
  Vec2 Flat() const { return {x, y}; }
};

// x and y are the lower left corner: everywhere in the game, y grows upwards.
struct Rect {
  float x = 0, y = 0, width = 0, height = 0;

  bool operator==(const Rect&) const = default;
  bool Contains(Vec2 p) const { return p.x >= x && p.x < x + width && p.y >= y && p.y < y + height; }
  Vec2 Centre() const { return {x + width / 2, y + height / 2}; }
  Vec2 Size() const { return {width, height}; }
};

// Channels from 0 to 1, not multiplied by alpha. Written as "#rrggbb", "#rrggbbaa" or a palette name.
struct Colour {
  float r = 1, g = 1, b = 1, a = 1;

  bool operator==(const Colour&) const = default;
  Colour WithAlpha(float alpha) const { return {r, g, b, alpha}; }
  Colour operator*(Colour o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
};

constexpr float Lerp(float a, float b, float t) { return a + (b - a) * t; }
inline Vec2 Lerp(Vec2 a, Vec2 b, float t) { return a + (b - a) * t; }
inline Vec3 Lerp(Vec3 a, Vec3 b, float t) { return a + (b - a) * t; }
inline Colour Lerp(Colour a, Colour b, float t) {
  return {Lerp(a.r, b.r, t), Lerp(a.g, b.g, t), Lerp(a.b, b.b, t), Lerp(a.a, b.a, t)};
}

// A rotation. Game code says degrees about the three axes; most of it only ever turns about z.
struct Quaternion {
  float x = 0, y = 0, z = 0, w = 1;

  static Quaternion Degrees(Vec3 degrees);  // about z, then x, then y
  static Quaternion Degrees(float aboutZ) {
    return {0, 0, std::sin(aboutZ * kDegrees / 2), std::cos(aboutZ * kDegrees / 2)};
  }
  Vec3 InDegrees() const;
  Quaternion operator*(Quaternion o) const;  // first o, then this
  Quaternion Back() const { return {-x, -y, -z, w}; }
  Vec3 operator*(Vec3 v) const;
  bool operator==(const Quaternion&) const = default;
};

// Where a node's points lie in the world: three axes and an origin.
struct Placement {
  Vec3 right{1, 0, 0}, up{0, 1, 0}, forward{0, 0, 1}, origin;

  static Placement Of(Vec3 position, Quaternion rotation, Vec3 scale);
  bool operator==(const Placement&) const = default;
  Vec3 Point(Vec3 p) const { return origin + Direction(p); }
  Vec3 Direction(Vec3 d) const { return right * d.x + up * d.y + forward * d.z; }
  Placement operator*(const Placement& inner) const {
    return {Direction(inner.right), Direction(inner.up), Direction(inner.forward), Point(inner.origin)};
  }
  Vec3 Undo(Vec3 worldPoint) const;  // a flattened placement (scale 0) gives its origin back
};

// Half up or down to the even neighbour, as the game's amounts are rounded everywhere.
inline double RoundEven(double value) { return std::nearbyint(value); }

}  // namespace Corvana::Engine
