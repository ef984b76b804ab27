#include "wallet/Crate.h"

#include <algorithm>

#include "engine/assets/Library.h"
#include "foundation/FastRandom.h"
#include "wallet/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

Crate Crate::Of(const RewardAmounts& amounts) {
  Crate crate{.hardCurrency = amounts.hc,
              .softCurrency = amounts.sc,
              .infiniteEnergyDuration = amounts.energy / 60,
              .rockets = {amounts.rocket, amounts.rocketMinutes},
              .bombs = {amounts.bomb, amounts.bombMinutes},
              .clouds = {amounts.cloud, amounts.cloudMinutes}};
  int id = 0;
  for (const int amount : {amounts.booster1, amounts.booster2, amounts.booster3}) {
    ++id;
    if (amount > 0) crate.AddBooster(id, amount);
  }
  return crate;
}

Crate Crate::Of(const SizzlePassReward& reward, const std::string& source) {
  Crate crate = Of(static_cast<const RewardAmounts&>(reward));
  if (const auto part = reward.Puzzle()) crate.puzzleParts.push_back(*part);
  if (reward.animCgId > 0) crate.animatedPictures.push_back({reward.animCgId, source});
  return crate;
}

void Crate::Add(const Crate& other) {
  hardCurrency += other.hardCurrency;
  softCurrency += other.softCurrency;
  infiniteEnergyDuration += other.infiniteEnergyDuration;
  items.insert(items.end(), other.items.begin(), other.items.end());
  puzzleParts.insert(puzzleParts.end(), other.puzzleParts.begin(), other.puzzleParts.end());
  animatedPictures.insert(animatedPictures.end(), other.animatedPictures.begin(), other.animatedPictures.end());
  for (const SpecialType special : kSpecialTypes) {
    SpecialOf(special).count += other.SpecialOf(special).count;
    SpecialOf(special).minutes += other.SpecialOf(special).minutes;
  }
}

void Crate::AddRandomBooster(int amount) {
  std::vector<int> missing;
  for (int id = 1; id <= SimpleBoosterCollection::kTypes; ++id) {
    if (std::ranges::count(items, id, &CrateItem::booster) == 0) missing.push_back(id);
  }
  if (amount > 0 && !missing.empty()) AddBooster(missing[FastRandom().Next(static_cast<int>(missing.size()))], amount);
}

Crate::Special& Crate::SpecialOf(SpecialType special) {
  return special == SpecialType::Rocket ? rockets : special == SpecialType::Bomb ? bombs : clouds;
}

bool Crate::HasSpecials() const {
  return std::ranges::any_of(kSpecialTypes, [this](SpecialType special) {
    return SpecialOf(special).count > 0 || SpecialOf(special).minutes > 0;
  });
}

std::vector<RewardAmount> Crate::Amounts() const {
  using enum RewardType;
  std::vector<RewardAmount> amounts = {
      {Gems, hardCurrency}, {Coins, softCurrency}, {Energy, infiniteEnergyDuration * 60}};
  for (const auto& [id, amount] : items) {
    if (id >= 1 && id <= SimpleBoosterCollection::kTypes)
      amounts.emplace_back(std::array{Booster1, Booster2, Booster3}[id - 1], amount);
  }
  amounts.insert(amounts.end(), {{Rocket, rockets.count},
                                 {RocketMinutes, rockets.minutes},
                                 {Bomb, bombs.count},
                                 {BombMinutes, bombs.minutes},
                                 {Cloud, clouds.count},
                                 {CloudMinutes, clouds.minutes}});
  std::erase_if(amounts, [](const auto& one) { return one.second <= 0; });
  return amounts;
}

SpriteRef Crate::CrateTypeSprite() const {
  const char* sign = type == CrateType::QuestionMark ? "questionmark" : type == CrateType::Planet ? "planet" : "star";
  return Library::Find<Sprite>(std::string("crate-front-label-") + sign);
}

}  // namespace Corvana::Casual
