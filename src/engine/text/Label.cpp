#include "engine/text/Label.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/base/Text.h"
#include "engine/draw/DrawSprite.h"
#include "engine/scene/Names.h"
#include "engine/text/Language.h"

namespace Corvana::Engine {

COMPONENT(Label)

void Label::Describe(Binder& b) {
  Renderer::Describe(b);
  FIELDS(Label, text);
  FieldInfo& shown = b.fields.back();
  shown.read = [](void* owner, const Data& data, const Names*) {
    Label& label = *Details::As<Label>(owner);
    const std::string written = data.Text();
    if (written.starts_with('@')) {
      label.Say(written.substr(1));
    } else {
      label.text = written;
    }
  };
  shown.copy = [](void* to, const void* from, const CloneMap*) {
    Label& copy = *Details::As<Label>(to);
    const Label& original = *Details::As<Label>(const_cast<void*>(from));
    copy.text = original.text;
    copy.key = original.key;
    copy.parameter = original.parameter;
  };
  FIELDS(Label, weight, size, colour, look, lineSpacing, across, down, wraps, smallestSize, material);
}

void Label::Say(std::string newKey, std::string newParameter) {
  key = std::move(newKey);
  parameter = std::move(newParameter);
  text = Saying(Language::Current());
}

void Label::SetParameter(std::string newParameter) {
  if (!key.empty()) Say(key, std::move(newParameter));
}

void Label::Translate(const Language& before) {
  if (!key.empty() && text == Saying(before)) text = Saying(Language::Current());
}

std::string Label::Saying(const Language& language) const {
  const std::string_view translated = language.Find(parameter);
  return FillNamed(language.Require(key), "[X]", translated.empty() ? parameter : translated);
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

// Glyphs are drawn for the size that they have on the screen, and stand on whole pixels. Only once the node is at
// rest, though: one that pops in is stretched, and one that glides does so smoothly.
void Label::Sharpen(const Painter& painter, Placement& corner) const {
  const Rect start = painter.PixelsOf({corner.origin.x, corner.origin.y, 1, 1}, corner.origin.z);
  const float scale = corner.up.Length() / kWorldUnit;
  const bool isAtRest = corner == lastCorner;
  lastCorner = corner;
  if (isAtRest && std::abs(scale - enlarged) > 0.1f * enlarged) enlarged = std::clamp(scale, 0.25f, 4.0f);
  if (!isAtRest && enlarged < 1 && scale > 1.1f * enlarged) enlarged = 1;  // it may never come to rest again
  layout.SetSharpness(start.height * kWorldUnit * enlarged);
  if (isAtRest && corner.right.y == 0 && corner.up.x == 0) {
    corner.origin.x += (std::round(start.x) - start.x) / start.width;
    corner.origin.y += (std::round(start.y) - start.y) / start.height;
  }
}

// The letters of a long list's lower rows would hold up the frame in which it opens.
bool Label::IsInSight(const Painter& painter, const Placement& corner) const {
  const Box* box = Owner().GetBox();
  if (!box || painter.IsInSight(corner, {0, 0, box->size.x, box->size.y})) return true;
  const Vec2 around = layout.Size() + Vec2{size, size};  // a text may be larger than its box
  return painter.IsInSight(corner, {-around.x, -around.y, box->size.x + 2 * around.x, box->size.y + 2 * around.y});
}

void Label::Draw(Painter& painter, float alpha) const {
  if (text.empty()) return;
  Placement corner = Corner();
  Layout();
  if (!IsInSight(painter, corner)) return;
  Sharpen(painter, corner);
  for (const TextQuad& quad : layout.Quads()) {
    // Rims and shadows pile up under the characters and show through them as they fade, so they fade faster.
    const bool liesUnder = look && (quad.colour == look->rimColour || quad.colour == look->shadowColour);
    const Colour tint = quad.colour.WithAlpha(quad.colour.a * (liesUnder ? alpha * alpha : alpha));
    painter.Quad(quad.texture, corner, quad.place, quad.area, Ink(tint, material.get()));
  }
}

}  // namespace Corvana::Engine
