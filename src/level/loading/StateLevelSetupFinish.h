#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The level is loaded: takes away what covered it, and goes on with StateLevelSetupStartGame. An explanation
// screen does that itself, when it is closed.
class StateLevelSetupFinish : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
};

}  // namespace Corvana::Casual
