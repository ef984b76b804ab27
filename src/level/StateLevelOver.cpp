#include "level/StateLevelOver.h"

#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/LevelPlay.h"
#include "level/StateIdle.h"

namespace Corvana::Casual {

void StateLevelOver::Enter(IStateMachine&) { startTimeStamp = Time::Fixed(); }

void StateLevelOver::UpdateState(IStateMachine& stateMachine) {
  constexpr double kSeconds = 2.5;
  if (!Time::FixedIsPast(startTimeStamp + kSeconds)) return;
  stateMachine.ChangeState(std::make_shared<StateIdle>());
  LevelLoader& loader = Game::Instance().LevelPlay()->Loader();
  loader.isReloading = !isWon;
  loader.Unload();
}

}  // namespace Corvana::Casual
