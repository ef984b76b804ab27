#pragma once

#include <array>
#include <numeric>

namespace Corvana::Casual {

// What a won level pays: soft currency for each star, and hard currency if it was a hard one. Never
// less than nothing, whatever remote configuration says.
struct LevelReward {
  int stars = 0;
  std::array<int, 3> softCurrencyOfStars{};  // 0 for a star that wasn't won
  int gems = 0;

  int SoftCurrency() const { return std::accumulate(softCurrencyOfStars.begin(), softCurrencyOfStars.end(), 0); }

  static LevelReward Of(int stars, bool isHardLevel);
};

}  // namespace Corvana::Casual
