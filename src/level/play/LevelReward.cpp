#include "level/play/LevelReward.h"

#include <algorithm>

#include "config/RemoteConfigRewards.h"

namespace Corvana::Casual {

LevelReward LevelReward::Of(int stars, bool isHardLevel) {
  const auto values = RemoteConfigStarsValue();
  const auto bounded = [](int amount) { return std::clamp(amount, 0, 100'000'000); };  // so that their sum fits
  LevelReward reward;
  reward.stars = stars;
  if (stars >= 1) reward.softCurrencyOfStars[0] = bounded(values.firstStarSC);
  if (stars >= 2) reward.softCurrencyOfStars[1] = bounded(values.secondStarSC);
  if (stars >= 3) reward.softCurrencyOfStars[2] = bounded(values.thirdStarSC);
  if (isHardLevel) reward.gems = bounded(RemoteConfigRewardLevelHard().hc);
  return reward;
}

}  // namespace Corvana::Casual
