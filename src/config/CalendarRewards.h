// What a day of the calendar pays: amounts, a draw from the pool of random rewards, or a character.
#pragma once

#include "config/SizzleTreasureReward.h"

namespace Corvana::Casual {

struct CalendarRewards : SizzleTreasureReward {
  enum class RewardType {
    None = -1,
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
    CloudMinutes,
    Energy,
    Random,
    Npc,
    Present
  };
  using Defined = std::pair<RewardType, int>;
  static constexpr int kCoinsOfNothing = 250;  // a reward without anything counts as these

  int random = 0;
  int npc = -1;  // an id, from 0

  static CalendarRewards OfOneKind(Defined reward);
  RewardType Type() const;  // Present for several kinds
  std::vector<Defined> GetDefinedRewards() const;
  // Only amounts of a single kind can be multiplied; the result is cut to a whole number.
  bool CanBeMultiplied() const { return Type() <= RewardType::Energy; }
  void ApplyMultiplier(float multiplier);

  static void Describe(Engine::Binder& b);
};

using CalendarRewardType = CalendarRewards::RewardType;
ENUM_NAMES(CalendarRewardType, None, Gems, Coins, Hearts, Booster1, Booster2, Booster3, Rocket, RocketMinutes, Bomb,
           BombMinutes, Cloud, CloudMinutes, Energy, Random, Npc, Present)

}  // namespace Corvana::Casual
