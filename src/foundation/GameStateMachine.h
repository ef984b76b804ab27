#pragma once

#include "foundation/IStateMachine.h"

namespace Corvana::Casual {

// A state may change to another from within its own operations, also while it is being entered: the later change wins.
class GameStateMachine : public IStateMachine {
 public:
  void ChangeState(std::shared_ptr<IState> newState) override;
  IState* GetCurrentState() const override { return currentState.get(); }
  void Update() override;

 private:
  std::shared_ptr<IState> currentState;
};

}  // namespace Corvana::Casual
