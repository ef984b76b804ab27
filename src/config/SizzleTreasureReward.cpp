#include "config/SizzleTreasureReward.h"

namespace Corvana::Casual {
using namespace Engine;

void SizzleTreasureReward::Describe(Binder& b) {
  b.Field("hc", &SizzleTreasureReward::hc);
  b.Field("sc", &SizzleTreasureReward::sc);
  b.Field("hearts", &SizzleTreasureReward::hearts);
  b.Field("energy", &SizzleTreasureReward::energy);
  b.Field("booster1", &SizzleTreasureReward::booster1);
  b.Field("booster2", &SizzleTreasureReward::booster2);
  b.Field("booster3", &SizzleTreasureReward::booster3);
  b.Field("rocket", &SizzleTreasureReward::rocket);
  b.Field("rocketMinutes", &SizzleTreasureReward::rocketMinutes);
  b.Field("bomb", &SizzleTreasureReward::bomb);
  b.Field("bombMinutes", &SizzleTreasureReward::bombMinutes);
  b.Field("cloud", &SizzleTreasureReward::cloud);
  b.Field("cloudMinutes", &SizzleTreasureReward::cloudMinutes);
}

}  // namespace Corvana::Casual
