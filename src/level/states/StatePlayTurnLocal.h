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
  void Play(LevelPlay& level);  // the kept tap, unless its piece or the one that makes it a move still falls

  int keptPieceId = 0;  // of the last tap that hasn't been played; 0 for none
  double keptUntil = 0;
};

}  // namespace Corvana::Casual
