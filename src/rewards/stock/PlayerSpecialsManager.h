// The specials that the player can take into a level: a rocket, a bomb and a cloud, each from stock, for free while an
// unlimited period runs, or once for a video.
#pragma once

#include <array>
#include <vector>

#include "board/ILevelPlayObserver.h"
#include "engine/base/DateTime.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

enum class SpecialType { Rocket, Bomb, Cloud };  // a cloud is the lightning
inline constexpr std::array kSpecialTypes = {SpecialType::Rocket, SpecialType::Bomb, SpecialType::Cloud};

struct PlayerSpecial {
  int Inventory = 0;
  DateTime InfiniteExpirationDateTime = {};  // by the trusted clock
  bool RvIsEquipped = false;                 // armed by a video, and not yet used
  SpecialType Type = SpecialType::Rocket;
  bool IsUnlocked = false;  // it has been shown unlocked, and the gift for that is settled

  bool IsInfinite() const;  // never without the trusted time
  void Add(int count);      // or take; it never falls below 0
  void AddExpirationTime(int minutes);
  static void Describe(Binder& b);
};

struct PlayerSpecials {
  PlayerSpecial Rocket{.Type = SpecialType::Rocket}, Bomb{.Type = SpecialType::Bomb}, Cloud{.Type = SpecialType::Cloud};
  int LevelsStartedSinceRv = 0;  // since one that a video armed was used

  PlayerSpecial& Of(SpecialType type);
  static void Describe(Binder& b);
};

class PlayerSpecialsManager : public StagioBase, private ILevelPlayObserver {
 public:
  void Load();
  bool IsReady() const { return stored.IsLoaded(); }

  // They stay where they are for the whole run, also when a sync brings others. Who changes them saves.
  struct PlayerSpecials& PlayerSpecials() {
    return *stored;
  }
  void Save() { stored.Save(); }

  // For the next level, from stock or from a video. They are gone once its play begins, as the life is.
  std::vector<SpecialType> toTake;

 private:
  void OnGameStarted() override;

  StoredRecord<struct PlayerSpecials> stored{"player", "playerSpecials"};
};

}  // namespace Corvana::Casual
