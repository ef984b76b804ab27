// A few cubes of one colour: they are collected at once.
#pragma once

#include "board/Hit.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class StateHitMatchSmall : public StagioBase, public IState {
 public:
  explicit StateHitMatchSmall(Hit hit) : hit(std::move(hit)) {}
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  Hit hit;
};

}  // namespace Corvana::Casual
