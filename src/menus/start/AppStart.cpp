/*
 * Starts advertising, analytics and attribution as far as the player's consent allows, gives a new
 * player the starting currency and then tells the game that it has started. Begin does this in a
 * fixed order and only once in a process. If the consent isn't settled by then, FollowLateConsent
 * waits in the background and starts what was allowed later.
 */
#include "menus/start/AppStart.h"

#include <chrono>

#include "config/RemoteConfigRewards.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/ads/IronSourceEngine.h"
#include "platform/consent/Consent.h"

namespace Corvana::Casual::AppStart {
namespace {

constexpr auto kSessionTimeOut = std::chrono::minutes(30);

struct State {
  bool hasHappened = false;
};

void SwitchAnalytics(Game& game) {
  // The settings and the engine are switched from the same answer, so they agree with each other.
  AppSettings::Current().metricsEngineEnabled = Consent::AllowsAnalytics();
  game.FirebaseEngine()->SetLoggingEnabled(AppSettings::Current().metricsEngineEnabled);
  game.FirebaseEngine()->SetSessionTimeoutDuration(kSessionTimeOut);
}

void InitialiseMetrics(Game& game) {
  const GameSparksPlayer& player = *game.LocalPlayer();
  IFirebaseEngine& analytics = *game.FirebaseEngine();
  // Takes its state from the analytics engine, so SwitchAnalytics has to come first.
  game.MetricsEngine()->ConfigureSystemTracker(analytics.IsEnabled());
  game.MetricsEngine()->Initialize();
  analytics.SetUserID(player.UserId());
  analytics.SetUserProperty("hc", std::to_string(player.Coins()));
  analytics.SetUserProperty("sc", std::to_string(player.SoftCurrency()));
  analytics.SetUserProperty("finished_levels", std::to_string(player.Level()));
  analytics.SetUserProperty("in_game_id", player.SupportPlayerId());
  // Attribution has a consent of its own: without it the SDK isn't even initialised.
  if (!Consent::AllowsAttribution()) return;
  ISingularEngine& attribution = *game.SingularEngine();
  attribution.SetLoggingEnabled(true);
  attribution.SetCustomUserId(player.UserId());
  attribution.InitializeSDK();
}

// The splash screen doesn't wait long for the consent service. What it allows later begins then.
Steplet FollowLateConsent(Game& game) {
  // Read before the wait, because afterwards it couldn't be told whether Begin has already started
  // the advertising.
  const bool isAdvertising = Consent::AllowsAdvertising();  // by an answer from an earlier run
  co_await Until([&game] { return Consent::IsSettled() && game.GoogleMobileAdsEngine()->CanRequestAds(); });
  if (!isAdvertising && Consent::AllowsAdvertising()) IronSourceHelper::StartAdvertising();
  // Analytics that is on was set up by Begin. Otherwise both steps run again with the answer that
  // is known now.
  if (game.FirebaseEngine()->IsEnabled()) co_return;
  SwitchAnalytics(game);
  InitialiseMetrics(game);
}

void GiveStartingValues(GameSparksPlayer& player) {
  // Only a player at level 0 whose currencies are still those of the app's settings gets these
  // values, so nothing earned or spent is overwritten.
  if (player.Level() != 0 || !player.HasAppSettingsCurrencyValues()) return;
  const RemoteConfigUserStartingValues values;
  player.SetCoins(values->startingHC);
  player.SetSoftCurrency(values->startingSC);
  player.Save();
}

}  // namespace

bool HasHappened() { return Game::Instance().Owned<State>().hasHappened; }

void Begin() {
  Game& game = Game::Instance();
  // The mark is set in the same step as it is read, so a second call returns at once, even one
  // made while the first is still running.
  if (std::exchange(game.Owned<State>().hasHappened, true)) return;
  if (Consent::AllowsAdvertising()) IronSourceHelper::StartAdvertising();
  SwitchAnalytics(game);
  game.FirebaseEngine()->LogEvent("game_started");
  InitialiseMetrics(game);
  // Runs on the game's own executer, as there is no component here to carry it.
  if (!Consent::IsSettled()) game.StepletExecuter()->StartSteplet(FollowLateConsent(game));
  if (!game.DataAdapter()->PlayerStore().CompletedTutorial(1)) game.FirebaseEngine()->LogEvent("tutorial_start");
  GiveStartingValues(*game.LocalPlayer());
  // Comes last, so listeners find the engines switched and the starting values given.
  game.RaiseOnAppStarted();
}

}  // namespace Corvana::Casual::AppStart
