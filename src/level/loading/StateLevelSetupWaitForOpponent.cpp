#include "level/loading/StateLevelSetupWaitForOpponent.h"

#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/duel/Duel.h"
#include "level/loading/StateLevelSetupFinish.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

void StateLevelSetupWaitForOpponent::Enter(IStateMachine&) {
  startTimeStamp = Time::Fixed();
  MarkAsReady();
}

void StateLevelSetupWaitForOpponent::MarkAsReady() {
  readyTimeStamp = Time::Fixed();
  for (LevelPlayPlayer* side : Game::Instance().LevelPlay()->Sides()) side->MoveGenerator().MarkAsReadyForPlay();
}

void StateLevelSetupWaitForOpponent::UpdateState(IStateMachine& stateMachine) {
  constexpr double kPatience = 10, kShortestLoading = 2.5, kSecondsBetween = 1;
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (level.RemotePlayer().MoveGenerator().IsReadyForPlay()) {
    if (level.Loader().SecondsSinceLoadStarted() < kShortestLoading) return;
    MarkAsReady();  // once more: the opponent may not have listened before
    stateMachine.ChangeState(std::make_shared<StateLevelSetupFinish>());
  } else if (Time::FixedIsPast(startTimeStamp + kPatience)) {
    level.Duel()->HandlePlayerDisconnect(true);
  } else if (Time::FixedIsPast(readyTimeStamp + kSecondsBetween)) {
    MarkAsReady();
  }
}

}  // namespace Corvana::Casual
