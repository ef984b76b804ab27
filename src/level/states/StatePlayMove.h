#pragma once

#include "board/MoveMessage.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// A move of a side that has no finger on this screen: the hand taps the cell, or the side's booster strikes there. The
// level waits for it.
class StatePlayMove : public StagioBase, public IState {
 public:
  explicit StatePlayMove(MoveMessage move) : move(std::move(move)) {}  // its hit knows where it is tapped
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;
  void Exit() override;

 private:
  MoveMessage move;
  double startTimeStamp = 0;
};

}  // namespace Corvana::Casual
