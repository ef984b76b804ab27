#include "config/RemoteConfigSpecials.h"

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigSpecialsPrices::RemoteConfigSpecialsPrices() { ReadRemoteConfig("specialsPrices", *this); }

void RemoteConfigSpecialsPrices::Describe(Binder& b) {
  b.Field("rocket", &RemoteConfigSpecialsPrices::rocket);
  b.Field("bomb", &RemoteConfigSpecialsPrices::bomb);
  b.Field("cloud", &RemoteConfigSpecialsPrices::cloud);
}

RemoteConfigSpecialsRV::RemoteConfigSpecialsRV() { ReadRemoteConfig("specialsRV", *this); }

void RemoteConfigSpecialsRV::Describe(Binder& b) {
  b.Field("eachLevelStarted", &RemoteConfigSpecialsRV::eachLevelStarted);
}

RemoteConfigSpecialsUnlockLevel::RemoteConfigSpecialsUnlockLevel() { ReadRemoteConfig("specialsUnlockLevel", *this); }

void RemoteConfigSpecialsUnlockLevel::Describe(Binder& b) {
  b.Field("rocket", &RemoteConfigSpecialsUnlockLevel::rocket);
  b.Field("bomb", &RemoteConfigSpecialsUnlockLevel::bomb);
  b.Field("cloud", &RemoteConfigSpecialsUnlockLevel::cloud);
}

int RemoteConfigSpecialsUnlockLevel::GetUnlockLevel(SpecialType type) const {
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

void RemoteConfigOfferBoosters::Describe(Binder& b) {
  b.Field("version", &RemoteConfigOfferBoosters::version);
  b.Field("amounts", &RemoteConfigOfferBoosters::amounts);
}

}  // namespace Corvana::Casual
