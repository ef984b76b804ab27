#include "config/RemoteConfigAds.h"

#include "engine/base/AppVersion.h"

namespace Corvana::Casual {
using namespace Engine;

void AdsRew::Describe(Binder& b) {
  b.Field("SegmentId", &AdsRew::segmentID);
  b.Field("OverallCap", &AdsRew::overallCap);
  b.Field("LevelReviveSmallCap", &AdsRew::levelReviveSmallCap);
  b.Field("EnergySmallCap", &AdsRew::energySmallCap);
  b.Field("SoftCurrencySmallCap", &AdsRew::softCurrencySmallCap);
  b.Field("rvCapDoubleSC", &AdsRew::rvCapDoubleSC);
  b.Field("GirlsRvCap", &AdsRew::girlsRvCap);
}

RemoteConfigAdsRew::RemoteConfigAdsRew() : PerSegment("adsRewSegmentized") {}

void InterstitialConfig::Describe(Binder& b) {
  b.Field("segmentId", &InterstitialConfig::segmentID);
  b.Field("enabled", &InterstitialConfig::isSwitchedOn);
  b.Field("levelInterval", &InterstitialConfig::levelInterval);
  b.Field("levelStart", &InterstitialConfig::levelStart);
  b.Field("disableOnlyForVersion", &InterstitialConfig::disableOnlyForVersion);
}

RemoteConfigInterstitial::RemoteConfigInterstitial() : PerSegment("interstitialSegmentized") {}

bool RemoteConfigInterstitial::Enabled() const {
  return Current().isSwitchedOn && Current().disableOnlyForVersion != AppVersion();
}

void NoAds::Describe(Binder& b) {
  b.Field("segmentId", &NoAds::segmentID);
  b.Field("art", &NoAds::art);
  b.Field("iap", &NoAds::iap);
  b.Field("repeat", &NoAds::repeat);
  b.Field("hc", &NoAds::hc);
  b.Field("boosterType", &NoAds::boosterType);
  b.Field("boosterAmount", &NoAds::boosterAmount);
}

RemoteConfigNoAds::RemoteConfigNoAds() : PerSegment("offerNoAdsSegmentized") {}

void FreeHC::Describe(Binder& b) {
  b.Field("segmentId", &FreeHC::segmentID);
  b.Field("freeEach", &FreeHC::freeEach);
  b.Field("freeAmount", &FreeHC::freeAmount);
}

RemoteConfigFreeHC::RemoteConfigFreeHC() : PerSegment("freeHCSegmentized") {}

}  // namespace Corvana::Casual
