#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The level has ended. It stays in sight for a moment; then it is left, or begins again if it was lost.
class StateLevelOver : public StagioBase, public IState {
 public:
  explicit StateLevelOver(bool isWon) : isWon(isWon) {}
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  bool isWon;
  double startTimeStamp = 0;
};

}  // namespace Corvana::Casual
