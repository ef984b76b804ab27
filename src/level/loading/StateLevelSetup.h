// Loads the level, or takes it away, frame by frame. A loaded level goes on with StateLevelSetupFinish, a duel
// once both sides are ready; an unloaded one with the same level again, another one, or the menu.
#pragma once

#include "data/levels/LevelVersion.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class StateLevelSetup : public StagioBase, public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override;
  // For a LevelVersionStore: the running level becomes a try at the first one that was read. Nothing is loaded.
  static void LoadLevelVersionCallBack(const LevelVersions& result);

 private:
  void AfterUnloading(IStateMachine& stateMachine);
};

}  // namespace Corvana::Casual
