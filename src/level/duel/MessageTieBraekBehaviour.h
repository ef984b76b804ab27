#pragma once

#include "board/ILevelPlayObserver.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Tells that a duel is level, and goes on.
class MessageTieBraekBehaviour : public StagioBaseComponent, private ILevelPlayObserver {
 public:
  void Created();
  static void Describe(Binder& b);

 private:
  void OnTieBrake() override { animator->PlayFromStart("AppearDisappear"); }
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
