// Shows what is below its node only where a sprite is, and as strongly as the sprite is there: round portraits, edges
// that fade out.
#pragma once

#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class SoftMask : public Surrounding {
 public:
  SpriteRef sprite;  // fills the node's box

  void Surround(Surroundings& below) const override;
  static void Describe(Binder& b);
};

}  // namespace Corvana::Engine
