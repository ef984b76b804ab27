// The lesson of a booster, in two halves. While a step is open, the boosters themselves let only this button be
// pressed, take only the step's first square as a target, and can't be cancelled.
#pragma once

#include "level/boosters/simple/BoosterTargetingUIBehaviour.h"
#include "level/boosters/simple/ButtonSimpleBoosterBehaviour.h"
#include "tutorial/states/TutorialState.h"

namespace Corvana::Casual {

// All is dark but the booster's button, and the hand taps it.
class StateTutorialSimpleBoosterSelect : public TutorialState {
 public:
  static bool IsPossible(const Tutorial& tutorial);  // there is a button, stock, and a square to aim at
  using TutorialState::TutorialState;
  void Enter(IStateMachine&) override;
  void UpdateState(IStateMachine&) override;
  void Exit() override;
  // A move on the step's square. The step starts anew when the board has settled.
  void OnMove(const Hit&) override { ChangeToIdle(); }

 private:
  void OnClickBoosterButtonCalback();
  void ResetBoosterButtonToOriginalLayer();

  Ref<ButtonSimpleBoosterBehaviour> button;
  int siblingIndex = 0;  // of the button in the footer
  bool handTapStarted = false;
  bool isClicked = false;
};

// The hand taps the target, until the booster is fired.
class StateTutorialSimpleBoosterSelectTarget : public TutorialState, public IBoosterTargetingUIObserver {
 public:
  using TutorialState::TutorialState;
  BoardPosition CorrectPosition() const { return tutorial.Positions().front().position; }
  void Enter(IStateMachine&) override;
  void Exit() override;
  void OnValidPositionSelected(BoardPosition) override;
  void OnCommit() override;
};

}  // namespace Corvana::Casual
