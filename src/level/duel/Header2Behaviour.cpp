/*
 * Observes the level and passes its events on to the two sides, the clock and the board's tint.
 * Initialize has to come first: it sets the level, which Update checks for but the other methods
 * that read it don't. Turns that start go through SwitchToActivePlayer, where firstTurnCompleted,
 * set at the first end of a turn, affects the animation and the last-turn text. ShowStanding
 * brings scores, side and taps up to date from the level at once.
 */
#include "level/duel/Header2Behaviour.h"

#include <cmath>

#include "engine/base/Text.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/effects/PlusOneMoveBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(Header2Behaviour)

void Header2Behaviour::Describe(Binder& b) {
  FIELDS(Header2Behaviour, animator, topBarAnimator, disconnectedMessageAnimator, local, remote, turnCountDown);
}

void Header2Behaviour::Initialize(LevelPlay& newLevel) {
  level = &newLevel;
  level->Attach(*this);
  local->Initialize(level->LocalPlayer(), true);
  remote->Initialize(level->RemotePlayer(), false);
  turnCountDown->Initialize(level->MovesPerTurn());
  ShowTurnOf(level->LocalPlayerIsActive());
}

void Header2Behaviour::Show() {
  level->PlaySound("sfx-level-build");
  animator->Play("Appear");
  StartSteplet(ShowFirstSide());
}

Steplet Header2Behaviour::ShowFirstSide() {
  co_await EndOfFrame();
  co_await EndOfFrame();
  topBarAnimator->Play(level->LocalPlayerIsActive() ? "SwitchToLocalInstant" : "SwitchToRemoteInstant");
}

// --- Whose turn it is -----------------------------------------------------------------------------------------------

void Header2Behaviour::ShowTurnOf(bool localPlayer) {
  local->SetActive(localPlayer);
  remote->SetActive(!localPlayer);
  boardTint.Show(localPlayer ? 0 : 0.53f, localPlayer ? Colour{0.341f, 0.769f, 1} : Colour{1, 0.475f, 0});
}

void Header2Behaviour::SwitchToActivePlayer(bool isLocalPlayerTurn, bool silent, bool forceInstantSwitch) {
  ShowTurnOf(isLocalPlayerTurn);
  const LevelPlayPlayer& side = level->ActivePlayer();
  DuelSideBehaviour& panel = isLocalPlayerTurn ? *local : *remote;
  // In a duel of one turn each, the side that begins isn't told of its last turn, as no turn is
  // completed yet; the other side is.
  if (firstTurnCompleted && side.TurnsRemaining() == 1) panel.ShowLastTurn();
  const bool isInstant = forceInstantSwitch || (!firstTurnCompleted && isLocalPlayerTurn && level->IsTutorial());
  // The name is put together from the side and the manner, and "Instant" goes before "FirstTurn".
  // The opponent's first turn plays "SwitchToRemoteFirstTurn" unless the switch is forced, and
  // later ones "SwitchToRemote".
  topBarAnimator->Play(std::string(isLocalPlayerTurn ? "SwitchToLocal" : "SwitchToRemote") + (isInstant ? "Instant"
                                                                                              : !firstTurnCompleted
                                                                                                  ? "FirstTurn"
                                                                                                  : ""));
  if (!silent) level->PlaySound(isLocalPlayerTurn ? "sfx-turn-player" : "sfx-turn-opponent");
  // TurnsRemaining still counts the turn that begins: of 5 turns with 3 remaining, the mark at
  // index 2 is used.
  if (side.TurnsRemaining() > 0) panel.UseTurn(level->Challenge().turns - side.TurnsRemaining());
}

void Header2Behaviour::OnTurnEnded(bool) {
  // The clock is refilled only if the side that isn't active has turns to come. Otherwise just the
  // attention stops, and the number of taps stays.
  level->InActivePlayer().TurnsRemaining() > 0 ? turnCountDown->Reset() : turnCountDown->StopAttention();
  firstTurnCompleted = true;
}

void Header2Behaviour::OnMove(const Hit& hit) {
  if (!PlusOneMoveBehaviour::GetExtraMovePosition(hit)) turnCountDown->CountDownMove();
}

void Header2Behaviour::OnPointsAdded(bool toLocalPlayer, int totalPlayerScore) {
  (toLocalPlayer ? *local : *remote).SetScore(totalPlayerScore);
}

void Header2Behaviour::ShowStanding() {
  local->SetScore(level->LocalPlayer().Score());
  remote->SetScore(level->RemotePlayer().Score());
  SwitchToActivePlayer(level->LocalPlayerIsActive(), true, true);
  turnCountDown->Continue(level->MovesRemainingInTurn());
}

void Header2Behaviour::ShowOpponentIsGone(bool isGone) {
  // Plays only on a change, so repeated reports of the same state don't start "Blink" again.
  if (std::exchange(opponentIsGone, isGone) != isGone) disconnectedMessageAnimator->Play(isGone ? "Blink" : "Hide");
}

// --- Each frame -----------------------------------------------------------------------------------------------------

void Header2Behaviour::Update() {
  if (!level) return;
  boardTint.Dress(*level);
  if (level->Challenge().IsTrial()) ShowPace();
}

// While the computer player is measured: how many frames a second there are, and for how long the game has run.
void Header2Behaviour::ShowPace() {
  constexpr int kFrames = 10;
  constexpr float kShareOfNewest = 0.1f;
  // The first frame counts in full, later ones by a tenth of the difference: from 0.020, a frame
  // of 0.030 leads to 0.021.
  frameSeconds += (Time::RealDelta() - frameSeconds) * (frameSeconds > 0 ? kShareOfNewest : 1);
  frameRates += 1 / frameSeconds;
  if (++frames < kFrames) return;
  local->ShowInsteadOfRank(FormatIndexed("{0} fps", std::lround(frameRates / kFrames)));
  const int minutes = static_cast<int>(Time::Real() / 60);
  // After 3725 seconds, 62 minutes, this shows 01:02. The hours start again from 0 after a day.
  remote->ShowInsteadOfRank(FormatIndexed("{0:D2}:{1:D2}", minutes / 60 % 24, minutes % 60));
  frameRates = 0;
  frames = 0;
}

}  // namespace Corvana::Casual
