// Advertising, for each segment.
#pragma once

#include "config/PerSegment.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

// How many rewarded videos a day, in all and of each kind.
struct AdsRew {
  std::string segmentID;
  int overallCap = 1;
  int levelReviveSmallCap = 3;
  int energySmallCap = 3;
  int softCurrencySmallCap = 5;
  int rvCapDoubleSC = 5;
  int girlsRvCap = 5;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigAdsRew : PerSegment<AdsRew> {
  RemoteConfigAdsRew();
};

struct InterstitialConfig {
  std::string segmentID;
  bool isSwitchedOn = false;
  int levelInterval = 5;
  int levelStart = 20;
  std::string disableOnlyForVersion;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigInterstitial : PerSegment<InterstitialConfig> {
  RemoteConfigInterstitial();
  bool Enabled() const;  // switched on, and not off for this version of the app
};

// The offer that ends the interstitials, and what comes with it.
struct NoAds {
  std::string segmentID;
  std::string art = "remove-ads-image-1";
  std::string iap{AppSettings::kProductIdPackNoAds1};
  int repeat = 2;
  int hc = 1000;
  int boosterType = 1;
  int boosterAmount = 3;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigNoAds : PerSegment<NoAds> {
  RemoteConfigNoAds();
};

// Gems for a video.
struct FreeHC {
  std::string segmentID;
  int freeEach = 86400;  // seconds
  int freeAmount = 50;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigFreeHC : PerSegment<FreeHC> {
  RemoteConfigFreeHC();
};

}  // namespace Corvana::Casual
