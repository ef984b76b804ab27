// Every step begins here: the board is held until it is at rest, then the state for the step's kind takes over. A step
// that can't be done any more, since what fell in left no move on its squares, ends as if it were done.
#pragma once

#include "tutorial/states/TutorialState.h"

namespace Corvana::Casual {

class StateTutorialInitialize : public TutorialState {
 public:
  using TutorialState::TutorialState;
  void Enter(IStateMachine&) override { renderer.boardLock.Take(); }
  void UpdateState(IStateMachine&) override;

 private:
  double InitialDelay() const;
  bool CanBeDone() const;
  void Skip();
  void Present();
};

}  // namespace Corvana::Casual
