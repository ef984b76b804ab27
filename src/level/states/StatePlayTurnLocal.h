// The local player's turn, for all its moves: a tap on a group of cubes or on a special is one. A tap that comes a
// moment too early is kept, and takes the tapped piece where it has come to lie: the last one while the board is busy,
// and all whose pieces still fall.
#pragma once

#include <vector>

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class LevelPlay;

class StatePlayTurnLocal : public StagioBase, public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  void PlayNext(LevelPlay& level);

  int keptPieceId = 0;  // of the last tap on a busy board; 0 for none
  double keptUntil = 0;
  std::vector<int> landingPieceIds;  // of the taps that the board has taken and not yet played
};

}  // namespace Corvana::Casual
