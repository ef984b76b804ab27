#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The game is over and the win recorded. The header makes room for the reward.
class StateLevelFinishScreenPostLevel : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  double timeStamp = 0;
};

}  // namespace Corvana::Casual
