#include "level/play/LevelReward.h"

#include "config/RemoteConfigRewards.h"

namespace Corvana::Casual {

LevelReward LevelReward::Of(int stars, bool isHardLevel) {
  const auto values = BuildRemoteConfig<RemoteConfigStarsValue>();
  LevelReward reward;
  reward.stars = stars;
  if (stars >= 1) reward.coinsOfStars[0] = values.firstStarValue;
  if (stars >= 2) reward.coinsOfStars[1] = values.secondStarValue;
  if (stars >= 3) reward.coinsOfStars[2] = values.thirdStarValue;
  if (isHardLevel) reward.gems = BuildRemoteConfig<RemoteConfigRewardLevelHard>().hc;
  return reward;
}

}  // namespace Corvana::Casual
