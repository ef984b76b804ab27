// Stands where a phone's ad-mediation service would: its clips are our own (ScreenAdClipBehaviour.h), and nothing
// leaves the machine. StandInSettings says how long they are, and whether they fail.
#pragma once

#include <optional>
#include <string>

#include "platform/ads/ScreenAdClipBehaviour.h"

namespace Corvana::Casual {

enum class AdUnit { RewardedVideo, Interstitial };

struct AdImpression {
  std::string adNetwork, adUnit, instanceId;
  std::optional<double> revenue;  // in dollars
};

class IAdMediationListener {
 public:
  virtual ~IAdMediationListener() = default;
  virtual void OnReadyChanged(AdUnit unit, bool isReady) = 0;  // false, too, for an interstitial that fails to load
  virtual void OnOpened(AdUnit unit) = 0;
  virtual void OnRewarded() = 0;
  virtual void OnClosed(AdUnit unit) = 0;
  virtual void OnShowFailed(AdUnit unit) = 0;
  virtual void OnImpressionSuccess(const AdImpression& impression) = 0;
};

class StandInAdMediation {
 public:
  explicit StandInAdMediation(IAdMediationListener& listener) : listener(listener) {}

  void Init(std::string_view appKey);  // rewarded videos load by themselves from here on
  void SetUserId(std::string_view id) { userId = id; }
  const std::string& UserId() const { return userId; }
  void SetPaused(bool isPaused);
  void Load(AdUnit unit);
  void Show(AdUnit unit);
  void Update();

  void ValidateIntegration() const;  // tells the log
  bool logsShowings = false;

 private:
  struct Slot {
    bool isLoading = false, isReady = false;
    double notBefore = 0;
  };
  Slot& SlotOf(AdUnit unit) { return unit == AdUnit::RewardedVideo ? video : interstitial; }
  void FinishLoading(AdUnit unit);
  void Rest(AdUnit unit);

  IAdMediationListener& listener;
  bool isInitialized = false;
  std::string userId;
  Slot video, interstitial;
  std::optional<AdUnit> showing;
  Ref<ScreenAdClipBehaviour> clip;
};

}  // namespace Corvana::Casual
