#include "level/loading/StateLevelSetupFinish.h"

#include "foundation/Loading.h"
#include "level/loading/StateLevelSetupStartGame.h"

namespace Corvana::Casual {

void StateLevelSetupFinish::Enter(IStateMachine& stateMachine) {
  Loading::HideCurrent();
  stateMachine.ChangeState(std::make_shared<StateLevelSetupStartGame>());
}

}  // namespace Corvana::Casual
