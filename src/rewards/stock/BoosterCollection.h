// The charge boosters that the player owns, which duels are played for. Whoever changes a count saves.
#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/draw/Sprite.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct BoosterType {
  int id = 0;
  std::string name;  // also of its button's sprite
  int boosterLevel = 1;
  int cost = 0;  // in gems
  std::string assetBundle;
  int available = 0;

  SpriteRef ButtonImage() const;  // none until its bundle is there
};

class BoosterCollection : public StagioBase {
 public:
  BoosterCollection();
  void Init();                                        // reads the counts; a new player has six of the first type
  bool IsReady() const { return record.IsLoaded(); }  // before that, nothing can be bought

  const std::map<int, BoosterType>& BoosterTypes() const { return boosters; }
  const BoosterType* GetBoosterType(int boosterTypeId) const;  // none for an id that is not 1, 2 or 3
  const BoosterType& GetRandomBoosterType() const;             // by dice of its own

  void AddBooster(int boosterTypeId, int count) { boosters.at(boosterTypeId).available += count; }
  void RemoveBooster(int boosterTypeId, int count);  // never below 0
  void Save();

 private:
  struct Count {
    int id = 0, count = 0;
    static void Describe(Binder& b);
  };
  struct PlayerBoosters {
    std::vector<Count> boosters;
    static void Describe(Binder& b);
  };
  void OnLoaded(bool isNew);
  void FillRecord();

  std::map<int, BoosterType> boosters;
  StoredRecord<PlayerBoosters> record{"boosters", "playerBoosters"};
};

}  // namespace Corvana::Casual
