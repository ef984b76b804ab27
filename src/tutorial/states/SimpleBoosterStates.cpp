#include "tutorial/states/SimpleBoosterStates.h"

#include "characters/PlayerNpcMatches.h"
#include "engine/base/Callback.h"
#include "foundation/Game.h"
#include "level/effects/Hand.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "platform/analytics/SingularHelper.h"
#include "rewards/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

// --- Its button -----------------------------------------------------------------------------------------------------

bool StateTutorialSimpleBoosterSelect::IsPossible(const Tutorial& tutorial) {
  Game& game = Game::Instance();
  const IngameFooterBehaviour* footer = game.LevelPlay()->FooterSinglePlayer();
  const SimpleBoosterType* stock = game.SimpleBoosterCollection()->GetBoosterType(tutorial.BoosterID());
  const bool footerIsShown = footer && tutorial.ID() == 1;  // behind a step of another kind it is hidden
  const SquareWhorl* target = game.LevelPlay()->Board().GetSquare(tutorial.Positions().front().position);
  const bool hasTarget = target && target->CanContainPiece();
  return footerIsShown && footer->ButtonOf(tutorial.BoosterID()) && stock && stock->available > 0 && hasTarget;
}

void StateTutorialSimpleBoosterSelect::Enter(IStateMachine&) {
  renderer.ShowBoardMask();
  button = level.FooterSinglePlayer()->ButtonOf(tutorial.BoosterID());
  siblingIndex = button->Owner().SiblingIndex();
  button->Owner().SetParent(&level.Loader().ContainerUI2());
  button->SetOnClickCallback(WhileAlive(&ObserverLifetime(), [this] { OnClickBoosterButtonCalback(); }));
  renderer.Header().Show(level.LevelPosition(), tutorial.ID());
}

void StateTutorialSimpleBoosterSelect::UpdateState(IStateMachine&) {
  if (!IsPossible(tutorial)) return renderer.Start(tutorial);  // a sync has taken the stock away
  if (handTapStarted || !HasLasted(0.3)) return;
  handTapStarted = true;
  TapWithHand(button->Owner().WorldPosition());
}

void StateTutorialSimpleBoosterSelect::OnClickBoosterButtonCalback() {
  if (!level.IsPlaying()) return;  // during a shuffle the press begins no aiming, and the button must stay
  isClicked = true;
  ChangeTo<StateTutorialSimpleBoosterSelectTarget>();
}

void StateTutorialSimpleBoosterSelect::ResetBoosterButtonToOriginalLayer() {
  button->Owner().SetParent(level.FooterSinglePlayer()->boosterContainer.Get());
  button->Owner().SetSiblingIndex(siblingIndex);
  button->SetOnClickCallback(nullptr);
}

void StateTutorialSimpleBoosterSelect::Exit() {
  ResetBoosterButtonToOriginalLayer();
  HideCharacterMaskAndHand();
  if (!isClicked) renderer.Header().Hide();
}

// --- Its target -----------------------------------------------------------------------------------------------------

void StateTutorialSimpleBoosterSelectTarget::Enter(IStateMachine&) {
  renderer.ShowBoardMask();
  TapWithHand(CorrectPosition());
  level.boosters.boosterTargetingUI->Attach(*this);
}

void StateTutorialSimpleBoosterSelectTarget::OnValidPositionSelected(BoardPosition) { level.hand->Hide(); }

void StateTutorialSimpleBoosterSelectTarget::OnCommit() {
  renderer.RemoveStep();
  LogLessonEvent(11, "tutorial_booster1");
  if (LogLessonEvent(16, "tutorial_booster2")) {
    const PlayerNpcMatches* matches = Game::Instance().PlayerNpcMatches();
    if (matches && matches->LastVisitedNpc()) SingularHelper::LogTutorialBooster2(matches->LastVisitedNpc()->Name());
  }
  LogLessonEvent(22, "tutorial_booster3");
  ChangeToIdle();
}

void StateTutorialSimpleBoosterSelectTarget::Exit() {
  HideCharacterMaskAndHand();
  renderer.Header().Hide();
}

}  // namespace Corvana::Casual
