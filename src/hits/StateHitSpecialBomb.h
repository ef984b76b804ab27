// A bomb: everything around it is struck at once.
#pragma once

#include "hits/HitState.h"

namespace Corvana::Casual {

class StateHitSpecialBomb : public HitState {
 public:
  explicit StateHitSpecialBomb(Hit hit) : HitState(std::move(hit), 0) {}
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
};

}  // namespace Corvana::Casual
