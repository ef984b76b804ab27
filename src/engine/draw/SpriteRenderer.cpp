#include "engine/draw/SpriteRenderer.h"

#include "engine/scene/Names.h"

namespace Corvana::Engine {

COMPONENT(SpriteRenderer)

void SpriteRenderer::Describe(Binder& b) {
  Renderer::Describe(b);
  FIELDS(SpriteRenderer, sprite, colour, material, flipX, flipY, mode, size);
}

void SpriteRenderer::Draw(Painter& painter, float alpha) const {
  if (!sprite) return;
  Rect box = NaturalBox(*sprite, kWorldUnit);
  if (size.x > 0) box.x = -sprite->pivot.x * size.x, box.width = size.x;
  if (size.y > 0) box.y = -sprite->pivot.y * size.y, box.height = size.y;
  Placement place = Owner().World();
  if (flipX) place.right = -place.right;
  if (flipY) place.up = -place.up;
  const Colour tint = colour.WithAlpha(colour.a * alpha);
  switch (mode) {
    case SpriteMode::Simple:
      return DrawSprite(painter, *sprite, place, box, tint, material.get());
    case SpriteMode::Stretched:
      return DrawStretched(painter, *sprite, place, box, kWorldUnit, tint, material.get());
    case SpriteMode::Tiled:
      return DrawTiled(painter, *sprite, place, box, kWorldUnit, tint, material.get());
  }
}

}  // namespace Corvana::Engine
