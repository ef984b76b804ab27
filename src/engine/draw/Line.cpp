/*
 * Draws a line as a single quad whose x axis runs from one end to the other and whose y axis spans
 * the width, with a sprite or in plain colour.
 */
#include "engine/draw/Line.h"

#include "engine/draw/DrawSprite.h"
#include "engine/scene/Names.h"

namespace Corvana::Engine {

COMPONENT(Line)

void Line::Describe(Binder& b) {
  Renderer::Describe(b);
  FIELDS(Line, from, to, width, sprite, colour, material);
}

void Line::Draw(Painter& painter, float alpha) const {
  const Vec3 along = to - from;
  const float length = along.Flat().Length();
  if (length == 0) return;
  // A quarter turn of `along`, scaled to the width: (3, 4) and 0.1 give (-0.08, 0.06).
  const Placement place{along, Vec3{-along.y, along.x} * (width / length), {0, 0, 1}, from};
  const Rect box{0, -0.5f, 1, 1};
  const Colour tint = colour.WithAlpha(colour.a * alpha);
  if (sprite) {
    DrawSprite(painter, *sprite, place, box, tint, material.get());
  } else {
    painter.Quad(nullptr, place, box, {}, Ink(tint, material.get()));
  }
}

}  // namespace Corvana::Engine
