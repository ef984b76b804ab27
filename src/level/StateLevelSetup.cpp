#include "level/StateLevelSetup.h"

#include "foundation/Game.h"
#include "level/LevelPlay.h"
#include "level/StateIdle.h"
#include "level/StateLevelSetupStartGame.h"

namespace Corvana::Casual {

void StateLevelSetup::UpdateState(IStateMachine& stateMachine) {
  LevelLoader& loader = Game::Instance().LevelPlay()->Loader();
  if (loader.Update() < 1) return;
  if (loader.IsLoading()) {
    stateMachine.ChangeState(std::make_shared<StateLevelSetupStartGame>());
  } else {
    AfterUnloading(stateMachine);
  }
}

void StateLevelSetup::AfterUnloading(IStateMachine& stateMachine) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  stateMachine.ChangeState(std::make_shared<StateIdle>());
  if (!std::exchange(level.Loader().isReloading, false)) return;
  auto challenge = std::exchange(level.Loader().isReloadingChallenge, nullptr);
  if (!challenge) {
    challenge = GameSparksChallenge::ForSinglePlayer(level.Challenge().levelVersionGUID, level.LevelPosition(),
                                                     level.LevelVersion()->MoveLimit());
  }
  level.Initialize(std::move(challenge));
}

}  // namespace Corvana::Casual
