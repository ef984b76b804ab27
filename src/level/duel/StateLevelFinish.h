#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// A duel is decided: the music says how, and then the result is shown.
class StateLevelFinish : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  static bool LocalPlayerIsWinner();
  double timeStamp = 0;
};

}  // namespace Corvana::Casual
