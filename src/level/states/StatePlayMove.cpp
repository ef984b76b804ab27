#include "level/states/StatePlayMove.h"

#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "level/states/StateIdle.h"

namespace Corvana::Casual {

void StatePlayMove::Enter(IStateMachine&) {
  startTimeStamp = Time::Fixed();
  Game::Instance().LevelPlay()->AddLock();
}

void StatePlayMove::Exit() { Game::Instance().LevelPlay()->RemoveLock(); }

// The hit is looked up as for a finger: of many touching specials, a tap fires two.
void StatePlayMove::UpdateState(IStateMachine& stateMachine) {
  if (!Time::FixedIsPast(startTimeStamp + AppSettings::kHandTapAnimationDelay)) return;
  LevelPlay& level = *Game::Instance().LevelPlay();
  std::optional<Hit> hit = level.Board().FindTapCubesHit(tapPosition);
  stateMachine.ChangeState(std::make_shared<StateIdle>());
  if (!hit) return level.EnableUserInput();
  hit->SetTapPosition(tapPosition);
  level.RegisterMove(*std::move(hit));
}

}  // namespace Corvana::Casual
