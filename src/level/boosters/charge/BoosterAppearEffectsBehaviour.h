#pragma once

#include "engine/draw/SpriteRenderer.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Rays behind a charge booster that fires in a duel, in the colour of the side whose turn it is.
class BoosterAppearEffectsBehaviour : public StagioBaseComponent {
 public:
  void Show();
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  Ref<SpriteRenderer> fxGodRays, fxSpark;
  Colour localColor{0, 0.71f, 1, 0.5f}, remoteColor{1, 0.498f, 0, 0.5f};
};

}  // namespace Corvana::Casual
