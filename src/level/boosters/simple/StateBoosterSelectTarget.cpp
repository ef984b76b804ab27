#include "level/boosters/simple/StateBoosterSelectTarget.h"

#include "board/GameWorldMaskBehavior.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/stock/SimpleBoosterCollection.h"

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
  level.boosters.boosterTargetingUI->Show(booster->ID());
  level.maskWorld->Reset();
  level.maskWorld->Show();
  if (const Tutorial* step = level.CurrentTutorial()) return TargetBooster(step->Positions().front().position);
  if (const auto proposed = booster->GetValidTargetPosition()) TargetBooster(*proposed);
}

void StateBoosterSelectTarget::Exit() { level.boosters.boosterTargetingUI->Detach(*this); }

void StateBoosterSelectTarget::UpdateState(IStateMachine&) {
  constexpr double kSecondsToCommit = 0.5;
  if (currentState == State::WaitingForCommit && Time::Now() > timeLastValidPositionSelected + kSecondsToCommit) {
    currentState = State::Done;
    level.boosters.boosterTargetingUI->RaiseOnCommit();
  } else if (currentState == State::WaitingForValidPosition) {
    const std::optional<BoardPosition> touched = TouchedTarget();
    if (!touched) return;
    currentState = State::WaitingForCommit;
    targetPosition = *touched;
    timeLastValidPositionSelected = Time::Now();
    level.boosters.boosterTargetingUI->RaiseOnValidPositionSelected(targetPosition);
    TargetBooster(targetPosition);
    level.boosters.boosterTargetCursor->Get<Animator>()->Play("Chosen");
  }
}

std::optional<BoardPosition> StateBoosterSelectTarget::TouchedTarget() const {
  const bool isTapped = PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began;
  if (!isTapped || level.ModalIsVisible()) return std::nullopt;
  const std::optional<BoardPosition> touched = level.BoardView().GetSquarePosition(PlayerInput::Position());
  if (const Tutorial* step = level.CurrentTutorial(); step && touched != step->Positions().front().position)
    return std::nullopt;
  return touched && booster->IsValidTargetPosition(*touched) ? touched : std::nullopt;
}

void StateBoosterSelectTarget::TargetBooster(BoardPosition target) {
  constexpr float kCursorDepth = -1.5f;
  Node& cursor = *level.boosters.boosterTargetCursor;
  cursor.SetWorldPosition({level.BoardView().GetDefaultPiecePosition(target).Flat(), kCursorDepth});
  cursor.SetActive(true);
  level.maskWorld->Reset();
  for (const BoardPosition cell : booster->GetImpactPositions(target)) {
    const SquareWhorl* square = level.Board().GetSquare(cell);
    if (square && square->Tag() != "hole") level.maskWorld->GetSquareMask(cell)->ConfigureBackground(false);
  }
}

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
  SimpleBoosterCollection& stock = *Game::Instance().SimpleBoosterCollection();
  stock.RemoveBooster(booster->ID(), 1);
  stock.Save();
  level.Raise(&ILevelPlayObserver::OnBooster, booster->ID());
  FirebaseHelper::LogBoosterUsedEvent(booster->ID());
  booster->Execute(targetPosition);
  level.boosters.boosterStateMachine.ChangeState(nullptr);
}

void StateBoosterSelectTarget::OnCancel() {
  if (level.CurrentTutorial() || currentState != State::WaitingForValidPosition) return;
  HideBoosterTargeting();
  level.boosters.boosterExecutionIsInProgress = false;
  level.Board().RemoveLock();
  level.EndTurnIfNeeded();                                  // the last move may have reached the goal meanwhile
  level.boosters.boosterStateMachine.ChangeState(nullptr);  // last: it ends this state
}

}  // namespace Corvana::Casual
