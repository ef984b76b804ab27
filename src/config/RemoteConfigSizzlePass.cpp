/*
 * Reads the season pass's settings and answers questions about its seasons. The configuration
 * holds two seasons, the current and the next, and both lookups try the current one first and give
 * back a copy.
 */
#include "config/RemoteConfigSizzlePass.h"

#include <algorithm>

#include "config/RemoteConfigChat.h"

namespace Corvana::Casual {

using namespace Engine;

void SizzlePassSeasonConfig::Describe(Binder& b) {
  FIELDS(SizzlePassSeasonConfig, seasonID, startDate, endDate, levelsCount);
}

void SizzlePassSeasonsRemoteConfig::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(SizzlePassSeasonsRemoteConfig, currentSeason, nextSeason);
}

SizzlePassSeasonConfig SizzlePassSeasonsRemoteConfig::SeasonAt(DateTime localTime) const {
  for (const SizzlePassSeasonConfig& season : {currentSeason, nextSeason}) {
    // Both ends count, and where the two seasons overlap the current one wins.
    if (season.startDate <= localTime && localTime <= season.endDate) return season;
  }
  return {};
}

SizzlePassSeasonConfig SizzlePassSeasonsRemoteConfig::SeasonWithID(int seasonID) const {
  if (currentSeason.seasonID == seasonID) return currentSeason;
  return nextSeason.seasonID == seasonID ? nextSeason : SizzlePassSeasonConfig();
}

bool SizzlePassSeasonsRemoteConfig::CanTellEndOf(int seasonID) const {
  const int latest = std::max(currentSeason.seasonID, nextSeason.seasonID);  // 0 if there are no seasons any more
  // With seasons 7 and 8, the end of 8 or of an older one can be told, but not that of 9. Once
  // both IDs are 0, any season's can.
  return RemoteConfigHasCome() && (seasonID <= latest || latest == 0);
}

void SizzlePassSkipLevel::Describe(Binder& b) { FIELDS(SizzlePassSkipLevel, active, price, currency); }

void OldSizzlePassBuyerCompensations::Describe(Binder& b) {
  FIELDS(OldSizzlePassBuyerCompensations, seasonsCountGivenForFree, compensationGift, messageToPlayer);
}

RemoteConfigSizzlePass::RemoteConfigSizzlePass()
    : heartMultiplier(SizzlePassHeartMultiplierRemoteConfig().heartMultiplier) {
  // These three are plain values without a record type, so they are read here, after the members
  // that read their own keys as they are constructed.
  ReadRemoteConfig("sizzlepassLevelUnlock", unlockedAtLevel);
  ReadRemoteConfig("sizzlepassProductID", productID);
  ReadRemoteConfig("sizzlepassTutorial", displayTutorial);
}

}  // namespace Corvana::Casual
