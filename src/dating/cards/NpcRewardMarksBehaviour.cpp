/*
 * Fills a row of marks from one NpcReward, with the energy part deciding whether the row shows at
 * all.
 */
#include "dating/cards/NpcRewardMarksBehaviour.h"

#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

COMPONENT(NpcRewardMarksBehaviour)

void NpcRewardMarksBehaviour::Describe(Binder& b) {
  using Marks = NpcRewardMarksBehaviour;
  b.Field("energy", &Marks::rewardIndicatorEnergy);
  b.Field("gems", &Marks::rewardIndicatorGems);
  b.Field("boosts", &Marks::rewardIndicatorBoosts);
  b.Field("energyText", &Marks::textRewardIndicatorEnergy);
  b.Field("gemsText", &Marks::textRewardIndicatorGems);
  b.Field("boostsText", &Marks::textRewardIndicatorBoosts);
  b.Field("boostsIcon", &Marks::rewardIndicatorBoostsIcon);
}

void NpcRewardMarksBehaviour::Show(const NpcReward& reward) {
  // Without energy the whole row goes, even if gems are set, as LogPaid also takes missing energy
  // for no reward.
  Owner().SetActive(reward.energyMinutes.has_value());
  rewardIndicatorGems->SetActive(reward.gems.has_value());
  rewardIndicatorBoosts->SetActive(reward.HasBooster());
  // Absent parts are written as zero under marks that are hidden anyway; 30 minutes read "30m".
  textRewardIndicatorEnergy->text = std::to_string(reward.energyMinutes.value_or(0)) + "m";
  textRewardIndicatorGems->text = std::to_string(reward.gems.value_or(0));
  textRewardIndicatorBoosts->text = "x" + std::to_string(reward.boosterCount);
  rewardIndicatorBoostsIcon->SetIcon(reward.booster);
}

}  // namespace Corvana::Casual
