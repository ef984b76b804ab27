#include "rewards/stock/SimpleBoosterCollection.h"

#include <algorithm>
#include <limits>

#include "engine/base/Log.h"
#include "foundation/FastRandom.h"

namespace Corvana::Casual {

void SimpleBoosterCollection::StoredBooster::Describe(Binder& b) {
  FIELDS(StoredBooster, id);
  b.Field("c", &StoredBooster::count);
  b.Field("u", &StoredBooster::isUnlocked);
}

void SimpleBoosterCollection::Stock::Describe(Binder& b) { FIELDS(Stock, simpleBoosters); }

SimpleBoosterCollection::SimpleBoosterCollection()
    : boosters{{1, {.id = 1, .name = "boostSingle"}},
               {2, {.id = 2, .name = "boostArea"}},
               {3, {.id = 3, .name = "boostLine"}}} {}

void SimpleBoosterCollection::Load() {
  stored.Load([this](bool isNew) { OnLoaded(isNew); });
  stored.ReadIfNotLoaded();  // a read that failed gets a second try
}

void SimpleBoosterCollection::OnLoaded(bool isNew) {
  if (isNew) {
    boosters.at(1).available = 0;
    FillRecord();
    return stored.Create();
  }
  for (const StoredBooster& element : stored->simpleBoosters) {
    const auto found = boosters.find(element.id);
    if (found == boosters.end() || !element.count) continue;
    SimpleBoosterType& type = found->second;
    type.available = std::max(*element.count, 0);
    type.isUnlocked = element.isUnlocked.value_or(type.isUnlocked);
    RaiseOnBoosterTypeChanged(type);
  }
}

const SimpleBoosterType* SimpleBoosterCollection::GetBoosterType(int boosterTypeId) const {
  const auto found = boosters.find(boosterTypeId);
  return found == boosters.end() ? nullptr : &found->second;
}

const SimpleBoosterType& SimpleBoosterCollection::GetRandomBoosterType() const {
  return boosters.at(FastRandom().Next(1, kTypes + 1));
}

void SimpleBoosterCollection::AddBooster(int boosterTypeId, int count) {
  SimpleBoosterType& type = boosters.at(boosterTypeId);
  type.available =
      static_cast<int>(std::clamp<int64_t>(int64_t{type.available} + count, 0, std::numeric_limits<int>::max()));
  type.isUnlocked = true;
  RaiseOnBoosterTypeChanged(type);
}

void SimpleBoosterCollection::RemoveBooster(int boosterTypeId, int count) {
  SimpleBoosterType& type = boosters.at(boosterTypeId);
  type.available -= count;
  if (type.available < 0) {
    Log::Error("RemoveBooster simple boosterType: " + std::to_string(boosterTypeId) +
               " < 0:" + std::to_string(type.available));
    type.available = 0;
  }
  RaiseOnBoosterTypeChanged(type);
}

void SimpleBoosterCollection::Save() {
  FillRecord();
  stored.Save();
}

void SimpleBoosterCollection::FillRecord() {
  stored->simpleBoosters.clear();
  for (const auto& [id, type] : boosters) stored->simpleBoosters.push_back({id, type.available, type.isUnlocked});
}

void SimpleBoosterCollection::RaiseOnBoosterTypeChanged(const SimpleBoosterType& type) const {
  observers.Raise(&ISimpleBoosterObserver::OnBoosterTypeChanged, type);
}

}  // namespace Corvana::Casual
