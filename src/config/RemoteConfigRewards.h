// What a won level pays.
#pragma once

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

// Soft currency for each star.
struct RemoteConfigStarsValue {
  int firstStarValue = 100;
  int secondStarValue = 200;
  int thirdStarValue = 300;

  RemoteConfigStarsValue() { ReadRemoteConfig("coinsRewardBaseValue", *this); }
  static void Describe(Engine::Binder& b) {
    b.Field("firstStarValue", &RemoteConfigStarsValue::firstStarValue);
    b.Field("secondStarValue", &RemoteConfigStarsValue::secondStarValue);
    b.Field("thirdStarValue", &RemoteConfigStarsValue::thirdStarValue);
  }
};

// A hard level pays hard currency on top.
struct RemoteConfigRewardLevelHard {
  int hc = 25;

  RemoteConfigRewardLevelHard() { ReadRemoteConfig("rewardLevelHard", *this); }
  static void Describe(Engine::Binder& b) { b.Field("hc", &RemoteConfigRewardLevelHard::hc); }
};

}  // namespace Corvana::Casual
