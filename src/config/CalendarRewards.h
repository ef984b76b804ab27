// What a day of the calendar pays: amounts, a draw from the pool of random rewards, or a character.
#pragma once

#include "config/SizzleTreasureReward.h"

namespace Corvana::Casual {

struct CalendarRewards : SizzleTreasureReward {
  static constexpr int kCoinsOfNothing = 250;  // a reward without anything counts as these

  int random = 0;
  int npc = -1;  // an id, from 0

  static CalendarRewards OfOneKind(RewardAmount reward);
  RewardType Type() const;  // Present for several kinds
  std::vector<RewardAmount> GetDefinedRewards() const;
  // Only amounts of a single kind can be multiplied; the result is cut to a whole number.
  bool CanBeMultiplied() const { return CountedReward::Find(Type()); }
  void ApplyMultiplier(float multiplier);

  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
