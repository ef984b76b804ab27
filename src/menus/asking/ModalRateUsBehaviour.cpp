/*
 * Decides whether a request for a rating is due, shows it in a quiet moment and keeps what came of
 * it in a stored record. ShowIfNeeded asks IsDue and hands Show to the menu; Show writes down the
 * level and the run of the app, on which the next IsDue depends. The buttons end in Answer, which
 * hides the pop-up and logs the choice.
 */
#include "menus/asking/ModalRateUsBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/adapters/IGooglePlayReviewEngine.h"
#include "menus/Menu.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

namespace {

struct AppSession {  // another one in each run of the app
  int64_t id = DeviceClock::UtcNow().Ticks();
};

int64_t SessionId() { return Game::Instance().Owned<AppSession>().id; }

}  // namespace

void RateUsStatus::Describe(Binder& b) {
  b.Field("ShownAfterLevel", &RateUsStatus::shownAfterLevel);
  b.Field("LastKnownSessionId", &RateUsStatus::lastKnownSessionId);
  b.Field("RatingIsCompleted", &RateUsStatus::ratingIsCompleted);
  b.Field("TimesShowed", &RateUsStatus::timesShowed);
}

COMPONENT(ModalRateUsBehaviour)

void ModalRateUsBehaviour::Describe(Binder& b) {
  OPERATIONS(ModalRateUsBehaviour, OnClickButtonRate, OnClickButtonClose, OnClickButtonSupport);
}

void ModalRateUsBehaviour::Created() { status.Load(); }

bool ModalRateUsBehaviour::IsDue() const {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  // Until the record is loaded nothing is due, as earlier answers aren't known yet.
  if (!status.IsLoaded() || status->ratingIsCompleted || rules.state != 1 || player.JustCompletedLevel() < 1)
    return false;
  if (player.Level() < rules.first) return false;
  if (status->shownAfterLevel == 0) return true;
  const bool wasAskedInThisRun = status->lastKnownSessionId == SessionId();
  // Shown after level 20 with retries of 10, it is due again from level 30. If onceInSession is 1,
  // it also has to be another run of the app.
  return player.Level() >= status->shownAfterLevel + rules.retries && !(rules.onceInSession == 1 && wasAskedInThisRun);
}

bool ModalRateUsBehaviour::ShowIfNeeded() {
  const bool isDue = IsDue();
  // The caller learns only that the request is due. The menu picks the moment, and WhileAlive
  // drops the call if this component is gone by then.
  if (isDue) Game::Instance().Menu()->WhenQuiet("rating", WhileAlive(this, &ModalRateUsBehaviour::Show));
  return isDue;
}

void ModalRateUsBehaviour::Show() {
  // Only a request that really appears is recorded and counts towards the next wait.
  if (!popUp.Show([this] { OnClickButtonClose(); })) return;
  status->shownAfterLevel = Game::Instance().LocalPlayer()->Level();
  status->lastKnownSessionId = SessionId();
  ++status->timesShowed;
  status.Save();
}

bool ModalRateUsBehaviour::Answer(std::string_view action) {
  // A second tap finds the pop-up hidden and logs nothing.
  if (!popUp.Hide()) return false;
  Game::Instance().FirebaseEngine()->LogEvent("popup_rate",
                                              {{"action_taken", action}, {"rateus_number", status->timesShowed}});
  return true;
}

void ModalRateUsBehaviour::OnClickButtonRate() {
  if (!popUp.IsVisible()) return;
  // Saved before anything else happens, so that the player isn't asked again whatever becomes of
  // the review flow.
  status->ratingIsCompleted = true;
  status.Save();
  Answer("rate");
  Game::Instance().GooglePlayReviewEngine()->RequestReviewFlow(AppSettings::kAndroidPlayStoreAppID);
}

void ModalRateUsBehaviour::OnClickButtonSupport() {
  if (Answer("support")) Browser::OpenPage(Browser::Page::Support);
}

}  // namespace Corvana::Casual
