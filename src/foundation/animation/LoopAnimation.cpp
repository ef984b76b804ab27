#include "foundation/animation/LoopAnimation.h"

#include "engine/motion/ClipPlayer.h"

namespace Corvana::Casual {

COMPONENT(LoopAnimation)

void LoopAnimation::Describe(Binder& b) {
  b.Field("animationName", &LoopAnimation::animationName);
  b.Operation("SetAnimationName", &LoopAnimation::SetAnimationName);
  b.Operation("Loop", &LoopAnimation::Loop);
}

void LoopAnimation::Loop(float fromTime) {
  auto* player = Owner().Get<ClipPlayer>();
  if (player && player->IsPlaying(animationName)) player->Seek(fromTime);
}

}  // namespace Corvana::Casual
