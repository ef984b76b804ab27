#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// One small heart from a pool, on its way from what earned it to the meter of the season pass.
class SmallHeartBehaviour : public StagioBaseComponent {
 public:
  static void CacheRequiredResources();
  static SmallHeartBehaviour& Spawn();
  void Show() { animator->Play("Appear"); }
  void Recycle();

  // A heart backs away from the target, and then swings into it, in front of all on the target's canvas. The offset
  // parts two that start together. It lands after 0.87 seconds, whatever has become of the target.
  static void Fly(Vec3 from, const Node& target, std::function<void()> onArrived, Vec3 startPositionOffSet = {});

  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
