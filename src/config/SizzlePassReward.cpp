#include "config/SizzlePassReward.h"

namespace Corvana::Casual {
using namespace Engine;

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

void SizzlePassReward::Describe(Binder& b) {
  b.Field("hc", &SizzlePassReward::hc);
  b.Field("sc", &SizzlePassReward::sc);
  b.Field("scMultiplier", &SizzlePassReward::scMultiplier);
  b.Field("energy", &SizzlePassReward::energy);
  b.Field("booster1", &SizzlePassReward::booster1);
  b.Field("booster2", &SizzlePassReward::booster2);
  b.Field("booster3", &SizzlePassReward::booster3);
  b.Field("rocket", &SizzlePassReward::rocket);
  b.Field("rocketMinutes", &SizzlePassReward::rocketMinutes);
  b.Field("bomb", &SizzlePassReward::bomb);
  b.Field("bombMinutes", &SizzlePassReward::bombMinutes);
  b.Field("cloud", &SizzlePassReward::cloud);
  b.Field("cloudMinutes", &SizzlePassReward::cloudMinutes);
  b.Field("animCgId", &SizzlePassReward::animCgId);
  b.Field("cgId", &SizzlePassReward::cgId);
  b.Field("cgPart", &SizzlePassReward::cgPart);
}

}  // namespace Corvana::Casual
