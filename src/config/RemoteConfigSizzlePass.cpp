#include "config/RemoteConfigSizzlePass.h"

#include "config/RemoteConfigChat.h"

namespace Corvana::Casual {

using namespace Engine;

void SizzlePassSeasonConfig::Describe(Binder& b) {
  b.Field("seasonID", &SizzlePassSeasonConfig::seasonID);
  b.Field("startDate", &SizzlePassSeasonConfig::startDate);
  b.Field("endDate", &SizzlePassSeasonConfig::endDate);
  b.Field("levelsCount", &SizzlePassSeasonConfig::levelsCount);
}

void SizzlePassSeasonsRemoteConfig::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("currentSeason", &SizzlePassSeasonsRemoteConfig::currentSeason);
  b.Field("nextSeason", &SizzlePassSeasonsRemoteConfig::nextSeason);
}

SizzlePassSeasonConfig SizzlePassSeasonsRemoteConfig::SeasonAt(DateTime localTime) const {
  for (const SizzlePassSeasonConfig& season : {currentSeason, nextSeason}) {
    if (season.startDate <= localTime && localTime <= season.endDate) return season;
  }
  return {};
}

SizzlePassSeasonConfig SizzlePassSeasonsRemoteConfig::SeasonWithID(int seasonID) const {
  if (currentSeason.seasonID == seasonID) return currentSeason;
  return nextSeason.seasonID == seasonID ? nextSeason : SizzlePassSeasonConfig();
}

void SizzlePassSkipLevel::Describe(Binder& b) {
  b.Field("active", &SizzlePassSkipLevel::active);
  b.Field("price", &SizzlePassSkipLevel::price);
  b.Field("currency", &SizzlePassSkipLevel::currency);
}

void OldSizzlePassBuyerCompensations::Describe(Binder& b) {
  b.Field("seasonsCountGivenForFree", &OldSizzlePassBuyerCompensations::seasonsCountGivenForFree);
  b.Field("compensationGift", &OldSizzlePassBuyerCompensations::compensationGift);
  b.Field("messageToPlayer", &OldSizzlePassBuyerCompensations::messageToPlayer);
}

RemoteConfigSizzlePass::RemoteConfigSizzlePass()
    : heartMultiplier(SizzlePassHeartMultiplierRemoteConfig().heartMultiplier) {
  ReadRemoteConfig("sizzlepassLevelUnlock", unlockedAtLevel);
  ReadRemoteConfig("sizzlepassProductID", productID);
  ReadRemoteConfig("sizzlepassTutorial", displayTutorial);
}

}  // namespace Corvana::Casual
