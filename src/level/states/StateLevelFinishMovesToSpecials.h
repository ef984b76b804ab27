#pragma once

#include <vector>

#include "board/BoardPosition.h"
#include "foundation/IStateMachine.h"

namespace Corvana::Casual {

// Up to three of the moves that are left make a special, one special after the other.
class StateLevelFinishMovesToSpecials : public StagioBase, public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  void UseMoves();
  double moveUpdateTimeStamp = 0;
  std::vector<BoardPosition> targetedPositions;
};

}  // namespace Corvana::Casual
