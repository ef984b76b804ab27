// The reward of a pass level, a quest, a flash event or an animated picture.
#pragma once

#include "engine/base/Describe.h"

namespace Corvana::Casual {

// A half of a puzzle picture: part 1 is the upper one, part 2 the lower. Later pictures and parts are greater.
struct PuzzlePart {
  int cgId = 0, part = 0;

  auto operator<=>(const PuzzlePart&) const = default;
};

struct SizzlePassReward {
  enum class RewardType {
    None = -1,
    WinMultiplier,
    Present,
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
    AnimCg
  };

  int hc = 0;
  int sc = 250;  // a reward without soft currency has to say so
  float scMultiplier = 0;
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
  int animCgId = 0;
  int cgId = 0;
  int cgPart = 0;

  std::optional<PuzzlePart> Puzzle() const;  // none without a picture
  int NumberOfRewardTypesDefined() const;    // a win multiplier is one, whatever else is set
  RewardType Type() const;                   // Present for several; never None
  int AmountOf(RewardType type) const;       // 0 for a kind that is no number: a present, a picture, the multiplier
  static SizzlePassReward OfOneKind(RewardType type, int amount);
  std::string ToString() const;  // for the log

  bool operator==(const SizzlePassReward&) const = default;
  static void Describe(Engine::Binder& b);
};

using PassRewardType = SizzlePassReward::RewardType;
ENUM_NAMES(PassRewardType, None, WinMultiplier, Present, Energy, Gems, Coins, Booster1, Booster2, Booster3, Rocket,
           RocketMinutes, Bomb, BombMinutes, Cloud, CloudMinutes, PuzzleCg, AnimCg)

// One level of the season pass.
struct SizzlePassConfig {
  int size = 30;  // hearts
  std::optional<SizzlePassReward> free, sizzle;

  bool HasFreeReward() const { return free.has_value(); }
  bool HasSizzleReward() const { return sizzle.has_value(); }
  static void Describe(Engine::Binder& b);
};

class SizzlePassTierRewardsRemoteConfig {
 public:
  SizzlePassTierRewardsRemoteConfig();
  SizzlePassConfig GetConfigForLevel(int level) const;  // its own, else the one for all, else one without rewards

 private:
  std::map<std::string, std::optional<SizzlePassConfig>> allLevelsConfig;
};

struct SizzlePassMainRewardRemoteConfig {
  SizzlePassReward reward;

  SizzlePassMainRewardRemoteConfig();
};

}  // namespace Corvana::Casual
