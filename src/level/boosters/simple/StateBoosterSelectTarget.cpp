/*
 * Runs the aiming of a booster, from the darkened board to the shot or the cancel. A valid tap
 * starts a wait of half a second, then a wait for the board to rest, and then OnCommit fires the
 * booster. Enter takes a lock on the board that outlives a successful aiming: the effect gives it
 * back, while StopAiming does so if nothing is fired. The events for commit and cancel come back
 * through the targeting UI, to which this state is attached from Enter to Exit.
 */
#include "level/boosters/simple/StateBoosterSelectTarget.h"

#include "board/GameWorldMaskBehavior.h"
#include "engine/scene/Time.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

StateBoosterSelectTarget::StateBoosterSelectTarget(std::shared_ptr<ISimpleBooster> booster)
    : level(*Game::Instance().LevelPlay()), booster(std::move(booster)) {}

void StateBoosterSelectTarget::Enter(IStateMachine&) {
  level.Board().AddLock();
  level.boosters.boosterTargetingUI->Attach(*this);
  if (!level.CurrentTutorial()) {  // above the mask, unless a lesson has its own header there
    level.HeaderSinglePlayer()->Owner().SetParent(&level.Loader().ContainerUI2(), Keep::LocalPlace);
  }
  level.FooterSinglePlayer()->Hide();
  level.boosters.boosterTargetingUI->Show(booster->ID(), !level.CurrentTutorial());
  level.maskWorld->Reset();
  level.maskWorld->Show();
  // A lesson dictates the cell. Otherwise the proposal just places cursor and mask; the player
  // still has to tap.
  if (const Tutorial* step = level.CurrentTutorial()) return TargetBooster(step->Positions().front().position);
  if (const auto proposed = booster->GetValidTargetPosition()) TargetBooster(*proposed);
}

void StateBoosterSelectTarget::Exit() { level.boosters.boosterTargetingUI->Detach(*this); }

void StateBoosterSelectTarget::UpdateState(IStateMachine&) {
  constexpr double kSecondsToCommit = 0.5;
  // Comes before all else, so that a goal reached by the last move also ends an aiming whose
  // target is already chosen.
  if (level.LevelGoalIsReached()) return StopAiming();
  if (currentState == State::WaitingForValidPosition) return ChooseTarget();
  const bool isPatient = Time::Now() > timeLastValidPositionSelected + kSecondsToCommit;
  // No else here: if the board is already at rest, the booster fires in the same update.
  if (currentState == State::WaitingForCommit && isPatient) currentState = State::WaitingForRest;
  if (currentState == State::WaitingForRest) FireAtRest();
}

void StateBoosterSelectTarget::ChooseTarget() {
  const std::optional<BoardPosition> touched = TouchedTarget();
  if (!touched) return;
  currentState = State::WaitingForCommit;
  targetPosition = *touched;
  const PieceWhorl* piece = level.BoardView().GetSeenPiece(targetPosition);
  // The piece is remembered along with the cell, because the board may still be moving; 0 stands
  // for a cell without a piece.
  targetPieceId = piece ? piece->ID() : 0;
  timeLastValidPositionSelected = Time::Now();
  level.boosters.boosterTargetingUI->RaiseOnValidPositionSelected(targetPosition);
  TargetBooster(targetPosition);
  level.boosters.boosterTargetCursor->Get<Animator>()->Play("Chosen");
}

void StateBoosterSelectTarget::FireAtRest() {
  // The lock from Enter counts as one, so anything above it is held by someone else and has to go
  // first.
  constexpr int kOwnLock = 1;
  if (level.BoardProcessor().IsProcessing() || level.Board().LockCount() > kOwnLock) return;
  // The shot follows the piece: if piece 42 was tapped at {5, 3} and has since fallen to {3, 3},
  // the booster goes to {3, 3}. An empty cell keeps its place.
  const std::optional<BoardPosition> now = targetPieceId == 0 ? targetPosition : level.Board().FindPiece(targetPieceId);
  if (!now) {  // the last move has taken it: the player chooses another one
    currentState = State::WaitingForValidPosition;
    level.boosters.boosterTargetCursor->Get<Animator>()->Play("Proposed");
    return;
  }
  targetPosition = *now;
  // Set before the news goes out, so that a late cancel finds nothing left to stop.
  currentState = State::Done;
  level.boosters.boosterTargetingUI->RaiseOnCommit();
}

// Just after the purchase of the booster a second tap would waste it.
std::optional<BoardPosition> StateBoosterSelectTarget::TouchedTarget() const {
  const bool isTapped = PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began;
  if (!isTapped || !Button::ScreenIsCalm()) return std::nullopt;
  if (Game::Instance().ModalIsVisible()) return std::nullopt;  // an effect may still hold the taps
  const std::optional<BoardPosition> touched = level.BoardView().GetSquarePosition(PlayerInput::Position());
  // A touch off the board has no position and so differs from the lesson's cell too.
  if (const Tutorial* step = level.CurrentTutorial(); step && touched != step->Positions().front().position)
    return std::nullopt;
  return touched && booster->IsValidTargetPosition(*touched) ? touched : std::nullopt;
}

void StateBoosterSelectTarget::TargetBooster(BoardPosition target) {
  constexpr float kCursorDepth = -1.5f;
  Node& cursor = *level.boosters.boosterTargetCursor;
  cursor.SetWorldPosition({level.BoardView().GetDefaultPiecePosition(target).Flat(), kCursorDepth});
  cursor.SetActive(true);
  // Darkens the cells of the previous target again before the new ones are opened.
  level.maskWorld->Reset();
  for (const BoardPosition cell : booster->GetImpactPositions(target)) {
    // The impact cells may lie off the board, where there is no square; holes stay dark.
    const SquareWhorl* square = level.Board().GetSquare(cell);
    if (square && square->Tag() != "hole") level.maskWorld->GetSquareMask(cell)->ConfigureBackground(false);
  }
}

// Undoes what Enter did to the screen but leaves the board's lock alone, because the two callers
// treat it differently.
void StateBoosterSelectTarget::HideBoosterTargeting() {
  Node& header = level.HeaderSinglePlayer()->Owner();
  header.SetParent(&level.Loader().ContainerUI0(), Keep::LocalPlace);
  header.ToBack();  // banners and screens lie in front of it again
  level.FooterSinglePlayer()->Show();
  level.boosters.boosterTargetingUI->Hide();
  level.maskWorld->Hide();
  level.maskWorld->Reset();
  level.boosters.boosterTargetCursor->SetActive(false);
}

void StateBoosterSelectTarget::OnCommit() {
  HideBoosterTargeting();
  // The lock passes to the effect here, which frees the board in ReleaseBoard.
  booster->Execute(targetPosition);
  level.boosters.boosterStateMachine.ChangeState(nullptr);
}

void StateBoosterSelectTarget::OnCancel() {
  // During the half second after a tap a cancel is ignored; it works again while waiting for the
  // board to rest.
  const bool isWaiting = currentState == State::WaitingForValidPosition || currentState == State::WaitingForRest;
  if (isWaiting && !level.CurrentTutorial()) StopAiming();
}

void StateBoosterSelectTarget::StopAiming() {
  HideBoosterTargeting();
  // No effect will run to clear this flag, so it is done here; else no booster could be started
  // again.
  level.boosters.boosterExecutionIsInProgress = false;
  level.Board().RemoveLock();
  level.EndTurnIfNeeded();                                  // the last move may have reached the goal meanwhile
  level.boosters.boosterStateMachine.ChangeState(nullptr);  // last: it ends this state
}

}  // namespace Corvana::Casual
