#pragma once

#include <string>

#include "engine/motion/Animator.h"
#include "foundation/FlyingRewardBehaviour.h"

namespace Corvana::Casual {

// A balance in the top bar of the reward screen. It starts as it was before the win, and counts what flies to it.
class RewardCounterBehaviour : public StagioBaseComponent {
 public:
  void Show(int64_t newBalance);
  void Receive(FlyingRewardBehaviour& flight, Vec3 from, int amount);
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  Ref<Label> text;
  Ref<Node> icon;
  std::string flySound, enterSound;
  int64_t balance = 0;
};

}  // namespace Corvana::Casual
