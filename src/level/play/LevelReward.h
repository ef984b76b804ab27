#pragma once

#include <array>

namespace Corvana::Casual {

// What a won level pays: coins for each star, and gems if it was a hard one. Never
// less than nothing, whatever remote configuration says.
struct LevelReward {
  static constexpr int kStars = 3;

  int stars = 0;
  std::array<int, kStars> starValues{};  // won or not
  int gems = 0;
  float passMultiplier = 0;   // the season pass's; 0 is none
  float bonusMultiplier = 0;  // bought after the level; 0 is none

  static LevelReward Of(int stars, bool isHardLevel, float passMultiplier = 0);

  int CoinsOfStar(int starNumber) const;  // 1 to 3, with the multipliers
  int Coins() const;                      // of the stars won, with the multipliers
  int BaseCoins() const;                  // and without
};

}  // namespace Corvana::Casual
