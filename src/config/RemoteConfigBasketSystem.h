#pragma once

#include <string>
#include <vector>

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

// The daily basket: extra levels for who has won all regular ones.
struct RemoteConfigBasketSystem {
  struct RewardData {
    int level = 5;           // so many basket levels have to be won in a day
    int currencyCount = 10;  // gems
    static void Describe(Engine::Binder& b);
  };

  int levelPerDay = 3;  // -1 for no limit
  int basketVersion = 0;
  std::vector<RewardData> rewardsData;
  std::vector<std::string> levelsDifficultyList;  // the order of a day: "hard", "medium", "easy"
  std::vector<std::string> hardLevelGuid, mediumLevelGuid, easyLevelGuid;  // none: those of the lists Basket-*

  RemoteConfigBasketSystem() { ReadRemoteConfig("basketSystem", *this); }
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
