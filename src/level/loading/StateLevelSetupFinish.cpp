#include "level/loading/StateLevelSetupFinish.h"

#include "foundation/Game.h"
#include "foundation/Loading.h"
#include "level/duel/ExplanationScreenBehaviour.h"
#include "level/loading/StateLevelSetupStartGame.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

void StateLevelSetupFinish::Enter(IStateMachine& stateMachine) {
  Loading::HideCurrent();
  if (const auto& explanation = Game::Instance().LevelPlay()->explanationScreen) return explanation->ShowOKButton();
  stateMachine.ChangeState(std::make_shared<StateLevelSetupStartGame>());
}

}  // namespace Corvana::Casual
