#include "config/RemoteConfigBasketSystem.h"

namespace Corvana::Casual {

using namespace Engine;

void RemoteConfigBasketSystem::RewardData::Describe(Binder& b) {
  b.Field("level", &RewardData::level);
  b.Field("currencyCount", &RewardData::currencyCount);
}

void RemoteConfigBasketSystem::Describe(Binder& b) {
  using Config = RemoteConfigBasketSystem;
  b.ignoresNull = true;
  b.Field("levelPerDay", &Config::levelPerDay);
  b.Field("basketVersion", &Config::basketVersion);
  b.Field("rewardsData", &Config::rewardsData);
  b.Field("levelsDifficultyList", &Config::levelsDifficultyList);
  b.Field("hardLevelGuid", &Config::hardLevelGuid);
  b.Field("mediumLevelGuid", &Config::mediumLevelGuid);
  b.Field("easyLevelGuid", &Config::easyLevelGuid);
}

}  // namespace Corvana::Casual
