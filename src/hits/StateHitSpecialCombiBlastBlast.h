// Two rockets: the row and the column at once.
#pragma once

#include "hits/ComboState.h"
#include "hits/Sweep.h"

namespace Corvana::Casual {

class StateHitSpecialCombiBlastBlast : public ComboState {
 public:
  StateHitSpecialCombiBlastBlast(Hit hit, BusySquares busySquares);
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
  Sweep sweep;
};

}  // namespace Corvana::Casual
