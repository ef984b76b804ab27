#pragma once

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A star on the header's gauge. It lights up when the score reaches it.
class GaugeStarBehaviour : public StagioBaseComponent {
 public:
  void ShowCompleted(int starNumber);  // 1 to 3, or 0 for the heart
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
