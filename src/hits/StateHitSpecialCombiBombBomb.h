// Two bombs: a block of five by five.
#pragma once

#include "hits/ComboState.h"

namespace Corvana::Casual {

class StateHitSpecialCombiBombBomb : public ComboState {
 public:
  StateHitSpecialCombiBombBomb(Hit hit, BusySquares busySquares)
      : ComboState(std::move(hit), std::move(busySquares), 1.0) {}
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
};

}  // namespace Corvana::Casual
