#include "rewards/stock/BoosterCollection.h"

#include "engine/assets/Library.h"
#include "engine/base/Log.h"
#include "foundation/FastRandom.h"

namespace Corvana::Casual {

SpriteRef BoosterType::ButtonImage() const { return Library::Find<Sprite>(name); }

void BoosterCollection::Count::Describe(Binder& b) {
  FIELDS(Count, id);
  b.Field("c", &Count::count);
}

void BoosterCollection::PlayerBoosters::Describe(Binder& b) { FIELDS(PlayerBoosters, boosters); }

BoosterCollection::BoosterCollection() {
  boosters[1] = {.id = 1, .name = "booster-art-raygun", .cost = 110, .assetBundle = "ingame"};
  boosters[2] = {.id = 2, .name = "booster-art-row-blast", .cost = 125, .assetBundle = "boosters/boosterrowblaster"};
  boosters[3] = {.id = 3, .name = "booster-art-meteors", .cost = 150, .assetBundle = "boosters/boostermeteors"};
}

void BoosterCollection::Init() {
  record.Load([this](bool isNew) { OnLoaded(isNew); });
}

void BoosterCollection::OnLoaded(bool isNew) {
  constexpr int kFirstGift = 6;
  for (const Count& stored : record->boosters) {
    if (boosters.contains(stored.id)) boosters[stored.id].available = stored.count;
  }
  if (!isNew) return;
  boosters[1].available = kFirstGift;
  FillRecord();
  record.Create();  // what the account owns already still replaces it
}

void BoosterCollection::Save() {
  FillRecord();
  record.Save();
}

void BoosterCollection::FillRecord() {
  record->boosters.clear();
  for (const auto& [id, type] : boosters) record->boosters.push_back({id, type.available});
}

const BoosterType* BoosterCollection::GetBoosterType(int boosterTypeId) const {
  return boosters.contains(boosterTypeId) ? &boosters.at(boosterTypeId) : nullptr;
}

const BoosterType& BoosterCollection::GetRandomBoosterType() const {
  return boosters.at(FastRandom().Next(1, static_cast<int32_t>(boosters.size()) + 1));
}

void BoosterCollection::RemoveBooster(int boosterTypeId, int count) {
  int& available = boosters.at(boosterTypeId).available;
  available -= count;
  if (available >= 0) return;
  Log::Error("RemoveBooster boosterType: " + std::to_string(boosterTypeId) + " < 0:" + std::to_string(available));
  available = 0;
}

}  // namespace Corvana::Casual
