#include "engine/text/Label.h"

#include <algorithm>
#include <cmath>

#include "engine/draw/DrawSprite.h"
#include "engine/scene/Names.h"

namespace Corvana::Engine {

COMPONENT(Label)

void Label::Describe(Binder& b) {
  Renderer::Describe(b);
  b.Field("text", &Label::text);
  b.Field("weight", &Label::weight);
  b.Field("size", &Label::size);
  b.Field("colour", &Label::colour);
  b.Field("look", &Label::look);
  b.Field("lineSpacing", &Label::lineSpacing);
  b.Field("across", &Label::across);
  b.Field("down", &Label::down);
  b.Field("wraps", &Label::wraps);
  b.Field("smallestSize", &Label::smallestSize);
  b.Field("material", &Label::material);
}

TextLayout& Label::Layout() const {
  const Box* box = Owner().GetBox();
  TextStyle style{weight, size, colour, {}, lineSpacing, across, down, wraps && box, box ? smallestSize : 0};
  if (look) style.look = *look;
  layout.SetText(text);
  layout.SetStyle(style);
  layout.SetBox(box ? box->size : Vec2{});
  return layout;
}

Vec2 Label::SizeWithin(float width) const { return Layout().SizeWithin(width); }

Placement Label::Corner() const {
  Placement corner = Owner().World();
  if (const Box* box = Owner().GetBox()) {
    corner.origin = corner.Point({box->Area().x, box->Area().y});
  } else {
    corner.right = corner.right * kWorldUnit;
    corner.up = corner.up * kWorldUnit;
  }
  return corner;
}

std::string Label::LinkAt(Vec3 worldPoint) const {
  return std::string(Layout().LinkAt(Corner().Undo(worldPoint).Flat()));
}

// Letters are drawn for the size that they have on the screen, and stand on whole pixels. Only once the node is at
// rest, though: one that pops in is stretched, and one that glides does so smoothly.
void Label::Sharpen(const Painter& painter, Placement& corner) const {
  const Rect start = painter.PixelsOf({corner.origin.x, corner.origin.y, 1, 1}, corner.origin.z);
  const float scale = corner.up.Length() / kWorldUnit;
  const bool isAtRest = corner == lastCorner;
  lastCorner = corner;
  if (isAtRest && std::abs(scale - enlarged) > 0.1f * enlarged) enlarged = std::clamp(scale, 0.25f, 4.0f);
  layout.SetSharpness(start.height * kWorldUnit * enlarged);
  if (isAtRest && corner.right.y == 0 && corner.up.x == 0) {
    corner.origin.x += (std::round(start.x) - start.x) / start.width;
    corner.origin.y += (std::round(start.y) - start.y) / start.height;
  }
}

void Label::Draw(Painter& painter, float alpha) const {
  if (text.empty()) return;
  Placement corner = Corner();
  Layout();
  Sharpen(painter, corner);
  for (const TextQuad& quad : layout.Quads()) {
    const Colour tint = quad.colour.WithAlpha(quad.colour.a * alpha);
    painter.Quad(quad.texture, corner, quad.place, quad.area, Ink(tint, material.get()));
  }
}

}  // namespace Corvana::Engine
