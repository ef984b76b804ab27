#include "duels/intro/IntroCinematicBehaviour.h"

#include "duels/search/ScreenSearchOpponentBehaviour.h"
#include "engine/base/Preferences.h"
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "menus/Menu.h"
#include "menus/start/AppStart.h"

namespace Corvana::Casual {

COMPONENT(IntroCinematicBehaviour)

namespace {

constexpr const char* kSeen = "introCinematicSeen";

void Tell(MetricsProgression status, const char* state) {
  IMetricsEngine& metrics = *Game::Instance().MetricsEngine();
  metrics.NewEventProgression(status, "cinematicIntro");
  metrics.NewGameEvent({"cinematicIntro", Data::Members{{"state", state}}});
}

}  // namespace

bool IntroCinematicBehaviour::IsDue() { return !Preferences::HasKey(kSeen); }

void IntroCinematicBehaviour::Describe(Binder& b) {
  FIELDS(IntroCinematicBehaviour, animator, characterAnimator, playableDirector);
  OPERATIONS(IntroCinematicBehaviour, OnClickButtonPlay);
}

void IntroCinematicBehaviour::Created() {
  logEnabled = false;
  lock.Show();
  StartSteplet(PlayAfterSplash());
}

Steplet IntroCinematicBehaviour::PlayAfterSplash() {
  co_await Until(AppStart::HasHappened);
  Play();
}

void IntroCinematicBehaviour::Play() {
  Tell(MetricsProgression::Started, "Started");
  Game::Instance().AudioEngine()->StopAllOfSound("music-menu");
  Game::Instance().AudioEngine()->PlaySound("music-intro");
  playableDirector->Play("Film");
}

void IntroCinematicBehaviour::OnClickButtonPlay() {
  if (std::exchange(searchOpponentHasStarted, true)) return;
  Preferences::SetInt(kSeen, 1);
  Preferences::Flush();
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-button");
  Tell(MetricsProgression::Completed, "Completed");
  animator->Play("HideIntro");
  characterAnimator->Play("Disappear");
  StartSteplet(DelayedStartSearchOpponent());
}

Steplet IntroCinematicBehaviour::DelayedStartSearchOpponent() {
  co_await Seconds(0.55);
  lock.Leave();
  Game& game = Game::Instance();
  game.AudioEngine()->FadeOutAllOfSound("music-intro", 0.5f);
  game.Menu()->searchOpponentBehaviour->Search(game.ArenaCollection()->GetArenaById(1), nullptr);
}

}  // namespace Corvana::Casual
