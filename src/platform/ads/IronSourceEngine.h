// The adapter to the ad mediation: it keeps what is ready, reports the revenue of each clip, and hands the service's
// events on once a frame.
#pragma once

#include <map>
#include <span>
#include <vector>

#include "foundation/adapters/IIronSourceEngine.h"
#include "platform/ads/StandInAdMediation.h"

namespace Corvana::Casual {

class IronSourceEngine : public IIronSourceEngine, private IAdMediationListener {
 public:
  void Init() override;
  void SetUserId(std::string_view userId) override { service.SetUserId(userId); }
  const std::string& UserId() const { return service.UserId(); }
  void OnAppPause(bool isPaused) override { service.SetPaused(isPaused); }
  void ValidateIntegration() const { service.ValidateIntegration(); }
  void SetAdaptersDebug(bool enabled) { service.logsShowings = enabled; }

  bool RewardedVideoIsAvailable() const override { return rewardedVideoIsAvailable; }
  void ShowRewardedVideo() override { service.Show(AdUnit::RewardedVideo); }
  void LoadInterstitial() override { service.Load(AdUnit::Interstitial); }
  bool InterstitialIsReady() const override { return interstitialIsReady; }
  void ShowInterstitial(std::string_view /*placementName*/) override { service.Show(AdUnit::Interstitial); }

  void SetEvent(AdEvent event, std::function<void()> callback) override { callbacks[event] = std::move(callback); }
  void Update() override;

 private:
  void OnReadyChanged(AdUnit unit, bool isReady) override;
  void OnOpened(AdUnit unit) override;
  void OnRewarded() override { Queue(AdEvent::RewardedVideoAdRewarded); }
  void OnClosed(AdUnit unit) override;
  void OnShowFailed(AdUnit unit) override;
  void OnImpressionSuccess(const AdImpression& impression) override;
  void Queue(AdEvent event);

  StandInAdMediation service{*this};
  std::map<AdEvent, std::function<void()>> callbacks;
  std::vector<AdEvent> dispatchQueue;
  bool rewardedVideoIsAvailable = false, interstitialIsReady = false;
};

namespace IronSourceHelper {
void StartAdvertising();  // once the player allows any
// The mediation learns who the player is only if personalised advertising is allowed. Nothing changes for a player who
// was never asked by the game's own pop-up.
void SetUserId();
}  // namespace IronSourceHelper

}  // namespace Corvana::Casual
