#include "wallet/Crate.h"

#include <algorithm>

#include "engine/assets/Library.h"
#include "foundation/FastRandom.h"
#include "rewards/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

namespace {

// By their ids, from 1.
constexpr std::array kBoosters = {RewardType::Booster1, RewardType::Booster2, RewardType::Booster3};

}  // namespace

Crate Crate::Of(const RewardAmounts& amounts) {
  Crate crate{.hardCurrency = amounts.hc, .softCurrency = amounts.sc, .infiniteEnergyDuration = amounts.energy / 60};
  for (const auto& [kind, amount] : amounts.GetDefinedRewards()) {
    const auto booster = std::ranges::find(kBoosters, kind);
    if (booster != kBoosters.end()) {
      crate.AddBooster(static_cast<int>(booster - kBoosters.begin()) + 1, amount);
    } else if (CountedReward::Find(kind)->stock) {
      crate.others[kind] = amount;
    }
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
  for (const auto& [kind, amount] : other.others) others[kind] += amount;
}

void Crate::AddRandomBooster(int amount) {
  std::vector<int> missing;
  for (int id = 1; id <= SimpleBoosterCollection::kTypes; ++id) {
    if (std::ranges::count(items, id, &CrateItem::booster) == 0) missing.push_back(id);
  }
  if (amount > 0 && !missing.empty()) AddBooster(missing[FastRandom().Next(static_cast<int>(missing.size()))], amount);
}

std::vector<RewardAmount> Crate::Amounts() const {
  std::vector<RewardAmount> amounts = {{RewardType::Gems, hardCurrency},
                                       {RewardType::Coins, softCurrency},
                                       {RewardType::Energy, infiniteEnergyDuration * 60}};
  for (const auto& [id, amount] : items) {
    if (id >= 1 && id <= std::ssize(kBoosters)) amounts.emplace_back(kBoosters[id - 1], amount);
  }
  amounts.insert(amounts.end(), others.begin(), others.end());
  std::erase_if(amounts, [](const auto& one) { return one.second <= 0; });
  return amounts;
}

SpriteRef Crate::CrateTypeSprite() const {
  const char* sign = type == CrateType::QuestionMark ? "questionmark" : type == CrateType::Planet ? "planet" : "star";
  return Library::Find<Sprite>(std::string("crate-front-label-") + sign);
}

}  // namespace Corvana::Casual
