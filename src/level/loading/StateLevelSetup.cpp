#include "level/loading/StateLevelSetup.h"

#include "foundation/Game.h"
#include "foundation/Loading.h"
#include "foundation/ModalMessageBehaviour.h"
#include "level/loading/StateLevelSetupFinish.h"
#include "level/play/LevelPlay.h"
#include "level/states/StateIdle.h"

namespace Corvana::Casual {

void StateLevelSetup::UpdateState(IStateMachine& stateMachine) {
  LevelLoader& loader = Game::Instance().LevelPlay()->Loader();
  const float progress = loader.Update();
  if (!loader.Failure().empty()) {  // the loading screen stays behind the message
    if (Loading* loading = Game::Instance().Loading()) {
      loading->DisableSpinner();
      loading->DisableText();
    }
    stateMachine.ChangeState(std::make_shared<StateIdle>());
    ModalMessageBehaviour::Open("levelMissingText", "ok", [] { Game::Instance().LevelPlay()->Loader().Unload(); });
  } else if (progress < 1) {
    return;
  } else if (loader.IsLoading()) {
    stateMachine.ChangeState(std::make_shared<StateLevelSetupFinish>());
  } else {
    AfterUnloading(stateMachine);
  }
}

void StateLevelSetup::AfterUnloading(IStateMachine& stateMachine) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  stateMachine.ChangeState(std::make_shared<StateIdle>());
  if (!std::exchange(level.Loader().isReloading, false)) {
    if (!level.Loader().goToMenu) return Loading::HideCurrent();
    return level.Loader().goToMenu();  // which takes the loading screen over
  }
  auto challenge = std::exchange(level.Loader().isReloadingChallenge, nullptr);
  if (!challenge) {
    challenge = GameSparksChallenge::ForSinglePlayer(level.Challenge().levelVersionGUID, level.LevelPosition(),
                                                     level.LevelVersion()->MoveLimit());
  }
  level.Initialize(std::move(challenge));
}

}  // namespace Corvana::Casual
