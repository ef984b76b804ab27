#include "config/RemoteConfigRewards.h"

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigStarsValue::RemoteConfigStarsValue() { ReadRemoteConfig("coinsRewardBaseValue", *this); }

void RemoteConfigStarsValue::Describe(Binder& b) {
  b.Field("firstStarValue", &RemoteConfigStarsValue::firstStarSC);
  b.Field("secondStarValue", &RemoteConfigStarsValue::secondStarSC);
  b.Field("thirdStarValue", &RemoteConfigStarsValue::thirdStarSC);
}

RemoteConfigRewardLevelHard::RemoteConfigRewardLevelHard() { ReadRemoteConfig("rewardLevelHard", *this); }

void RemoteConfigRewardLevelHard::Describe(Binder& b) { b.Field("hc", &RemoteConfigRewardLevelHard::hc); }

RemoteConfigStarUnlock::RemoteConfigStarUnlock() { ReadRemoteConfig("starUnlock", *this); }

void RemoteConfigStarUnlock::Describe(Binder& b) {
  b.Field("enabled", &RemoteConfigStarUnlock::enabled);
  b.Field("intervalRV2", &RemoteConfigStarUnlock::intervalRV2);
  b.Field("costHC2", &RemoteConfigStarUnlock::costHC2);
  b.Field("intervalRV3", &RemoteConfigStarUnlock::intervalRV3);
  b.Field("costHC3", &RemoteConfigStarUnlock::costHC3);
  b.Field("countdownTimeSeconds", &RemoteConfigStarUnlock::countdownTimeSeconds);
}

RemoteConfigDoubleSoftCurrency::RemoteConfigDoubleSoftCurrency() { ReadRemoteConfig("doubleSC", *this); }

void RemoteConfigDoubleSoftCurrency::Describe(Binder& b) {
  b.Field("doubleSCActive", &RemoteConfigDoubleSoftCurrency::isSwitchedOn);
  b.Field("doubleSCMultiplier", &RemoteConfigDoubleSoftCurrency::doubleSCMultiplier);
  b.Field("rvActiveDoubleSC", &RemoteConfigDoubleSoftCurrency::rvActiveDoubleSC);
  b.Field("cost", &RemoteConfigDoubleSoftCurrency::cost);
  b.Field("ignoreInterstitials", &RemoteConfigDoubleSoftCurrency::ignoreInterstitials);
}

RemoteConfigLevelRevive::RemoteConfigLevelRevive() { ReadRemoteConfig("levelRevive", *this); }

void RemoteConfigLevelRevive::Describe(Binder& b) {
  b.Field("version", &RemoteConfigLevelRevive::version);
  b.Field("smallMoves", &RemoteConfigLevelRevive::smallMoves);
  b.Field("bigMoves", &RemoteConfigLevelRevive::bigMoves);
  b.Field("bigCost", &RemoteConfigLevelRevive::bigCost);
}

void StartingValues::Describe(Binder& b) {
  b.Field("segmentId", &StartingValues::segmentID);
  b.Field("startingHC", &StartingValues::startingHC);
  b.Field("startingSC", &StartingValues::startingSC);
}

RemoteConfigUserStartingValues::RemoteConfigUserStartingValues() : PerSegment("userStartingValues") {}

}  // namespace Corvana::Casual
