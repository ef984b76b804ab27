#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The duel is loaded here, and may still be loading on the other device. Each says that it is ready until it has heard
// the same from the other.
class StateLevelSetupWaitForOpponent : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  void MarkAsReady();
  double startTimeStamp = 0;
  double readyTimeStamp = 0;
};

}  // namespace Corvana::Casual
