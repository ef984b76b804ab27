#pragma once

#include <vector>

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class PieceWhorl;

// Every special goes off, one by one. It is over when nothing moves any more and none is left, but for those that can't
// be struck where they lie.
class StateLevelFinishExecuteSpecials : public StagioBase, public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  static std::vector<PieceWhorl*> FindSpecials();
  void Execute(PieceWhorl& special);
  double specialExecutedTimeStamp = 0;
};

}  // namespace Corvana::Casual
