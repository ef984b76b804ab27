#include "config/SizzlePassReward.h"

namespace Corvana::Casual {
using namespace Engine;

void SizzlePassReward::Describe(Binder& b) {
  b.Field("hc", &SizzlePassReward::hc);
  b.Field("sc", &SizzlePassReward::sc);
  b.Field("scMultiplier", &SizzlePassReward::scMultiplier);
  b.Field("energy", &SizzlePassReward::energy);
  b.Field("booster1", &SizzlePassReward::booster1);
  b.Field("booster2", &SizzlePassReward::booster2);
  b.Field("booster3", &SizzlePassReward::booster3);
  b.Field("rocket", &SizzlePassReward::rocket);
  b.Field("rocketMinutes", &SizzlePassReward::rocketMinutes);
  b.Field("bomb", &SizzlePassReward::bomb);
  b.Field("bombMinutes", &SizzlePassReward::bombMinutes);
  b.Field("cloud", &SizzlePassReward::cloud);
  b.Field("cloudMinutes", &SizzlePassReward::cloudMinutes);
  b.Field("animCgId", &SizzlePassReward::animCgId);
  b.Field("cgId", &SizzlePassReward::cgId);
  b.Field("cgPart", &SizzlePassReward::cgPart);
}

}  // namespace Corvana::Casual
