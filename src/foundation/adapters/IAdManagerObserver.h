#pragma once

#include "engine/base/Observers.h"

namespace Corvana::Casual {

// Hears of every advertisement, whoever asked for it: for counting. Who waits for a reward calls AdManager::WatchVideo.
class IAdManagerObserver : public Engine::Observer {
 public:
  virtual void OnRewardedVideoAdOpened() {}
  virtual void OnRewardedVideoAdClosed() {}
  virtual void OnRewardedVideoRewarded() {}  // before it closes
  virtual void OnRewardedVideoFailed() {}
  virtual void OnInterstitialAdOpened() {}
  virtual void OnInterstitialAdShowFailed() {}
  virtual void OnInterstitialAdClosed() {}
};

}  // namespace Corvana::Casual
