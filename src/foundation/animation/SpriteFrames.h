#pragma once

#include <vector>

#include "engine/draw/Sprite.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A film strip: a clip moves the number `frame`, and the picture of that number is shown.
class SpriteFrames : public StagioBaseComponent {
 public:
  float frame = 0;
  std::vector<SpriteRef> frames;

  void Update();
  static void Describe(Binder& b);

 protected:
  virtual void Show(const SpriteRef& sprite) = 0;
};

// On a sprite of the world.
class LegacyAnimateSpriteRenderer : public SpriteFrames {
  void Show(const SpriteRef& sprite) override;
};

// On a picture of the interface.
class LegacyAnimateUIImage : public SpriteFrames {
  void Show(const SpriteRef& sprite) override;
};

}  // namespace Corvana::Casual
