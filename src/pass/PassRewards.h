// What a reward of the season pass pays, and what analytics hear of it.
#pragma once

#include <optional>
#include <vector>

#include "pass/SizzlePassSeasonPlayer.h"
#include "wallet/Crate.h"

namespace Corvana::Casual::PassRewards {

Crate GiftOf(const SizzlePassReward& reward);   // all of it but the specials' minutes
Crate CrateOf(const SizzlePassReward& reward);  // a present is a gift; any other pays its one kind

void LogEarned(const SizzlePassReward& reward, PassTrack track);  // its gems, coins and energy
void LogMultiplier(float seasonsMultiplier, PassTrack track);

// What the player has earned in a season, and not taken.
struct Unclaimed {
  struct Gift {
    SizzlePassReward reward;
    PassTrack track;
    std::optional<int> level;  // none: the main reward
  };
  std::vector<Gift> gifts;

  Crate AsOneCrate() const;
  int CountOf(PassTrack track) const;  // without the main reward
  void NoteIn(SeasonReceipts& receipts) const;
};
Unclaimed UnclaimedIn(SizzlePassSeasonPlayer& season, const SizzlePassReward& mainReward);

}  // namespace Corvana::Casual::PassRewards
