/*
 * Ties each countable kind of reward to its field in RewardAmounts, its unit and its names through
 * one table. The conversions between a list of rewards and a set of amounts both go through that
 * table, so a kind without a row is dropped on the way in and has an amount of 0 when asked for.
 */
#include "config/RewardType.h"

#include <algorithm>

namespace Corvana::Casual {

namespace {

using enum RewardType;
using enum CountedReward::Unit;

// In the order in which they are shown.
constexpr CountedReward kCountedRewards[] = {
    {Gems, &RewardAmounts::hc, Pieces, "hc", "hc", true},
    {Coins, &RewardAmounts::sc, Pieces, "sc", "sc", true},
    {Energy, &RewardAmounts::energy, Seconds, "energy", "energy", true},
    {Booster1, &RewardAmounts::booster1, Pieces, "booster1", "booster1"},
    {Booster2, &RewardAmounts::booster2, Pieces, "booster2", "booster2"},
    {Booster3, &RewardAmounts::booster3, Pieces, "booster3", "booster3"},
    {Rocket, &RewardAmounts::rocket, Pieces, "rocket", "rocket"},
    {RocketMinutes, &RewardAmounts::rocketMinutes, Minutes, "rocketMinutes", "rocket"},
    {Bomb, &RewardAmounts::bomb, Pieces, "bomb", "bomb"},
    {BombMinutes, &RewardAmounts::bombMinutes, Minutes, "bombMinutes", "bomb"},
    {Cloud, &RewardAmounts::cloud, Pieces, "cloud", "lightning"},
    {CloudMinutes, &RewardAmounts::cloudMinutes, Minutes, "cloudMinutes", "lightning"},
    {Hearts, &RewardAmounts::hearts, Pieces, "hearts", "hearts"},
};

}  // namespace

const CountedReward* CountedReward::Find(RewardType kind) {
  const auto found = std::ranges::find(kCountedRewards, kind, &CountedReward::kind);
  // The row belongs to a constant table, so the pointer stays good and nobody has to free it.
  return found == std::end(kCountedRewards) ? nullptr : found;
}

RewardAmounts RewardAmounts::Of(const std::vector<RewardAmount>& amounts) {
  RewardAmounts made;
  for (const auto& [kind, amount] : amounts) {
    // Amounts of one kind aren't added up: Coins 100 followed by Coins 50 leaves 50.
    if (const CountedReward* counted = CountedReward::Find(kind)) made.*counted->amount = amount;
  }
  return made;
}

int RewardAmounts::AmountOf(RewardType kind) const {
  const CountedReward* counted = CountedReward::Find(kind);
  return counted ? this->*counted->amount : 0;
}

std::vector<RewardAmount> RewardAmounts::GetDefinedRewards() const {
  std::vector<RewardAmount> defined;
  for (const CountedReward& counted : kCountedRewards) {
    // Zero and negative amounts are left out. The result has the table's order, whatever the order
    // of the list that the amounts were made from.
    if (this->*counted.amount > 0) defined.emplace_back(counted.kind, this->*counted.amount);
  }
  return defined;
}

bool IsTime(RewardType kind) {
  const CountedReward* counted = CountedReward::Find(kind);
  // Seconds and minutes both count as time, so Energy does too. A kind without a row doesn't.
  return counted && counted->unit != Pieces;
}

// Energy is the one kind kept in seconds: 90 of them give 1 minute, as the rest is cut off. Other
// amounts come back as they are, even those that are no time.
int InMinutes(RewardAmount reward) { return reward.first == Energy ? reward.second / 60 : reward.second; }

}  // namespace Corvana::Casual
