#include "config/SizzleTreasureReward.h"

#include "engine/base/Text.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// In the order in which they are shown.
constexpr std::pair<TreasureRewardType, int SizzleTreasureReward::*> kTreasureAmounts[] = {
    {TreasureRewardType::Gems, &SizzleTreasureReward::hc},
    {TreasureRewardType::Coins, &SizzleTreasureReward::sc},
    {TreasureRewardType::Energy, &SizzleTreasureReward::energy},
    {TreasureRewardType::Booster1, &SizzleTreasureReward::booster1},
    {TreasureRewardType::Booster2, &SizzleTreasureReward::booster2},
    {TreasureRewardType::Booster3, &SizzleTreasureReward::booster3},
    {TreasureRewardType::Rocket, &SizzleTreasureReward::rocket},
    {TreasureRewardType::RocketMinutes, &SizzleTreasureReward::rocketMinutes},
    {TreasureRewardType::Bomb, &SizzleTreasureReward::bomb},
    {TreasureRewardType::BombMinutes, &SizzleTreasureReward::bombMinutes},
    {TreasureRewardType::Cloud, &SizzleTreasureReward::cloud},
    {TreasureRewardType::CloudMinutes, &SizzleTreasureReward::cloudMinutes},
    {TreasureRewardType::Hearts, &SizzleTreasureReward::hearts},
};

}  // namespace

SizzleTreasureReward SizzleTreasureReward::OfOneKind(Defined reward) {
  SizzleTreasureReward made;
  for (const auto& [type, field] : kTreasureAmounts) made.*field = type == reward.first ? reward.second : 0;
  return made;
}

TreasureRewardType SizzleTreasureReward::Type() const {
  if (hearts > 0 && hc <= 0 && sc <= 0 && energy <= 0) return RewardType::Hearts;
  for (const auto& [type, amount] : GetDefinedRewards()) {
    if (type != RewardType::Booster3) return type;
  }
  return RewardType::Booster3;
}

std::vector<SizzleTreasureReward::Defined> SizzleTreasureReward::GetDefinedRewards() const {
  std::vector<Defined> defined;
  for (const auto& [type, field] : kTreasureAmounts) {
    if (this->*field > 0) defined.emplace_back(type, this->*field);
  }
  return defined;
}

std::string SizzleTreasureReward::ToString() const {
  return FormatIndexed("hc:{0}, sc{1}, hearts{2}, energy:{3}, ", hc, sc, hearts, energy) +
         FormatIndexed("booster1:{0}, booster2:{1}, booster3:{2}, ", booster1, booster2, booster3) +
         FormatIndexed("rocket:{0}, rocketMinutes:{1}, ", rocket, rocketMinutes) +
         FormatIndexed("bomb:{0}, bombMinutes:{1}, ", bomb, bombMinutes) +
         FormatIndexed("cloud:{0}, cloudMinutes:{1}", cloud, cloudMinutes);
}

void SizzleTreasureReward::Describe(Binder& b) {
  FIELDS(SizzleTreasureReward, hc, sc, hearts, energy, booster1, booster2, booster3, rocket, rocketMinutes, bomb,
         bombMinutes, cloud, cloudMinutes);
}

}  // namespace Corvana::Casual
