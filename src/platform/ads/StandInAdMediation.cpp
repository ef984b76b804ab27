#include "platform/ads/StandInAdMediation.h"

#include <algorithm>

#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {
namespace {

constexpr double kShortestClip = 5, kLongestClip = 15;

const StandInSettings& ClipSettings() { return AppSettings::Installed().standIns; }

AdImpression ImpressionOf(AdUnit unit) {
  AdImpression impression{"standIn", unit == AdUnit::RewardedVideo ? "rewardedvideo" : "interstitial", "house", {}};
  if (ClipSettings().adRevenue >= 0) impression.revenue = ClipSettings().adRevenue;
  return impression;
}

}  // namespace

void StandInAdMediation::Init(std::string_view /*appKey*/) {
  isInitialized = true;
  Load(AdUnit::RewardedVideo);
}

void StandInAdMediation::ValidateIntegration() const {
  Log::Info(isInitialized ? "The ad mediation is a stand-in, and runs" : "The ad mediation was not started");
}

void StandInAdMediation::SetPaused(bool isPaused) {
  if (clip) clip->isPaused = isPaused;
}

void StandInAdMediation::Load(AdUnit unit) { SlotOf(unit).isLoading = isInitialized; }

void StandInAdMediation::Show(AdUnit unit) {
  if (logsShowings) Log::Info("The ad mediation is to show: " + ImpressionOf(unit).adUnit);
  if (showing || !SlotOf(unit).isReady) return listener.OnShowFailed(unit);
  SlotOf(unit).isReady = false;
  const bool isRewarded = unit == AdUnit::RewardedVideo;
  if (isRewarded) listener.OnReadyChanged(unit, false);
  const double seconds = isRewarded ? ClipSettings().videoSeconds : ClipSettings().interstitialSeconds;
  if (!ClipSettings().adsFail) {
    Guard(nullptr, [&] { clip = &ScreenAdClipBehaviour::Open(std::clamp(seconds, kShortestClip, kLongestClip)); });
  }
  if (!clip) {
    Rest(unit);
    return listener.OnShowFailed(unit);
  }
  if (isRewarded) clip->Promise([this] { listener.OnRewarded(); });
  showing = unit;
  listener.OnOpened(unit);
  listener.OnImpressionSuccess(ImpressionOf(unit));
}

// A showing is over when its screen goes, whoever takes it away. At once, so that no kill comes between a clip that was
// seen to its end and its reward.
void StandInAdMediation::Update() {
  if (showing && (!clip || clip->IsOver())) {
    const AdUnit unit = *std::exchange(showing, {});
    Rest(unit);
    listener.OnClosed(unit);
  }
  FinishLoading(AdUnit::RewardedVideo);
  FinishLoading(AdUnit::Interstitial);
}

void StandInAdMediation::Rest(AdUnit unit) {
  SlotOf(unit).notBefore = Time::Real() + ClipSettings().adPauseSeconds;
  if (unit == AdUnit::RewardedVideo) Load(unit);
}

void StandInAdMediation::FinishLoading(AdUnit unit) {
  Slot& slot = SlotOf(unit);
  if (!slot.isLoading || showing == unit || Time::Real() < slot.notBefore) return;
  slot.isReady = ClipSettings().adsAreAvailable;
  slot.isLoading = !slot.isReady && unit == AdUnit::RewardedVideo;
  listener.OnReadyChanged(unit, slot.isReady);
}

}  // namespace Corvana::Casual
