// The specials that are armed before a level, and the boosters that are bought within it.
#pragma once

#include "config/Prices.h"
#include "config/RemoteConfig.h"
#include "rewards/stock/PlayerSpecialsManager.h"

namespace Corvana::Casual {

// In gems, for packs of 1, 3 and 18.
struct RemoteConfigSpecialsPrices {
  Prices rocket = {29, 59, 199};
  Prices bomb = {59, 119, 399};
  Prices cloud = {119, 249, 699};

  RemoteConfigSpecialsPrices();
  static void Describe(Engine::Binder& b);
};

// A special is offered for a video once so many levels were started since the last one.
struct RemoteConfigSpecialsRV {
  int eachLevelStarted = 10;

  RemoteConfigSpecialsRV();
  static void Describe(Engine::Binder& b);
};

struct RemoteConfigSpecialsUnlockLevel {
  int rocket = 13;
  int bomb = 24;
  int cloud = 36;

  RemoteConfigSpecialsUnlockLevel();
  int GetUnlockLevel(SpecialType type) const;  // 0 for an unknown type
  static void Describe(Engine::Binder& b);
};

struct RemoteConfigOfferBoosters {
  int version = 2;                        // 1 is the older screen
  std::vector<int> amounts = {1, 3, 18};  // the packs that are shown, of 1, 3, 9 and 18

  RemoteConfigOfferBoosters();
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
