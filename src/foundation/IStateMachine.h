// States, one of which is current. The machine shares the current state's ownership with whoever made it.
#pragma once

#include <memory>

namespace Corvana::Casual {

class IStateMachine;

class IState {
 public:
  virtual ~IState() = default;
  virtual void Enter(IStateMachine& /*stateMachine*/) {}
  virtual void UpdateState(IStateMachine& /*stateMachine*/) {}  // once a step of the machine
  virtual void Exit() {}
};

class IStateMachine {
 public:
  virtual ~IStateMachine() = default;
  virtual void ChangeState(std::shared_ptr<IState> newState) = 0;  // none leaves the machine idle
  virtual IState* GetCurrentState() const = 0;
  virtual void Update() = 0;
};

}  // namespace Corvana::Casual
