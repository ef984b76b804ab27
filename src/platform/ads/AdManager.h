// All advertising goes through here. A screen that offers a rewarded video:
//
//   videoButton->SetActive(ads.IsOffered(CappedVideo::Energy));
//   ads.WatchVideo(this, {.kind = CappedVideo::Energy, .onRewarded = [this] { AddLife(); }});
//
// and one that follows a level:
//
//   co_await ads.ShowInterstitialIfDue({.levelAttemptSucceeded = true, .pleaseWait = pleaseWait, .waitSeconds = 0.75});
//
// The game stands still and is silent while a clip runs.
#pragma once

#include <functional>
#include <memory>
#include <optional>

#include "config/RemoteConfigAds.h"
#include "engine/base/Dates.h"
#include "foundation/StagioBase.h"
#include "foundation/adapters/IAdManagerObserver.h"

namespace Corvana::Casual {

// The kinds of rewarded video of which a player gets only so many a day. Others have the limits of their features.
enum class CappedVideo { Energy, LevelRevive, Coins, DoubledCoins, Character };

// Exactly one of the three is called, once the game runs again. The clip may still be fading.
struct VideoRequest {
  std::optional<CappedVideo> kind = {};        // counted before onRewarded
  std::function<void()> onRewarded = nullptr;  // seen to its end
  std::function<void()> onClosed = nullptr;    // closed early
  std::function<void()> onFailed = nullptr;    // there was none to show
};

struct InterstitialRequest {
  bool levelAttemptSucceeded = false;
  Ref<Node> pleaseWait = nullptr;  // active for waitSeconds before the clip
  double waitSeconds = 0;
  bool* wasShown = nullptr;  // a variable of the waiting steplet; set also if the clip failed
};

class AdManager : public StagioBase {
 public:
  static constexpr std::string_view kLevelStartedPreferenceKey = "interstitialLevelsStarted";
  static constexpr std::string_view kDefaultPlacement = "DefaultInterstitial";

  AdManager();
  ~AdManager();
  void Init();  // when the configuration has arrived; only the first call reads the rule for interstitials

  // --- Rewarded videos
  bool RewardedVideoIsAvailable() const;
  bool IsOffered(CappedVideo kind) const;  // one is available, and today's caps allow it
  bool IsCapped(CappedVideo kind) const;
  int DailyCap(CappedVideo kind) const;       // 0 or less: the kind is switched off
  UtcTime CapEndsAt(CappedVideo kind) const;  // by the trusted clock
  // The answer goes to this request alone, and nowhere once `owner` is gone. False, and no answer, while another clip
  // is under way: a second tap changes nothing.
  bool WatchVideo(const Trackable* owner, VideoRequest request);
  void ShowRewardedVideo() { WatchVideo(this, {}); }  // for nobody but the observers
  bool ClipIsUnderWay() const { return awaitedVideo || interstitialIsUnderWay; }

  // --- Interstitials
  Steplet ShowInterstitialIfDue(InterstitialRequest request);  // and loads the next one
  bool InterstitialIsReady() const;
  void LoadInterstitial();
  void ShowInterstitial(std::string_view placementName);
  bool ShouldShowInterstialAfterLevelAttempt(bool levelAttemptSuceeded) const;
  void ResetLevelsStartedSinceInterstitial();
  bool InterstitialStartLevelReached() const;
  bool ShowNoAdsBanner() const;  // whether "no ads" would be worth anything to this player
  void SetNoAdsLabelState(Node& noAds) const { noAds.SetActive(ShowNoAdsBanner()); }

  // --- Sound comes back only where the player's settings have it on
  void MuteBackgroundMusic();
  void MuteSfxMusic();
  void UnmuteBackgroundMusic();
  void UnmuteSfxMusic();

  void Attach(IAdManagerObserver& observer) { observers.Attach(observer); }
  void Detach(const IAdManagerObserver& observer) { observers.Detach(observer); }

 private:
  class LevelStartCounter;
  struct AwaitedVideo {
    Ref<const Trackable> owner;
    VideoRequest request;
    bool isRewarded = false;
  };

  void RaiseOnRewardedVideoAdOpened();
  void RaiseOnRewardedVideoAdClosed();
  void RaiseOnRewardedVideoRewarded();
  void RaiseOnRewardedVideoFailed();
  void RaiseOnInterstitialAdOpened();
  void RaiseOnInterstitialAdShowFailed();
  void RaiseOnInterstitialAdClosed();
  void RaiseMuted(void (IAdManagerObserver::*operation)());
  void RaiseUnmuted(void (IAdManagerObserver::*operation)());
  InterstitialConfig Rule() const;
  const AdsRew& Caps() const;

  mutable std::optional<RemoteConfigAdsRew> remoteConfigAdsRew;  // buttons ask in every frame
  std::optional<RemoteConfigInterstitial> remoteConfigInterstitial;
  std::unique_ptr<LevelStartCounter> levelStartCounter;
  CopiedObservers<IAdManagerObserver> observers;
  std::optional<AwaitedVideo> awaitedVideo;
  bool interstitialIsUnderWay = false;
};

}  // namespace Corvana::Casual
