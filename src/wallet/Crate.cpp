#include "wallet/Crate.h"

#include <algorithm>

#include "engine/assets/Library.h"
#include "foundation/FastRandom.h"
#include "wallet/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

namespace {

// The two kinds of record name their amounts alike.
template <class Reward>
Crate CrateOfRecord(const Reward& reward) {
  Crate crate{.hardCurrency = reward.hc,
              .softCurrency = reward.sc,
              .infiniteEnergyDuration = reward.energy / 60,
              .rockets = {reward.rocket, reward.rocketMinutes},
              .bombs = {reward.bomb, reward.bombMinutes},
              .clouds = {reward.cloud, reward.cloudMinutes}};
  int id = 0;
  for (const int amount : {reward.booster1, reward.booster2, reward.booster3}) {
    ++id;
    if (amount > 0) crate.AddBooster(id, amount);
  }
  return crate;
}

}  // namespace

Crate Crate::Of(const SizzlePassReward& reward, const std::string& eventId) {
  Crate crate = CrateOfRecord(reward);
  if (!eventId.empty()) crate.pictureSource = eventId;
  if (const auto part = reward.Puzzle()) crate.puzzleParts.push_back(*part);
  if (reward.animCgId > 0) crate.animatedPictures.push_back(reward.animCgId);
  return crate;
}

Crate Crate::Of(const SizzleTreasureReward& reward) { return CrateOfRecord(reward); }
Crate Crate::Of(PassRewardType type, int amount) { return Of(SizzlePassReward::OfOneKind(type, amount)); }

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

std::vector<std::pair<PassRewardType, int>> Crate::Amounts() const {
  using enum PassRewardType;
  std::vector<std::pair<PassRewardType, int>> amounts = {
      {Gems, hardCurrency}, {Coins, softCurrency}, {Energy, infiniteEnergyDuration}};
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
