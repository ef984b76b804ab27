// The local player's turn: a tap on a group of cubes or on a special is a move. One that comes a moment too early,
// while the board is busy or the piece still falls, is kept and takes the tapped piece where it has come to lie.
#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class LevelPlay;

class StatePlayTurnLocal : public StagioBase, public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  bool Play(LevelPlay& level, bool mayWait);  // false while the kept tap can't be played

  int keptPieceId = 0;   // of the last tap that hasn't been played; 0 for none
  double keptUntil = 0;  // while the board is busy
};

}  // namespace Corvana::Casual
