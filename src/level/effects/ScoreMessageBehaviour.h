#pragma once

#include "board/Hit.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// What a hit is worth, above the cell that was tapped and in the colour of its cubes.
class ScoreMessageBehaviour : public StagioBaseComponent {
 public:
  static void Spawn(const Hit& hit);
  static void CacheRequiredResources();
  static void Describe(Binder& b);

 private:
  void ShowHide(const Hit& hit);
  Steplet DelayedDestroy();

  Ref<Animator> animator;
  Ref<Label> textMessage;
};

}  // namespace Corvana::Casual
