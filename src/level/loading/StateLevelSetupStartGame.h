#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The curtain rises: header and board come in, and then the banner that begins the game.
class StateLevelSetupStartGame : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  void ShowLevel();
  double startTimeStamp = 0;
  bool ingameUIVisible = false;
  bool bannerIsShown = false;
};

}  // namespace Corvana::Casual
