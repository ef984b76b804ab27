// A rocket: its two halves sweep its row or its column.
#pragma once

#include "hits/HitState.h"
#include "hits/SpecialBlastBehavior.h"
#include "hits/Sweep.h"

namespace Corvana::Casual {

class StateHitSpecialBlast : public HitState {
 public:
  explicit StateHitSpecialBlast(Hit hit) : HitState(std::move(hit), 0) {}
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;

  PieceWhorl* pieceSpecial = nullptr;
  Ref<SpecialBlastBehavior> rocket;
  Sweep sweep;
};

}  // namespace Corvana::Casual
