// The three boosters that the player keeps in stock and aims at the board: their catalogue, and how many are owned.
// What they cost and are called: buy/ScreenBuyBoostersBehaviour.cpp. What they do: simple/SimpleBoosterFactory.cpp.
#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

#include "engine/base/Observers.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct SimpleBoosterType {
  int id = 0;
  std::string name;  // also that of its sprite
  int available = 0;
  bool isUnlocked = false;  // the player has received it at least once
};

class ISimpleBoosterObserver : public Engine::Observer {
 public:
  virtual void OnBoosterTypeChanged(const SimpleBoosterType& simpleBoosterType) = 0;
};

class SimpleBoosterCollection : public StagioBase {
 public:
  static constexpr int kTypes = 3;  // their ids are 1, 2 and 3

  SimpleBoosterCollection();
  void Load();
  bool IsReady() const { return stored.IsLoaded(); }

  // The entries stay where they are for the whole run, also when a sync brings another stock.
  const std::map<int, SimpleBoosterType>& BoosterTypes() const { return boosters; }
  const SimpleBoosterType* GetBoosterType(int boosterTypeId) const;  // none for an unknown id
  const SimpleBoosterType& GetRandomBoosterType() const;             // not by the level's dice

  // Neither saves. What the player is given goes through the wallet.
  void AddBooster(int boosterTypeId, int count);  // and unlocks it
  void RemoveBooster(int boosterTypeId, int count);
  void Save();

  void Attach(ISimpleBoosterObserver& observer) { observers.Attach(observer); }
  void Detach(const ISimpleBoosterObserver& observer) { observers.Detach(observer); }

 private:
  struct StoredBooster {
    int id = 0;
    std::optional<int> count;
    std::optional<bool> isUnlocked;
    static void Describe(Binder& b);
  };
  struct Stock {
    std::vector<StoredBooster> simpleBoosters;
    static void Describe(Binder& b);
  };

  void OnLoaded(bool isNew);
  void FillRecord();
  void RaiseOnBoosterTypeChanged(const SimpleBoosterType& type) const;

  std::map<int, SimpleBoosterType> boosters;
  StoredRecord<Stock> stored{"boosters", "simplePlayerBoosters"};
  Observers<ISimpleBoosterObserver> observers;
};

}  // namespace Corvana::Casual
