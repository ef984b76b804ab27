#include "level/states/StateLevelFinishMovesToSpecials.h"

#include <algorithm>

#include "foundation/Game.h"
#include "level/effects/MovesToSpecialTrailBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"
#include "level/states/StateLevelFinishExecuteSpecials.h"

namespace Corvana::Casual {

namespace {
constexpr int kMovesForSpecial = 3;
constexpr double kSecondsBetween = 0.2;
constexpr double kSecondsToArrive = 0.3;
}  // namespace

void StateLevelFinishMovesToSpecials::UpdateState(IStateMachine& stateMachine) {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.IsPlaying()) return;
  if (level.MovesRemainingInTurn() > 0) {
    if (level.IsPast(moveUpdateTimeStamp + kSecondsBetween)) UseMoves();
  } else if (level.IsPast(moveUpdateTimeStamp + kSecondsToArrive)) {
    stateMachine.ChangeState(std::make_shared<StateLevelFinishExecuteSpecials>());
  }
}

void StateLevelFinishMovesToSpecials::UseMoves() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.SetTurnMoveCount(level.TurnMoveCount() + std::min(level.MovesRemainingInTurn(), kMovesForSpecial));
  level.HeaderSinglePlayer()->UpdateMoves();
  MovesToSpecialTrailBehaviour::Spawn(targetedPositions);
  moveUpdateTimeStamp = level.Now();
}

}  // namespace Corvana::Casual
