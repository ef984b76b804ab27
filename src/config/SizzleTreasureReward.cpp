/*
 * Picks the one kind that represents a treasure reward, and describes its amounts for reading and
 * for the log.
 */
#include "config/SizzleTreasureReward.h"

#include "engine/base/Text.h"

namespace Corvana::Casual {
using namespace Engine;

RewardType SizzleTreasureReward::Type() const {
  // Hearts come first only without gems, coins and energy; boosters beside them don't matter, so 5
  // hearts and a booster1 give Hearts.
  if (hearts > 0 && hc <= 0 && sc <= 0 && energy <= 0) return RewardType::Hearts;
  // Booster3 is passed over so that any other kind wins over it.
  for (const auto& [kind, amount] : GetDefinedRewards()) {
    if (kind != RewardType::Booster3) return kind;
  }
  return RewardType::Booster3;
}

std::string SizzleTreasureReward::ToString() const {
  return FormatIndexed("hc:{0}, sc{1}, hearts{2}, energy:{3}, ", hc, sc, hearts, energy) +
         FormatIndexed("booster1:{0}, booster2:{1}, booster3:{2}, ", booster1, booster2, booster3) +
         FormatIndexed("rocket:{0}, rocketMinutes:{1}, ", rocket, rocketMinutes) +
         FormatIndexed("bomb:{0}, bombMinutes:{1}, ", bomb, bombMinutes) +
         FormatIndexed("cloud:{0}, cloudMinutes:{1}", cloud, cloudMinutes);
}

void SizzleTreasureReward::Describe(Binder& b) {
  for (const CountedReward& counted : CountedReward::All()) b.Field(std::string(counted.member), counted.amount);
}

}  // namespace Corvana::Casual
