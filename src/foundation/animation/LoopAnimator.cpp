/*
 * Starts the animator's current state again from the given point, asking the animator for the
 * state's name at each call.
 */
#include "foundation/animation/LoopAnimator.h"

#include "engine/motion/Animator.h"

namespace Corvana::Casual {

COMPONENT(LoopAnimator)

void LoopAnimator::Describe(Binder& b) { OPERATIONS(LoopAnimator, Loop); }

void LoopAnimator::Loop(float fromTime) {
  if (auto* animator = Owner().Get<Animator>()) animator->Play(std::string(animator->CurrentState()), 0, fromTime);
}

}  // namespace Corvana::Casual
