// How live events show the rewards that they offer, and let them fly once they are paid.
#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBase.h"
#include "rewards/RewardType.h"

namespace Corvana::Casual {

// A place for one reward, with its amount: the partial <event-reward/>.
struct RewardSlot {
  Ref<Node> slot, flash;
  Ref<Image> image;
  Ref<Label> flatAmount, timedAmount;

  void Show(RewardAmount reward);
  void ShowText(const SpriteRef& icon, const std::string& textKey = "");  // in place of an amount; either may be none
  static void Describe(Binder& b);
};

void FlyEventReward(RewardAmount reward, Vec3 from, int heartMultiplier);

}  // namespace Corvana::Casual
