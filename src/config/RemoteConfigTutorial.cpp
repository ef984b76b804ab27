#include "config/RemoteConfigTutorial.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigTutorial::RemoteConfigTutorial(const std::string& levelListName) {
  std::string key = "tutorials" + levelListName;
  std::erase(key, '-');
  ReadRemoteConfig(key, *this);
}

void RemoteConfigTutorial::Describe(Binder& b) {
  using T = RemoteConfigTutorial;
  b.Field("mechanic", &T::mechanic);
  b.Field("rocket", &T::rocket);
  b.Field("bomb", &T::bomb);
  b.Field("cloud", &T::cloud);
  b.Field("booster1", &T::booster1);
  b.Field("booster2", &T::booster2);
  b.Field("booster3", &T::booster3);
  b.Field("wall", &T::wall);
  b.Field("oyster", &T::oyster);
  b.Field("teddy", &T::teddy);
  b.Field("teddyBig", &T::teddyBig);
  b.Field("iceCube", &T::iceCube);
  b.Field("bigFlower", &T::bigFlower);
  b.Field("speaker", &T::speaker);
  b.Field("safe", &T::safe);
  b.Field("wallColored", &T::wallColored);
  b.Field("bubble", &T::bubble);
  b.Field("oysterColored", &T::oysterColored);
  b.Field("ivy", &T::ivy);
  b.Field("fiveBalloons", &T::fiveBalloons);
  b.Field("bombPlusRocket", &T::bombPlusRocket);
  b.Field("lightningPlusLightning", &T::lightningPlusLightning);
  b.Field("rocketPlusRocket", &T::rocketPlusRocket);
  b.Field("singleBalloon", &T::singleBalloon);
  b.Field("lightBulb", &T::lightBulb);
  b.Field("bunny", &T::bunny);
  b.Field("chocolateBox", &T::chocolateBox);
  b.Field("chocolateEater", &T::chocolateEater);
  b.Field("batteryBunny", &T::batteryBunny);
  b.Field("chameleon", &T::chameleon);
  b.Field("gift", &T::gift);
  b.Field("coloredLightBulb", &T::coloredLightBulb);
  b.Field("thundercloud", &T::thundercloud);
  b.Field("targetGallery", &T::targetGallery);
  b.Field("applePie", &T::applePie);
  b.Field("breakableHeart", &T::breakableHeart);
  b.Field("bigSafe", &T::bigSafe);
}

bool RemoteConfigTutorial::CheckIfHasTutorial(int position, int playerLevel) const {
  const int level = position < 1 ? playerLevel + 1 : position;
  const auto& fields = Binder::Of<RemoteConfigTutorial>().fields;  // each is a position
  return std::any_of(fields.begin(), fields.end(),
                     [&](const FieldInfo& field) { return level > 0 && field.write(this).Whole() == level; });
}

}  // namespace Corvana::Casual
