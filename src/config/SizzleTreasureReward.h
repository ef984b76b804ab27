// What a custom offer or a step of the treasure chain holds.
#pragma once

#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct SizzleTreasureReward {
  int hc = 0;
  int sc = 0;
  int hearts = 0;
  int energy = 0;  // seconds
  int booster1 = 0;
  int booster2 = 0;
  int booster3 = 0;
  int rocket = 0;
  int rocketMinutes = 0;
  int bomb = 0;
  int bombMinutes = 0;
  int cloud = 0;
  int cloudMinutes = 0;

  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
