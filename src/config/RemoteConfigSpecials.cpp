/*
 * Reads the prices, video interval and unlock levels of the specials, and the booster offer, each
 * from its own key when its object is constructed. The built-in values are set before that read,
 * and Describe names the fields that a record can set.
 */
#include "config/RemoteConfigSpecials.h"

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigSpecialsPrices::RemoteConfigSpecialsPrices() { ReadRemoteConfig("specialsPrices", *this); }

void RemoteConfigSpecialsPrices::Describe(Binder& b) { FIELDS(RemoteConfigSpecialsPrices, rocket, bomb, cloud); }

RemoteConfigSpecialsRV::RemoteConfigSpecialsRV() { ReadRemoteConfig("specialsRV", *this); }

void RemoteConfigSpecialsRV::Describe(Binder& b) { FIELDS(RemoteConfigSpecialsRV, eachLevelStarted); }

RemoteConfigSpecialsUnlockLevel::RemoteConfigSpecialsUnlockLevel() { ReadRemoteConfig("specialsUnlockLevel", *this); }

void RemoteConfigSpecialsUnlockLevel::Describe(Binder& b) {
  FIELDS(RemoteConfigSpecialsUnlockLevel, rocket, bomb, cloud);
}

int RemoteConfigSpecialsUnlockLevel::GetUnlockLevel(SpecialType type) const {
  // There is no default case: a type that gets no case here ends at the 0 below.
  switch (type) {
    case SpecialType::Rocket:
      return rocket;
    case SpecialType::Bomb:
      return bomb;
    case SpecialType::Cloud:
      return cloud;
  }
  return 0;
}

RemoteConfigOfferBoosters::RemoteConfigOfferBoosters() { ReadRemoteConfig("offerBoosters", *this); }

void RemoteConfigOfferBoosters::Describe(Binder& b) { FIELDS(RemoteConfigOfferBoosters, version, amounts); }

}  // namespace Corvana::Casual
