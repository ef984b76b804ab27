#include "config/SizzlePassReward.h"

#include "config/RemoteConfig.h"
#include "engine/base/Text.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

int SizzlePassReward::*PassAmountField(PassRewardType type) {
  using enum PassRewardType;
  using R = SizzlePassReward;
  static const std::map<PassRewardType, int R::*> kFields = {
      {Energy, &R::energy},     {Gems, &R::hc},
      {Coins, &R::sc},          {Booster1, &R::booster1},
      {Booster2, &R::booster2}, {Booster3, &R::booster3},
      {Rocket, &R::rocket},     {RocketMinutes, &R::rocketMinutes},
      {Bomb, &R::bomb},         {BombMinutes, &R::bombMinutes},
      {Cloud, &R::cloud},       {CloudMinutes, &R::cloudMinutes}};
  const auto found = kFields.find(type);
  return found == kFields.end() ? nullptr : found->second;
}

}  // namespace

std::optional<PuzzlePart> SizzlePassReward::Puzzle() const {
  if (cgId <= 0) return std::nullopt;
  return PuzzlePart{cgId, cgPart == 1 ? 1 : 2};
}

int SizzlePassReward::NumberOfRewardTypesDefined() const {
  if (scMultiplier > 0) return 1;
  int count = 0;
  for (const int amount : {energy, sc, hc, booster1, booster2, booster3, rocket, rocketMinutes, bomb, bombMinutes,
                           cloud, cloudMinutes, cgId, animCgId}) {
    count += amount > 0;
  }
  return count;
}

SizzlePassReward::RewardType SizzlePassReward::Type() const {
  using enum RewardType;
  const std::pair<RewardType, bool> kinds[] = {{Present, NumberOfRewardTypesDefined() > 1},
                                               {Gems, hc > 0},
                                               {Coins, sc > 0},
                                               {WinMultiplier, scMultiplier > 0},
                                               {Energy, energy > 0},
                                               {Booster1, booster1 > 0},
                                               {Booster2, booster2 > 0},
                                               {Rocket, rocket > 0},
                                               {RocketMinutes, rocketMinutes > 0},
                                               {Bomb, bomb > 0},
                                               {BombMinutes, bombMinutes > 0},
                                               {Cloud, cloud > 0},
                                               {CloudMinutes, cloudMinutes > 0},
                                               {PuzzleCg, cgId > 0},
                                               {AnimCg, animCgId > 0}};
  for (const auto& [kind, isSet] : kinds) {
    if (isSet) return kind;
  }
  return Booster3;
}

int SizzlePassReward::AmountOf(RewardType type) const {
  const auto field = PassAmountField(type);
  return field ? this->*field : 0;
}

SizzlePassReward SizzlePassReward::OfOneKind(RewardType type, int amount) {
  SizzlePassReward reward{.sc = 0};
  if (const auto field = PassAmountField(type)) reward.*field = amount;
  return reward;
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
  FIELDS(SizzlePassReward, hc, sc, scMultiplier, energy, booster1, booster2, booster3, rocket, rocketMinutes, bomb,
         bombMinutes, cloud, cloudMinutes, animCgId, cgId, cgPart);
}

void SizzlePassConfig::Describe(Binder& b) { FIELDS(SizzlePassConfig, size, free, sizzle); }

SizzlePassTierRewardsRemoteConfig::SizzlePassTierRewardsRemoteConfig() {
  ReadRemoteConfig("sizzlepassTierRewards", allLevelsConfig);
}

SizzlePassConfig SizzlePassTierRewardsRemoteConfig::GetConfigForLevel(int level) const {
  auto found = allLevelsConfig.find("sizzlepass" + std::to_string(level));
  if (found == allLevelsConfig.end()) found = allLevelsConfig.find("sizzlepassAll");
  return found == allLevelsConfig.end() ? SizzlePassConfig() : found->second.value_or(SizzlePassConfig());
}

SizzlePassMainRewardRemoteConfig::SizzlePassMainRewardRemoteConfig() {
  ReadRemoteConfig("sizzlepassMainReward", reward);
}

}  // namespace Corvana::Casual
