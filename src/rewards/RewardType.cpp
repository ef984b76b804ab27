#include "rewards/RewardType.h"

#include <algorithm>

#include "foundation/Game.h"
#include "rewards/stock/PlayerSpecialsManager.h"
#include "rewards/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

namespace {

Stock Booster(int id) {
  return {[] { return Game::Instance().SimpleBoosterCollection()->IsReady(); },
          [id](int count) {
            SimpleBoosterCollection& boosters = *Game::Instance().SimpleBoosterCollection();
            boosters.AddBooster(id, count);
            boosters.Save();
          }};
}

Stock Special(SpecialType type, void (PlayerSpecial::*add)(int) = &PlayerSpecial::Add) {
  return {[] { return Game::Instance().PlayerSpecialsManager()->IsReady(); },
          [type, add](int more) {
            PlayerSpecialsManager& specials = *Game::Instance().PlayerSpecialsManager();
            (specials.PlayerSpecials().Of(type).*add)(more);
            specials.Save();
          }};
}

Stock MinutesOf(SpecialType type) { return Special(type, &PlayerSpecial::AddExpirationTime); }

}  // namespace

std::span<const CountedReward> CountedReward::All() {
  using enum RewardType;
  using enum Unit;
  static const CountedReward kAll[] = {
      {Gems, &RewardAmounts::hc, Pieces, "hc", "hc", {}, true},
      {Coins, &RewardAmounts::sc, Pieces, "sc", "sc", {}, true},
      {Energy, &RewardAmounts::energy, Seconds, "energy", "energy", {}, true},
      {Booster1, &RewardAmounts::booster1, Pieces, "booster1", "booster1", Booster(1)},
      {Booster2, &RewardAmounts::booster2, Pieces, "booster2", "booster2", Booster(2)},
      {Booster3, &RewardAmounts::booster3, Pieces, "booster3", "booster3", Booster(3)},
      {Rocket, &RewardAmounts::rocket, Pieces, "rocket", "rocket", Special(SpecialType::Rocket)},
      {RocketMinutes, &RewardAmounts::rocketMinutes, Minutes, "rocketMinutes", "rocket",
       MinutesOf(SpecialType::Rocket)},
      {Bomb, &RewardAmounts::bomb, Pieces, "bomb", "bomb", Special(SpecialType::Bomb)},
      {BombMinutes, &RewardAmounts::bombMinutes, Minutes, "bombMinutes", "bomb", MinutesOf(SpecialType::Bomb)},
      {Cloud, &RewardAmounts::cloud, Pieces, "cloud", "lightning", Special(SpecialType::Cloud)},
      {CloudMinutes, &RewardAmounts::cloudMinutes, Minutes, "cloudMinutes", "lightning", MinutesOf(SpecialType::Cloud)},
      {Hearts, &RewardAmounts::hearts, Pieces, "hearts", "hearts"},  // the pass keeps them
  };
  return kAll;
}

const CountedReward* CountedReward::Find(RewardType kind) {
  const auto found = std::ranges::find(All(), kind, &CountedReward::kind);
  return found == All().end() ? nullptr : &*found;
}

RewardAmounts RewardAmounts::Of(const std::vector<RewardAmount>& amounts) {
  RewardAmounts made;
  for (const auto& [kind, amount] : amounts) {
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
  for (const CountedReward& counted : CountedReward::All()) {
    if (this->*counted.amount > 0) defined.emplace_back(counted.kind, this->*counted.amount);
  }
  return defined;
}

bool IsTime(RewardType kind) {
  const CountedReward* counted = CountedReward::Find(kind);
  return counted && counted->unit != CountedReward::Unit::Pieces;
}

int InMinutes(RewardAmount reward) { return reward.first == RewardType::Energy ? reward.second / 60 : reward.second; }

}  // namespace Corvana::Casual
