#pragma once

#include "board/BoardPosition.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// A move of a side that has no finger on this screen. The level waits for it.
class StatePlayMove : public StagioBase, public IState {
 public:
  explicit StatePlayMove(BoardPosition tapPosition) : tapPosition(tapPosition) {}
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;
  void Exit() override;

 private:
  BoardPosition tapPosition;
  double startTimeStamp = 0;
};

}  // namespace Corvana::Casual
