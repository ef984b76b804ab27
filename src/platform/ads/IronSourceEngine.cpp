#include "platform/ads/IronSourceEngine.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/scene/Guard.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "platform/consent/Consent.h"

namespace Corvana::Casual {

void IronSourceEngine::Init() { service.Init(AppSettings::Installed().adMediationAppKey); }

void IronSourceEngine::Update() {
  service.Update();
  for (const AdEvent event : std::exchange(dispatchQueue, {})) {
    if (const auto callback = callbacks[event]) Guard(nullptr, callback);
  }
}

void IronSourceEngine::Queue(AdEvent event) {
  if (callbacks[event]) dispatchQueue.push_back(event);
}

void IronSourceEngine::OnReadyChanged(AdUnit unit, bool isReady) {
  (unit == AdUnit::RewardedVideo ? rewardedVideoIsAvailable : interstitialIsReady) = isReady;
}

void IronSourceEngine::OnOpened(AdUnit unit) {
  Queue(unit == AdUnit::RewardedVideo ? AdEvent::RewardedVideoAdOpened : AdEvent::InterstitialAdOpened);
}

void IronSourceEngine::OnClosed(AdUnit unit) {
  if (unit == AdUnit::Interstitial) interstitialIsReady = false;
  Queue(unit == AdUnit::RewardedVideo ? AdEvent::RewardedVideoAdClosed : AdEvent::InterstitialAdClosed);
}

void IronSourceEngine::OnShowFailed(AdUnit unit) {
  if (unit == AdUnit::Interstitial) interstitialIsReady = false;
  Queue(unit == AdUnit::RewardedVideo ? AdEvent::RewardedVideoAdShowFailed : AdEvent::InterstitialAdShowFailed);
}

void IronSourceEngine::OnImpressionSuccess(const AdImpression& impression) {
  constexpr std::string_view kPlatform = "ironSource";
  const auto& [source, unitName, format, revenue] = impression;
  if (!revenue || !Game::Instance().FirebaseEngine()->IsEnabled()) return;
  FirebaseHelper::LogAdImpression(kPlatform, source, unitName, format, *revenue);
  SingularHelper::LogAdImpression(kPlatform, source, unitName, format, *revenue, "USD");
}

void IronSourceHelper::StartAdvertising() {
  SetUserId();
  Game::Instance().IronSourceEngine()->Init();
  Game::Instance().AdManager()->LoadInterstitial();
}

void IronSourceHelper::SetUserId() {
  if (!Consent::IsAnsweredInGame()) return;
  Game& game = Game::Instance();
  game.IronSourceEngine()->SetUserId(Consent::AllowsPersonalizedAds() ? game.LocalPlayer()->UserId() : "");
}

}  // namespace Corvana::Casual
