/*
 * Ties the advertising settings to the remote values they are read from. The constructors hand a
 * key to PerSegment, and the Describe functions pair the remote names with the members that
 * receive them. Callers then read through Current(), as Enabled() does.
 */
#include "config/RemoteConfigAds.h"

#include "engine/base/AppVersion.h"

namespace Corvana::Casual {

void AdsRew::Describe(Binder& b) {
  b.Field("SegmentId", &AdsRew::segmentID);
  b.Field("OverallCap", &AdsRew::overallCap);
  b.Field("LevelReviveSmallCap", &AdsRew::levelReviveSmallCap);
  b.Field("EnergySmallCap", &AdsRew::energySmallCap);
  b.Field("SoftCurrencySmallCap", &AdsRew::softCurrencySmallCap);
  FIELDS(AdsRew, rvCapDoubleSC);
  b.Field("GirlsRvCap", &AdsRew::girlsRvCap);
}

RemoteConfigAdsRew::RemoteConfigAdsRew() : PerSegment("adsRewSegmentized") {}

void InterstitialConfig::Describe(Binder& b) {
  b.Field("segmentId", &InterstitialConfig::segmentID);
  b.Field("enabled", &InterstitialConfig::isSwitchedOn);
  FIELDS(InterstitialConfig, levelInterval, levelStart, disableOnlyForVersion);
}

RemoteConfigInterstitial::RemoteConfigInterstitial() : PerSegment("interstitialSegmentized") {}

bool RemoteConfigInterstitial::Enabled() const {
  // The version is compared whole, so just one release is switched off: with disableOnlyForVersion
  // "1.4.0" the ads stop in 1.4.0, while 1.4.1 still follows isSwitchedOn.
  return Current().isSwitchedOn && Current().disableOnlyForVersion != AppVersion();
}

void NoAds::Describe(Binder& b) {
  b.Field("segmentId", &NoAds::segmentID);
  FIELDS(NoAds, art, iap, repeat, hc, boosterType, boosterAmount);
}

RemoteConfigNoAds::RemoteConfigNoAds() : PerSegment("offerNoAdsSegmentized") {}

void FreeHC::Describe(Binder& b) {
  b.Field("segmentId", &FreeHC::segmentID);
  FIELDS(FreeHC, freeEach, freeAmount);
}

RemoteConfigFreeHC::RemoteConfigFreeHC() : PerSegment("freeHCSegmentized") {}

}  // namespace Corvana::Casual
