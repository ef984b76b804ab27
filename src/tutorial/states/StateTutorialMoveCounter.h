// A duel's step about the moves of a turn: the level stands still, the countdown alone is bright, and any touch goes
// on.
#pragma once

#include "tutorial/states/TutorialState.h"

namespace Corvana::Casual {

class StateTutorialMoveCounter : public TutorialState {
 public:
  using TutorialState::TutorialState;
  void Enter(IStateMachine&) override;
  void UpdateState(IStateMachine&) override;
  void Exit() override;

 private:
  void Finish();

  std::shared_ptr<const LevelPause> pause;
  bool removeLockNextFrame = false;  // the touch that ends the step must be no move
};

}  // namespace Corvana::Casual
