// What the game can pay: the one list of its kinds, and the amounts that a record of a reward holds.
//
// A new kind is a name in RewardType, a member of RewardAmounts, a row in RewardType.cpp, which tells how it is
// counted, told and kept, and an icon in rewardIcons.xml.
#pragma once

#include <functional>
#include <span>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/base/Enum.h"

namespace Corvana::Casual {

// Records may give the number in place of the name.
enum class RewardType {
  None = -1,
  WinMultiplier,
  Present,  // several kinds at once
  Energy,
  Gems,
  Coins,
  Booster1,
  Booster2,
  Booster3,
  Rocket,
  RocketMinutes,
  Bomb,
  BombMinutes,
  Cloud,
  CloudMinutes,
  PuzzleCg,
  AnimCg,
  Hearts,
  Random,
  Npc
};
ENUM_NAMES(RewardType, None, WinMultiplier, Present, Energy, Gems, Coins, Booster1, Booster2, Booster3, Rocket,
           RocketMinutes, Bomb, BombMinutes, Cloud, CloudMinutes, PuzzleCg, AnimCg, Hearts, Random, Npc)

using RewardAmount = std::pair<RewardType, int>;  // energy in seconds, as in the records

struct RewardAmounts {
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

  static RewardAmounts Of(const std::vector<RewardAmount>& amounts);
  int AmountOf(RewardType kind) const;                  // 0 for a kind that is no amount: a picture, the multiplier
  std::vector<RewardAmount> GetDefinedRewards() const;  // those above 0, in the order in which they are shown

  bool operator==(const RewardAmounts&) const = default;
};

// Where the player keeps what has neither a balance nor a feature of its own.
struct Stock {
  std::function<bool()> isReady;  // its record is read
  std::function<void(int)> add;   // and save

  explicit operator bool() const { return add != nullptr; }
};

// A kind that is an amount.
struct CountedReward {
  enum class Unit { Pieces, Seconds, Minutes };

  RewardType kind;
  int RewardAmounts::*amount;
  Unit unit;
  std::string_view member;  // what records call it
  std::string_view name;    // what analytics call it; for the minutes of a special, the special
  Stock stock = {};
  bool isCurrency = false;

  static std::span<const CountedReward> All();        // in the order in which they are shown
  static const CountedReward* Find(RewardType kind);  // none for a picture, a person, the multiplier
};

bool IsTime(RewardType kind);
int InMinutes(RewardAmount reward);  // the amount as players and analytics read it: time in minutes

}  // namespace Corvana::Casual
