// A sprite in the world.
#pragma once

#include "engine/draw/DrawSprite.h"
#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

enum class SpriteMode { Simple, Stretched, Tiled };
ENUM_TEXTS(SpriteMode, {SpriteMode::Simple, "simple"}, {SpriteMode::Stretched, "stretched"},
           {SpriteMode::Tiled, "tiled"})

class SpriteRenderer : public Renderer {
 public:
  SpriteRef sprite;
  Colour colour;
  MaterialRef material;  // none is plain
  bool flipX = false, flipY = false;
  SpriteMode mode = SpriteMode::Simple;
  Vec2 size;  // in world units; 0 is the sprite's own

  void Draw(Painter& painter, float alpha) const override;
  static void Describe(Binder& b);
};

}  // namespace Corvana::Engine
