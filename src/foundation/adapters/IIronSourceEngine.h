#pragma once

#include <functional>
#include <string_view>

namespace Corvana::Casual {

enum class AdEvent {
  RewardedVideoAdOpened,
  RewardedVideoAdClosed,
  RewardedVideoAdRewarded,
  RewardedVideoAdShowFailed,
  InterstitialAdOpened,
  InterstitialAdShowFailed,
  InterstitialAdClosed
};

// Finds an advertiser for each advertisement. The game reaches it through the AdManager. Each showing ends in exactly
// one "closed" or "show failed", and a reward comes before that.
class IIronSourceEngine {
 public:
  virtual ~IIronSourceEngine() = default;
  virtual void Init() = 0;  // once, after the player's consent; until then there is nothing to show
  virtual void SetUserId(std::string_view userId) = 0;
  virtual void OnAppPause(bool isPaused) = 0;

  virtual bool RewardedVideoIsAvailable() const = 0;
  virtual void ShowRewardedVideo() = 0;
  virtual void LoadInterstitial() = 0;
  virtual bool InterstitialIsReady() const = 0;
  virtual void ShowInterstitial(std::string_view placementName) = 0;

  // Replaces the callback. Events wait for the next Update; one that comes while it has no callback is dropped.
  virtual void SetEvent(AdEvent event, std::function<void()> callback) = 0;
  virtual void Update() = 0;
};

}  // namespace Corvana::Casual
