// A lightning with a bomb or a rocket: after the build-up the lightning strikes the cubes of its colour, which turn
// into bombs or rockets.
#pragma once

#include "hits/ComboState.h"

namespace Corvana::Casual {

class StateHitSpecialCombiLightning : public ComboState {
 public:
  StateHitSpecialCombiLightning(Hit hit, BusySquares busySquares)
      : ComboState(std::move(hit), std::move(busySquares), 0.666) {}
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
  PieceWhorl& Lightning() const;

  Ref<ComboBehavior> effect;
};

}  // namespace Corvana::Casual
