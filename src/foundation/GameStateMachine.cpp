#include "foundation/GameStateMachine.h"

namespace Corvana::Casual {

// Each operation keeps the state that it calls: the state may replace itself, and must outlive its own call.

void GameStateMachine::ChangeState(std::shared_ptr<IState> newState) {
  const auto left = currentState;
  if (left) left->Exit();
  currentState = newState;
  if (newState) newState->Enter(*this);
}

void GameStateMachine::Update() {
  const auto current = currentState;
  if (current) current->UpdateState(*this);
}

}  // namespace Corvana::Casual
