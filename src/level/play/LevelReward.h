#pragma once

#include <array>
#include <numeric>

namespace Corvana::Casual {

// What a won level pays: soft currency for each star, and hard currency if it was a hard one.
struct LevelReward {
  int stars = 0;
  std::array<int, 3> coinsOfStars{};  // 0 for a star that wasn't won
  int gems = 0;

  int Coins() const { return std::accumulate(coinsOfStars.begin(), coinsOfStars.end(), 0); }

  static LevelReward Of(int stars, bool isHardLevel);
};

}  // namespace Corvana::Casual
