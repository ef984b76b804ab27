// The local player's turn: a tap on a group of cubes or on a special is a move.
#pragma once

#include "board/BoardPosition.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class StatePlayTurnLocal : public StagioBase, public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  int waitingPieceId = 0;  // tapped while the board was still falling; 0 for none
};

}  // namespace Corvana::Casual
