#pragma once

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// The curtain rises: header and board come in, and then the banner that begins the game. A duel has none, and begins at
// once.
class StateLevelSetupStartGame : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  void ShowLevel();
  static void ShowSinglePlayerInterface();
  static void StartDuel();
  double startTimeStamp = 0;
  bool ingameUIVisible = false;
  bool gameIsStarted = false;
};

}  // namespace Corvana::Casual
