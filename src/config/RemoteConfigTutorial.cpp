/*
 * Reads the tutorial positions of one level list and tells whether one of them is at a given
 * level.
 */
#include "config/RemoteConfigTutorial.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigTutorial::RemoteConfigTutorial(const std::string& levelListName) {
  std::string key = "tutorials" + levelListName;
  // A list named "a-1" has its record under "tutorialsa1".
  std::erase(key, '-');
  ReadRemoteConfig(key, *this);
}

void RemoteConfigTutorial::Describe(Binder& b) {
  // The check below goes through these fields, so a tutorial that isn't listed here is never
  // found, and each one listed must be a position.
  FIELDS(RemoteConfigTutorial, mechanic, rocket, bomb, cloud, booster1, booster2, booster3, wall, oyster, teddy,
         teddyBig, iceCube, bigFlower, speaker, safe, wallColored, bubble, oysterColored, ivy, fiveBalloons,
         bombPlusRocket, lightningPlusLightning, rocketPlusRocket, singleBalloon, lightBulb, bunny, chocolateBox,
         chocolateEater, batteryBunny, chameleon, gift, coloredLightBulb, thundercloud, targetGallery, applePie,
         breakableHeart, bigSafe);
}

bool RemoteConfigTutorial::CheckIfHasTutorial(int position, int playerLevel) const {
  const int level = position < 1 ? playerLevel + 1 : position;
  const auto& fields = Binder::Of<RemoteConfigTutorial>().fields;  // each is a position
  // At player level 4, position 0 means level 5. The test for above 0 keeps tutorials that are set
  // to 0 from matching.
  return std::any_of(fields.begin(), fields.end(),
                     [&](const FieldInfo& field) { return level > 0 && field.write(this).Whole() == level; });
}

}  // namespace Corvana::Casual
