#pragma once

#include "foundation/IStateMachine.h"

namespace Corvana::Casual {

// Loads the menu behind the loading screen, at the start and after every level; then shows it, with the pop-ups that
// are due.
class StateLoadMenu : public IState {
 public:
  explicit StateLoadMenu(bool isInitialGameLoad) : isInitialGameLoad(isInitialGameLoad) {}
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  void Begin();
  void Finish(IStateMachine& stateMachine) const;

  bool isInitialGameLoad;  // then the loading screen shows its gauge
  bool hasBegun = false;
};

}  // namespace Corvana::Casual
