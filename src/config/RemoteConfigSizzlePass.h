// The settings of the season pass. Its rewards stand in SizzlePassReward.h.
#pragma once

#include <optional>
#include <string>

#include "config/RemoteConfig.h"
#include "config/SizzlePassReward.h"
#include "engine/base/DateTime.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

struct SizzlePassSeasonConfig {
  int seasonID = 0;                     // 0 is none
  Engine::DateTime startDate, endDate;  // on the player's own clock; both belong to the season
  int levelsCount = 0;

  static void Describe(Engine::Binder& b);
};

class SizzlePassSeasonsRemoteConfig {
 public:
  SizzlePassSeasonsRemoteConfig() { ReadRemoteConfig("sizzlepassSeasons", *this); }
  SizzlePassSeasonConfig SeasonAt(Engine::DateTime localTime) const;  // an empty one where there is none
  SizzlePassSeasonConfig SeasonWithID(int seasonID) const;            // likewise
  bool CanTellEndOf(int seasonID) const;  // false for a configuration that is older, or hasn't come
  static void Describe(Engine::Binder& b);

 private:
  SizzlePassSeasonConfig currentSeason, nextSeason;
};

struct SizzlePassSkipLevel {
  bool active = true;
  int price = 50;
  std::string currency = "hc";  // any other is coins

  SizzlePassSkipLevel() { ReadRemoteConfig("sizzlepassSkipLevel", *this); }
  bool CostsGems() const { return currency == "hc"; }
  static void Describe(Engine::Binder& b);
};

// For those who bought the pass before it had seasons.
struct OldSizzlePassBuyerCompensations {
  int seasonsCountGivenForFree = 2;  // the running one first
  SizzlePassReward compensationGift;
  std::string messageToPlayer = "You have received 2 seasons of the new sizzlepass for free + a gift!";

  OldSizzlePassBuyerCompensations() { ReadRemoteConfig("oldSizzlepassBuyerCompensations", *this); }
  static void Describe(Engine::Binder& b);
};

// All of them.
struct RemoteConfigSizzlePass {
  SizzlePassSeasonsRemoteConfig seasons;
  int unlockedAtLevel = 0;
  float heartMultiplier = 1;  // of the hearts that an answer earns
  SizzlePassTierRewardsRemoteConfig tiers;
  SizzlePassReward mainReward = SizzlePassMainRewardRemoteConfig().reward;
  std::string productID{AppSettings::kProductIdSeasonalSizzlePass8};
  SizzlePassSkipLevel skipLevel;
  bool displayTutorial = true;
  OldSizzlePassBuyerCompensations oldBuyerCompensations;

  RemoteConfigSizzlePass();
};

}  // namespace Corvana::Casual
