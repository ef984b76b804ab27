/*
 * Turns the level's events into changes of two rows of slots, one row for each side. Turn() gives
 * the slot's index, from 0, both when a turn starts and when it ends. So the level must keep the
 * active side and its TurnsRemaining unchanged until OnTurnEnded has run, or EndTurn would close
 * another slot than StartTurn opened. Between the two, Update moves the clock to the slot in each
 * frame.
 */
#include "level/duel/HeaderBehaviour.h"

#include "engine/motion/Tween.h"
#include "engine/scene/Names.h"
#include "level/duel/Duel.h"
#include "level/effects/PlusOneMoveBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(HeaderSideBehaviour)
COMPONENT(HeaderBehaviour)

// --- A side ---------------------------------------------------------------------------------------------------------

void HeaderSideBehaviour::Describe(Binder& b) {
  DuelPanelBehaviour::Describe(b);
  FIELDS(HeaderSideBehaviour, turnsAndMovesAnimator, turnSlots, turnCountDown);
}

void HeaderSideBehaviour::Initialize(int turns, int movesPerTurn) {
  SetScore(0);
  turnCountDown->Initialize(movesPerTurn);
  for (size_t i = static_cast<size_t>(turns); i < turnSlots.size(); ++i) turnSlots[i]->SetActive(false);
}

void HeaderSideBehaviour::StartTurn(int turn) {
  constexpr float kWidth = 60, kSeconds = 0.5f;
  turnsAndMovesAnimator->Play("BecomeActive");
  turnCountDown->Reset();
  // Unlike the marks of DuelSideBehaviour, a slot that doesn't exist throws here, by at().
  Node& slot = *turnSlots.at(static_cast<size_t>(turn));
  Tween::Value(slot, 0, kWidth, kSeconds, [&slot](float width) {
    slot.SetSize({width, slot.Size().y});
  }).By(Ease::OutSine);
}

void HeaderSideBehaviour::ShowTurn(int turn, bool isLate) {
  turnCountDown->Owner().SetWorldPosition(turnSlots.at(static_cast<size_t>(turn))->WorldPosition());
  if (isLate) turnsAndMovesAnimator->Play("CountdownAttention");
}

void HeaderSideBehaviour::EndTurn(int turn) {
  Node& slot = *turnSlots.at(static_cast<size_t>(turn));
  // The tween of StartTurn runs for half a second. In a turn that ends sooner, it would widen the
  // slot again if it weren't cancelled before the width is set to 0.
  Tween::CancelAllOf(slot);
  slot.SetSize({0, slot.Size().y});
  slot.FindBelow("on")->SetActive(false);
  slot.FindBelow("off")->SetActive(true);
}

void HeaderSideBehaviour::Rest() { turnsAndMovesAnimator->Play("BecomeInactive"); }

// --- Both -----------------------------------------------------------------------------------------------------------

void HeaderBehaviour::Describe(Binder& b) { FIELDS(HeaderBehaviour, local, remote); }

void HeaderBehaviour::Initialize(LevelPlay& newLevel) {
  level = &newLevel;
  level->Attach(*this);
  for (const auto& side : {local, remote}) side->Initialize(level->Challenge().turns, level->MovesPerTurn());
}

// With 5 turns, 5 remaining give slot 0, and 2 remaining give slot 3. With none remaining the
// result is 5, past the last slot in use, which is why Update returns early then.
int HeaderBehaviour::Turn() const { return level->Challenge().turns - level->ActivePlayer().TurnsRemaining(); }

void HeaderBehaviour::Update() {
  constexpr double kLateSeconds = 10;
  if (!level || !level->IsPlaying() || level->ActivePlayer().TurnsRemaining() == 0) return;
  boardTint.Dress(*level);
  Side(level->LocalPlayerIsActive()).ShowTurn(Turn(), level->Duel()->TimeRemainingSeconds() <= kLateSeconds);
}

void HeaderBehaviour::OnTurnStarted(bool isLocalPlayerTurn) {
  boardTint.Show(isLocalPlayerTurn ? 0 : 0.45f, {});
  local->SetActive(isLocalPlayerTurn);
  remote->SetActive(!isLocalPlayerTurn);
  Side(isLocalPlayerTurn).StartTurn(Turn());
  Side(!isLocalPlayerTurn).Rest();
}

void HeaderBehaviour::OnMove(const Hit& hit) {
  const bool isFree = PlusOneMoveBehaviour::GetExtraMovePosition(hit).has_value();
  if (!isFree) Side(level->LocalPlayerIsActive()).CountDownMove();
}

void HeaderBehaviour::OnGameFinished(bool) {
  local->Rest();
  remote->Rest();
}

}  // namespace Corvana::Casual
