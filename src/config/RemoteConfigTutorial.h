// At which position of a level list each tutorial is given; 0 for never.
#pragma once

#include <string>

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

struct RemoteConfigTutorial {
  int mechanic = 1;  // tapping a group
  int rocket = 7;    // rockets, bombs and clouds (the lightnings) are made from these positions on
  int bomb = 9;
  int cloud = 26;
  int booster1 = 11;
  int booster2 = 16;
  int booster3 = 22;
  int wall = 2;
  int oyster = 231;
  int teddy = 5;
  int teddyBig = 10;
  int iceCube = 21;
  int bigFlower = 30;
  int speaker = 34;
  int safe = 41;
  int wallColored = 51;
  int bubble = 61;
  int oysterColored = 233;
  int ivy = 81;
  int fiveBalloons = 171;
  int bombPlusRocket = 6;
  int lightningPlusLightning = 8;
  int rocketPlusRocket = 0;
  int singleBalloon = 3;
  int lightBulb = 15;
  int bunny = 291;
  int chocolateBox = 311;
  int chocolateEater = 441;
  int batteryBunny = 447;
  int chameleon = 450;
  int gift = 456;
  int coloredLightBulb = 104;
  int thundercloud = 153;
  int targetGallery = 211;
  int applePie = 401;
  int breakableHeart = 421;
  int bigSafe = 450;

  RemoteConfigTutorial() = default;  // the built-in positions
  explicit RemoteConfigTutorial(const std::string& levelListName);
  static void Describe(Engine::Binder& b);

  // A position below 1 stands for the player's next level.
  bool CheckIfHasTutorial(int position, int playerLevel) const;
};

}  // namespace Corvana::Casual
