#pragma once

#include "dating/cards/NpcWin.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// What a match pays, as a row of marks: the partial <npc-reward-marks/>. It is hidden where there is no reward.
class NpcRewardMarksBehaviour : public StagioBaseComponent {
 public:
  Ref<Node> rewardIndicatorEnergy, rewardIndicatorGems, rewardIndicatorBoosts;

  void Show(const NpcReward& reward);
  static void Describe(Binder& b);

 private:
  Ref<Label> textRewardIndicatorEnergy, textRewardIndicatorGems, textRewardIndicatorBoosts;
  Ref<class RewardIndicatorBoostBehaviour> rewardIndicatorBoostsIcon;
};

}  // namespace Corvana::Casual
