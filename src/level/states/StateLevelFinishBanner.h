// How a won level ends, state by state:
//
//   StateLevelFinishBanner            "You won!"
//   StateLevelFinishMovesToSpecials   the moves that are left fly to cubes, which become specials
//   StateLevelFinishExecuteSpecials   every special goes off
//   StateLevelFinishScreenPostLevel   the win is recorded, and the reward begins
//
// While the level is paused, they wait.
#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class StateLevelFinishBanner : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  double timeStamp = 0;
  bool bannerIsShown = false;
};

}  // namespace Corvana::Casual
