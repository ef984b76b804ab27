#include "engine/draw/DrawSprite.h"

#include <algorithm>
#include <cmath>

namespace Corvana::Engine {
namespace {

// A part of a rectangle, in shares of its sides from the lower left corner.
Rect PartOf(Rect box, Rect share) {
  return {box.x + share.x * box.width, box.y + share.y * box.height, share.width * box.width,
          share.height * box.height};
}

// The same part of a texture's area, whose rows go downwards.
Rect AreaOf(Rect area, Rect share) {
  return {area.x + share.x * area.width, area.y + (1 - share.y - share.height) * area.height, share.width * area.width,
          share.height * area.height};
}

// What the material shows of the picture. Whole turns of the offset make no difference, and small numbers stay exact.
Rect Seen(const Material* material) {
  if (!material) return {0, 0, 1, 1};
  const Vec2 offset = material->textureOffset, scale = material->textureScale;
  return {offset.x - std::floor(offset.x), offset.y - std::floor(offset.y), scale.x, scale.y};
}

bool Holds(Rect outer, Rect inner) {
  constexpr float kRounding = 1e-5f;
  return inner.x >= outer.x - kRounding && inner.y >= outer.y - kRounding &&
         inner.x + inner.width <= outer.x + outer.width + kRounding &&
         inner.y + inner.height <= outer.y + outer.height + kRounding;
}

Rect Around(Rect a, Rect b) {
  if (a.width <= 0 || a.height <= 0) return b;
  const float x = std::min(a.x, b.x), y = std::min(a.y, b.y);
  return {x, y, std::max(a.x + a.width, b.x + b.width) - x, std::max(a.y + a.height, b.y + b.height) - y};
}

constexpr size_t kMostQuads = 24;  // for one sprite: with more boxes of ink it is the plan that leaves out the gaps

Corner CornerAt(Vec2 share, const Placement& placement, Rect box, Rect area, Ink ink) {
  const Rect at = PartOf(box, {share.x, share.y, 0, 0}), point = AreaOf(area, {share.x, share.y, 0, 0});
  return {placement.Point({at.x, at.y}), {point.x, point.y}, ink};
}

// Such as a frame, which often ends where the photograph below it does. A string of lights only goes on to both sides.
bool ReachesItsCorners(const Sprite& sprite) {
  const Rect all = sprite.area;
  const auto isAtASide = [&](const Rect& part) { return part.x <= all.x || part.x + part.width >= all.x + all.width; };
  const auto isAtAnEnd = [&](const Rect& part) {
    return part.y <= all.y || part.y + part.height >= all.y + all.height;
  };
  return std::ranges::any_of(sprite.ink, isAtASide) && std::ranges::any_of(sprite.ink, isAtAnEnd);
}

// Neighbours share their slanting edges, which would tear if the plan cut one of them and not the other. It leaves
// triangles whole.
void DrawUncut(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, Rect area, Ink ink) {
  const auto isHere = [&](const Rect& inked) {
    return ShareOf(inked, area).width > 0 && ShareOf(inked, area).height > 0;
  };
  if (!std::ranges::any_of(sprite.ink, isHere) || !painter.IsInSight(placement, box)) return;
  Corner corners[4];
  for (size_t i = 0; i < 4; ++i) {
    corners[i] = CornerAt({i % 2 ? 1.0f : 0.0f, i / 2 ? 1.0f : 0.0f}, placement, box, area, ink);
  }
  constexpr uint16_t kIndices[] = {0, 1, 2, 2, 1, 3};
  painter.Triangles(sprite.texture, corners, kIndices);
}

// A part of the sprite, in shares of its sides. Only where there is something to be seen.
void DrawPart(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, Rect part, Ink ink) {
  const Rect area = AreaOf(sprite.area, part);
  const auto draw = [&](Rect share, std::span<const Rect> inked = {}) {
    painter.Quad(sprite.texture, placement, PartOf(box, share), AreaOf(area, share), ink, sprite.opaque, inked);
  };
  if (sprite.ink.empty() || !Holds(sprite.area, area)) return draw({0, 0, 1, 1});  // it repeats
  // Between boxes that don't stand upright on the screen one would see seams: the plan cuts along the screen's pixels.
  const bool isTurned = placement.right.y != 0 || placement.up.x != 0 || painter.CurrentView().isPerspective;
  const bool hasNeighbours = part != Rect{0, 0, 1, 1} || (sprite.ink.size() <= kMostQuads && ReachesItsCorners(sprite));
  if (isTurned && hasNeighbours) return DrawUncut(painter, sprite, placement, box, area, ink);
  const bool isWhole = isTurned || sprite.ink.size() > kMostQuads;
  Rect around;
  for (const Rect& ink : sprite.ink) {
    const Rect share = ShareOf(ink, area);
    if (share.width <= 0 || share.height <= 0) continue;
    isWhole ? void(around = Around(around, share)) : draw(share);
  }
  if (around.width > 0) draw(around, sprite.ink.size() > 1 ? std::span(sprite.ink) : std::span<const Rect>());
}

// Clockwise from the middle of the upper side: the share of the round trip (by angle) at which the line from the centre
// passes each corner, and the corner.
struct Stop {
  float amount;
  Vec2 at;
};

Vec2 OnTheRim(float amount) {  // of the square from (0, 0) to (1, 1)
  const float angle = amount * 2 * kPi;
  const Vec2 way{std::sin(angle), std::cos(angle)};
  return Vec2{0.5f, 0.5f} + way * (0.5f / std::max(std::abs(way.x), std::abs(way.y)));
}

void DrawRound(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, bool clockwise,
               float amount, Ink ink) {
  constexpr Stop kCorners[] = {{0.125f, {1, 1}}, {0.375f, {1, 0}}, {0.625f, {0, 0}}, {0.875f, {0, 1}}};
  Corner corners[7];
  size_t count = 0;
  const auto add = [&](Vec2 share) {
    if (!clockwise) share.x = 1 - share.x;
    corners[count++] = CornerAt(share, placement, box, sprite.area, ink);
  };
  add({0.5f, 0.5f});
  add({0.5f, 1});
  for (const Stop& corner : kCorners) {
    if (corner.amount < amount) add(corner.at);
  }
  add(OnTheRim(amount));

  uint16_t indices[15];
  size_t last = 0;
  for (uint16_t i = 1; i + 1u < count; ++i) {
    for (const int index : {0, int{i}, i + 1}) indices[last++] = static_cast<uint16_t>(index);
  }
  painter.Triangles(sprite.texture, {corners, count}, {indices, last});
}

}  // namespace

Rect NaturalBox(const Sprite& sprite, float unit) {
  const Vec2 size = sprite.size * unit;
  return {-sprite.pivot.x * size.x, -sprite.pivot.y * size.y, size.x, size.y};
}

void DrawSprite(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, Colour tint,
                const Material* material) {
  DrawPart(painter, sprite, placement, box, Seen(material), Ink(tint, material));
}

void DrawStretched(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, float unit,
                   Colour tint, const Material* material) {
  const Sprite::Borders& borders = sprite.borders;
  const Ink ink(tint, material);
  const float fit = std::min({1.0f, box.width / std::max(1e-6f, (borders.left + borders.right) * unit),
                              box.height / std::max(1e-6f, (borders.top + borders.bottom) * unit)});
  const float scale = unit * std::max(0.0f, fit);
  const float xs[] = {0, borders.left * scale, box.width - borders.right * scale, box.width};
  const float ys[] = {0, borders.bottom * scale, box.height - borders.top * scale, box.height};
  const float us[] = {0, borders.left / sprite.size.x, 1 - borders.right / sprite.size.x, 1};
  const float vs[] = {0, borders.bottom / sprite.size.y, 1 - borders.top / sprite.size.y, 1};
  for (int row = 0; row < 3; ++row) {
    for (int column = 0; column < 3; ++column) {
      const Rect part{box.x + xs[column], box.y + ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]};
      if (part.width <= 0 || part.height <= 0) continue;
      DrawPart(painter, sprite, placement, part,
               {us[column], vs[row], us[column + 1] - us[column], vs[row + 1] - vs[row]}, ink);
    }
  }
}

