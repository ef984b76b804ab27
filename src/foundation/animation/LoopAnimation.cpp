/*
 * Seeks the node's clip player to the given time, but only while the named clip is playing; during
 * another clip a call changes nothing.
 */
#include "foundation/animation/LoopAnimation.h"

#include "engine/motion/ClipPlayer.h"

namespace Corvana::Casual {

COMPONENT(LoopAnimation)

void LoopAnimation::Describe(Binder& b) {
  FIELDS(LoopAnimation, animationName);
  OPERATIONS(LoopAnimation, SetAnimationName, Loop);
}

void LoopAnimation::Loop(float fromTime) {
  auto* player = Owner().Get<ClipPlayer>();
  if (player && player->IsPlaying(animationName)) player->Seek(fromTime);
}

}  // namespace Corvana::Casual
