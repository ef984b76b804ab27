/*
 * Lists the remote fields of the daily basket; the entries of rewardsData are described by
 * RewardData, which has its own Describe.
 */
#include "config/RemoteConfigBasketSystem.h"

namespace Corvana::Casual {

using namespace Engine;

void RemoteConfigBasketSystem::RewardData::Describe(Binder& b) { FIELDS(RewardData, level, currencyCount); }

void RemoteConfigBasketSystem::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(RemoteConfigBasketSystem, levelPerDay, basketVersion, rewardsData, levelsDifficultyList, hardLevelGuid,
         mediumLevelGuid, easyLevelGuid);
}

}  // namespace Corvana::Casual