void DrawTiled(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, float unit, Colour tint,
               const Material* material) {
  const Ink ink(tint, material);
  const Vec2 tile = sprite.size * unit;
  if (tile.x <= 0 || tile.y <= 0) return;
  for (float y = 0; y < box.height; y += tile.y) {
    for (float x = 0; x < box.width; x += tile.x) {
      const Vec2 left{std::min(tile.x, box.width - x), std::min(tile.y, box.height - y)};
      DrawPart(painter, sprite, placement, {box.x + x, box.y + y, left.x, left.y},
               {0, 0, left.x / tile.x, left.y / tile.y}, ink);
    }
  }
}

void DrawFilled(Painter& painter, const Sprite& sprite, const Placement& placement, Rect box, FillWay way, float amount,
                Colour tint, const Material* material) {
  amount = std::clamp(amount, 0.0f, 1.0f);
  const Ink ink(tint, material);
  if (amount == 0 || !ink.IsVisible()) return;
  const auto draw = [&](Rect part) { DrawPart(painter, sprite, placement, PartOf(box, part), part, ink); };
  switch (way) {
    case FillWay::Right:
      return draw({0, 0, amount, 1});
    case FillWay::Left:
      return draw({1 - amount, 0, amount, 1});
    case FillWay::Up:
      return draw({0, 0, 1, amount});
    case FillWay::Down:
      return draw({0, 1 - amount, 1, amount});
    case FillWay::Clockwise:
      return DrawRound(painter, sprite, placement, box, true, amount, ink);
    case FillWay::Counterclockwise:
      return DrawRound(painter, sprite, placement, box, false, amount, ink);
  }
}

}  // namespace Corvana::Engine
