// A straight line between two points of the world, whose picture's length runs along it: rays and ropes.
#pragma once

#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class Line : public Renderer {
 public:
  Vec3 from, to;
  float width = 0.1f;  // in world units
  SpriteRef sprite;    // none is plain colour
  Colour colour;
  MaterialRef material;

  void Draw(Painter& painter, float alpha) const override;
  static void Describe(Binder& b);
};

}  // namespace Corvana::Engine
