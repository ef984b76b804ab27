// The reward of a pass level, a quest, a flash event or an animated picture.
#pragma once

#include "engine/base/Describe.h"
#include "rewards/RewardType.h"

namespace Corvana::Casual {

// A half of a puzzle picture: part 1 is the upper one, part 2 the lower. Later pictures and parts are greater.
struct PuzzlePart {
  int cgId = 0, part = 0;

  auto operator<=>(const PuzzlePart&) const = default;
};

struct SizzlePassReward : RewardAmounts {
  float scMultiplier = 0;
  int animCgId = 0;
  int cgId = 0;
  int cgPart = 0;

  SizzlePassReward() { sc = 250; }  // a record without coins has to say so
  explicit SizzlePassReward(const RewardAmounts& amounts) : RewardAmounts(amounts) {}

  std::optional<PuzzlePart> Puzzle() const;  // none without a picture
  int NumberOfRewardTypesDefined() const;    // a win multiplier is one, whatever else is set
  RewardType Type() const;                   // Present for several; never None
  std::string ToString() const;              // for the log

  bool operator==(const SizzlePassReward&) const = default;
  static void Describe(Engine::Binder& b);
};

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
