// What a level pays, what going on with it costs, and what the player begins with.
#pragma once

#include "config/PerSegment.h"
#include "config/Prices.h"

namespace Corvana::Casual {

// Coins for each star.
struct RemoteConfigStarsValue {
  int firstStarSC = 100;
  int secondStarSC = 200;
  int thirdStarSC = 300;

  RemoteConfigStarsValue();
  static void Describe(Engine::Binder& b);
};

// A hard level pays gems on top.
struct RemoteConfigRewardLevelHard {
  int hc = 25;

  RemoteConfigRewardLevelHard();
  static void Describe(Engine::Binder& b);
};

// A star that was missed can be had after the level: for gems, or at every so many offers for a video.
struct RemoteConfigStarUnlock {
  bool enabled = true;
  int intervalRV2 = 1;
  int costHC2 = 100;
  int intervalRV3 = 3;
  int costHC3 = 150;
  int countdownTimeSeconds = 10;

  RemoteConfigStarUnlock();
  int GetIntervalRV(int star) const { return star == 2 ? intervalRV2 : intervalRV3; }
  int GetCostHC(int star) const { return star == 2 ? costHC2 : costHC3; }
  static void Describe(Engine::Binder& b);
};

// A level's coins can be multiplied: for a video, or else for gems.
struct RemoteConfigDoubleSoftCurrency {
  bool isSwitchedOn = false;
  float doubleSCMultiplier = 2.5f;
  bool rvActiveDoubleSC = true;
  int cost = 75;
  bool ignoreInterstitials = true;

  RemoteConfigDoubleSoftCurrency();
  bool IsMultiplierValid() const { return doubleSCMultiplier > 0; }
  bool DoubleSCActive() const { return isSwitchedOn && IsMultiplierValid(); }
  static void Describe(Engine::Binder& b);
};

// More moves when there are none left: a few for a video, more for gems.
struct RemoteConfigLevelRevive {
  int version = 2;  // 1 is the older screen
  int smallMoves = 2;
  int bigMoves = 5;
  Prices bigCost = {100, 200, 300};  // by the number of revives taken in the level

  RemoteConfigLevelRevive();
  static void Describe(Engine::Binder& b);
};

struct StartingValues {
  std::string segmentID;
  int startingHC = 250;
  int startingSC = 250;

  static void Describe(Engine::Binder& b);
};

// What a new player owns.
struct RemoteConfigUserStartingValues : PerSegment<StartingValues> {
  RemoteConfigUserStartingValues();
};

}  // namespace Corvana::Casual
