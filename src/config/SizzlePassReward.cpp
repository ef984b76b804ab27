/*
 * Works out what kind of reward a record stands for, and reads the rewards of the season pass from
 * the remote configuration. Type builds on NumberOfRewardTypesDefined, which adds the two kinds of
 * picture to the counted rewards.
 */
#include "config/SizzlePassReward.h"

#include "config/RemoteConfig.h"
#include "engine/base/Text.h"

namespace Corvana::Casual {
using namespace Engine;

std::optional<PuzzlePart> SizzlePassReward::Puzzle() const {
  if (cgId <= 0) return std::nullopt;
  // Any part other than 1 is taken as the lower half, so a cgPart left at 0 gives part 2.
  return PuzzlePart{cgId, cgPart == 1 ? 1 : 2};
}

int SizzlePassReward::NumberOfRewardTypesDefined() const {
  if (scMultiplier > 0) return 1;
  return static_cast<int>(GetDefinedRewards().size()) + (cgId > 0) + (animCgId > 0);
}

RewardType SizzlePassReward::Type() const {
  using enum RewardType;
  if (NumberOfRewardTypesDefined() > 1) return Present;
  // A multiplier makes the count above 1, so this line decides before the other rewards are looked
  // at. With hc 0, sc 250 and scMultiplier 2 the type is Coins.
  if (scMultiplier > 0) return hc > 0 ? Gems : sc > 0 ? Coins : WinMultiplier;
  if (const auto defined = GetDefinedRewards(); !defined.empty()) return defined.front().first;
  // A reward that holds nothing at all ends up as Booster3.
  return cgId > 0 ? PuzzleCg : animCgId > 0 ? AnimCg : Booster3;
}

std::string SizzlePassReward::ToString() const {
  return FormatIndexed("hc:{0}, sc{1}, scMultiplier:{2}, energy:{3}, ", hc, sc, scMultiplier, energy) +
         FormatIndexed("booster1:{0}, booster2:{1}, booster3:{2}, ", booster1, booster2, booster3) +
         FormatIndexed("rocket:{0}, rocketMinutes:{1}, ", rocket, rocketMinutes) +
         FormatIndexed("bomb:{0}, bombMinutes:{1}, ", bomb, bombMinutes) +
         FormatIndexed("cloud:{0}, cloudMinutes:{1}", cloud, cloudMinutes) +
         FormatIndexed("cgId:{0}, cgPart:{1}", cgId, cgPart);
}

void SizzlePassReward::Describe(Binder& b) {
  for (const CountedReward& counted : CountedReward::All()) {
    if (counted.kind == RewardType::Hearts) continue;  // which fill the pass, and so are not among its rewards
    b.Field(std::string(counted.member), counted.amount);
    // Adding the multiplier inside the loop puts it right behind the coins in the order of the
    // fields.
    if (counted.kind == RewardType::Coins) FIELDS(SizzlePassReward, scMultiplier);
  }
  FIELDS(SizzlePassReward, animCgId, cgId, cgPart);
}

void SizzlePassConfig::Describe(Binder& b) { FIELDS(SizzlePassConfig, size, free, sizzle); }

SizzlePassTierRewardsRemoteConfig::SizzlePassTierRewardsRemoteConfig() {
  ReadRemoteConfig("sizzlepassTierRewards", allLevelsConfig);
}

SizzlePassConfig SizzlePassTierRewardsRemoteConfig::GetConfigForLevel(int level) const {
  // Level 7 looks for "sizzlepass7" first and then for "sizzlepassAll".
  auto found = allLevelsConfig.find("sizzlepass" + std::to_string(level));
  if (found == allLevelsConfig.end()) found = allLevelsConfig.find("sizzlepassAll");
  // An entry that is present but null doesn't fall back to the one for all levels; it gives the
  // default of 30 hearts without rewards.
  return found == allLevelsConfig.end() ? SizzlePassConfig() : found->second.value_or(SizzlePassConfig());
}

SizzlePassMainRewardRemoteConfig::SizzlePassMainRewardRemoteConfig() {
  ReadRemoteConfig("sizzlepassMainReward", reward);
}

}  // namespace Corvana::Casual
