// What a custom offer or a step of the treasure chain holds.
#pragma once

#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct SizzleTreasureReward {
  enum class RewardType {
    None = -1,
    Energy,
    Gems,
    Coins,
    Hearts,
    Booster1,
    Booster2,
    Booster3,
    Rocket,
    RocketMinutes,
    Bomb,
    BombMinutes,
    Cloud,
    CloudMinutes
  };
  using Defined = std::pair<RewardType, int>;

  int hc = 0;
  int sc = 0;
  int hearts = 0;
  int energy = 0;  // seconds
  int booster1 = 0;
  int booster2 = 0;
  int booster3 = 0;
  int rocket = 0;
  int rocketMinutes = 0;
  int bomb = 0;
  int bombMinutes = 0;
  int cloud = 0;
  int cloudMinutes = 0;

  static SizzleTreasureReward OfOneKind(Defined reward);
  RewardType Type() const;                         // the first kind that it holds; Booster3 when it holds no other
  std::vector<Defined> GetDefinedRewards() const;  // the amounts above 0, in the order in which they are shown
  void ResetReward() { *this = {}; }
  std::string ToString() const;  // for the log

  static void Describe(Engine::Binder& b);
};

using TreasureRewardType = SizzleTreasureReward::RewardType;
ENUM_NAMES(TreasureRewardType, None, Energy, Gems, Coins, Hearts, Booster1, Booster2, Booster3, Rocket, RocketMinutes,
           Bomb, BombMinutes, Cloud, CloudMinutes)

}  // namespace Corvana::Casual
