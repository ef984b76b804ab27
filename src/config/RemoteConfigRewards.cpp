/*
 * Fills each of these settings from the record under its own key. A constructor hands its object,
 * with the built-in values already set, to ReadRemoteConfig, and Describe binds the names in the
 * record to the fields. The starting values go another way: their constructor only gives the key
 * to PerSegment, as there is a record for each segment.
 */
#include "config/RemoteConfigRewards.h"

namespace Corvana::Casual {

RemoteConfigStarsValue::RemoteConfigStarsValue() { ReadRemoteConfig("coinsRewardBaseValue", *this); }

void RemoteConfigStarsValue::Describe(Binder& b) {
  // The record's names end in Value and the fields' in SC, so each pair is bound by hand.
  b.Field("firstStarValue", &RemoteConfigStarsValue::firstStarSC);
  b.Field("secondStarValue", &RemoteConfigStarsValue::secondStarSC);
  b.Field("thirdStarValue", &RemoteConfigStarsValue::thirdStarSC);
}

RemoteConfigRewardLevelHard::RemoteConfigRewardLevelHard() { ReadRemoteConfig("rewardLevelHard", *this); }

void RemoteConfigRewardLevelHard::Describe(Binder& b) { FIELDS(RemoteConfigRewardLevelHard, hc); }

RemoteConfigStarUnlock::RemoteConfigStarUnlock() { ReadRemoteConfig("starUnlock", *this); }

void RemoteConfigStarUnlock::Describe(Binder& b) {
  FIELDS(RemoteConfigStarUnlock, enabled, intervalRV2, costHC2, intervalRV3, costHC3, countdownTimeSeconds);
}

RemoteConfigDoubleSoftCurrency::RemoteConfigDoubleSoftCurrency() { ReadRemoteConfig("doubleSC", *this); }

void RemoteConfigDoubleSoftCurrency::Describe(Binder& b) {
  // This is only the switch. DoubleSCActive() also asks for a multiplier above 0, so switched on
  // with a multiplier of 0 it still answers false.
  b.Field("doubleSCActive", &RemoteConfigDoubleSoftCurrency::isSwitchedOn);
  FIELDS(RemoteConfigDoubleSoftCurrency, doubleSCMultiplier, rvActiveDoubleSC, cost, ignoreInterstitials);
}

RemoteConfigLevelRevive::RemoteConfigLevelRevive() { ReadRemoteConfig("levelRevive", *this); }

void RemoteConfigLevelRevive::Describe(Binder& b) {
  FIELDS(RemoteConfigLevelRevive, version, smallMoves, bigMoves, bigCost);
}

void StartingValues::Describe(Binder& b) {
  b.Field("segmentId", &StartingValues::segmentID);
  FIELDS(StartingValues, startingHC, startingSC);
}

RemoteConfigUserStartingValues::RemoteConfigUserStartingValues() : PerSegment("userStartingValues") {}

}  // namespace Corvana::Casual
