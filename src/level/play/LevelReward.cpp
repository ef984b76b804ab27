#include "level/play/LevelReward.h"

#include <algorithm>
#include <cmath>
#include <numeric>

#include "config/RemoteConfigRewards.h"

namespace Corvana::Casual {

namespace {

int Bounded(double amount) { return static_cast<int>(std::clamp(amount, 0.0, 1e8)); }  // so that their sum fits

}  // namespace

LevelReward LevelReward::Of(int stars, bool isHardLevel, float passMultiplier) {
  const RemoteConfigStarsValue values;
  return {.stars = stars,
          .starValues = {Bounded(values.firstStarSC), Bounded(values.secondStarSC), Bounded(values.thirdStarSC)},
          .gems = isHardLevel ? Bounded(RemoteConfigRewardLevelHard().hc) : 0,
          .passMultiplier = passMultiplier};
}

// Multipliers don't multiply each other. Each adds what lies between the amount so far and its own multiple of the
// star's value, so a smaller one after a larger one still adds something.
int LevelReward::CoinsOfStar(int starNumber) const {
  const int value = starValues.at(static_cast<size_t>(starNumber - 1));
  int amount = value;
  for (const float multiplier : {passMultiplier, bonusMultiplier}) {
    const int multiple = Bounded(std::nearbyint(multiplier * static_cast<float>(value)));  // halves to even
    if (multiple > 0) amount += std::abs(multiple - amount);
  }
  return amount;
}

int LevelReward::Coins() const {
  int sum = 0;
  for (int star = 1; star <= stars; ++star) sum += CoinsOfStar(star);
  return sum;
}

int LevelReward::BaseCoins() const { return std::accumulate(starValues.begin(), starValues.begin() + stars, 0); }

}  // namespace Corvana::Casual
