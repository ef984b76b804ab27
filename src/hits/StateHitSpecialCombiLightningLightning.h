// Two lightnings: the whole board, in square rings that grow from where they met. Nothing stops them.
#pragma once

#include "hits/ComboState.h"

namespace Corvana::Casual {

class StateHitSpecialCombiLightningLightning : public ComboState {
 public:
  StateHitSpecialCombiLightningLightning(Hit hit, BusySquares busySquares)
      : ComboState(std::move(hit), std::move(busySquares), 1.0) {}
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
  bool StrikeRing();  // false if all of it lies beside the board

  Ref<ComboBehavior> effect;
  int radius = 1;  // of the next ring
  double radiusIncreaseTimeStamp = 0;
};

}  // namespace Corvana::Casual
