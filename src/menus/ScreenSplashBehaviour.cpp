#include "menus/ScreenSplashBehaviour.h"

#include <chrono>

#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

constexpr double kConsentTimeOut = 10;  // a service that doesn't answer must not keep the player from the game
constexpr float kFadeSeconds = 0.27f;
constexpr auto kSessionTimeOut = std::chrono::minutes(30);
constexpr std::string_view kAttributionVendor = "1046";

}  // namespace

COMPONENT(ScreenSplashBehaviour)

void ScreenSplashBehaviour::Describe(Binder& b) {
  b.Field("baseCanvasGroup", &ScreenSplashBehaviour::baseCanvasGroup);
  b.Field("playButton", &ScreenSplashBehaviour::playButton);
  b.Field("spinner", &ScreenSplashBehaviour::spinner);
  b.Operation("OnClickPlay", &ScreenSplashBehaviour::OnClickPlay);
}

void ScreenSplashBehaviour::Created() {
  logEnabled = false;
  playButton->SetActive(false);
  spinner->SetActive(true);
}

void ScreenSplashBehaviour::Show() {
  shownAt = Time::Real();
  popUp.Show([this] { OnClickPlay(); });
  StartSteplet(OfferPlay());
}

Steplet ScreenSplashBehaviour::OfferPlay() {
  co_await EndOfFrame();
  spinner->SetActive(false);
  playButton->SetActive(true);
  Engine::Log::Info("The splash screen is up");  // ./check --start waits for this
}

bool ScreenSplashBehaviour::ConsentIsSettled() const {
  auto* consent = Game::Instance().GoogleMobileAdsEngine();
  return !consent || consent->IsConsentUpdated() || consent->HasFailedToUpdateConsent() ||
         Time::Real() - shownAt > kConsentTimeOut;
}

void ScreenSplashBehaviour::OnClickPlay() {
  Game& game = Game::Instance();
  const bool isAskedSomething = game.VisibleModalCount() > 0;
  if (userHasClickedPlay || !popUp.IsVisible() || isAskedSomething || !ConsentIsSettled()) return;
  userHasClickedPlay = true;
  if (auto* audio = game.AudioEngine()) audio->PlaySoundAndForget("sfx-button");
  if (auto* ads = game.IronSourceEngine()) ads->Init();
  InitialiseMetrics();
  game.RaiseOnAppStarted();
  Tween::Value(Owner(), 1, 0, kFadeSeconds, [this](float alpha) { baseCanvasGroup->alpha = alpha; }).Then([this] {
    if (auto* tracking = Game::Instance().AppTrackingTransparencyEngine()) tracking->CleanUp();
    popUp.Hide();
    Owner().Destroy();
    if (onGone) onGone();
  });
}

void ScreenSplashBehaviour::InitialiseMetrics() {
  Game& game = Game::Instance();
  auto* consent = game.GoogleMobileAdsEngine();
  const bool needsNoConsent = !consent || consent->UMPConsentStatus() == GoogleUMPStatus::NOT_REQUIRED;
  bool& isEnabled = AppSettings::Current().metricsEngineEnabled;
  if (needsNoConsent) {
    isEnabled = isEnabled || Preferences::GetInt("AnalyticsEnabled") == 1;
  } else {
    isEnabled = consent->IsPublisherConsentValid();
  }
  const GameSparksPlayer* player = game.LocalPlayer();
  if (auto* analytics = game.FirebaseEngine()) {
    analytics->SetLoggingEnabled(isEnabled);
    analytics->SetSessionTimeoutDuration(kSessionTimeOut);
    analytics->LogEvent("game_started");
    if (auto* data = game.DataAdapter(); data && !data->PlayerStore().CompletedTutorial(1)) {
      analytics->LogEvent("tutorial_start");
    }
    if (player) {
      analytics->SetUserID(player->UserId());
      analytics->SetUserProperty("hc", std::to_string(player->Coins()));
      analytics->SetUserProperty("sc", std::to_string(player->SoftCurrency()));
      analytics->SetUserProperty("finished_levels", std::to_string(player->Level()));
      analytics->SetUserProperty("in_game_id", player->SupportPlayerId());
    }
  }
  if (auto* metrics = game.MetricsEngine()) {
    metrics->ConfigureSystemTracker(isEnabled);
    metrics->Initialize();
  }
  const bool mayAttribute = needsNoConsent || consent->GetConsentInTCString(kAttributionVendor);
  if (auto* attribution = game.SingularEngine(); attribution && isEnabled && mayAttribute) {
    attribution->SetLoggingEnabled(true);
    if (player) attribution->SetCustomUserId(player->UserId());
    attribution->InitializeSDK();
  }
}

}  // namespace Corvana::Casual
