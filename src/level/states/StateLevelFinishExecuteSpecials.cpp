#include "level/states/StateLevelFinishExecuteSpecials.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "level/states/StateLevelFinishScreenPostLevel.h"

namespace Corvana::Casual {

void StateLevelFinishExecuteSpecials::UpdateState(IStateMachine& stateMachine) {
  constexpr double kSecondsBetween = 0.35;
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.IsPlaying() || !level.IsPast(specialExecutedTimeStamp + kSecondsBetween)) return;
  const std::vector<PieceWhorl*> specials = FindSpecials();
  if (!specials.empty()) {
    Execute(*specials[static_cast<size_t>(level.Random().Next(static_cast<int32_t>(specials.size())))]);
  } else if (level.BoardProcessor().ProcessingIsCompleted() && !level.IsLocked()) {  // a teddy may be on its way
    stateMachine.ChangeState(std::make_shared<StateLevelFinishScreenPostLevel>());
  }
}

std::vector<PieceWhorl*> StateLevelFinishExecuteSpecials::FindSpecials() {
  std::vector<PieceWhorl*> specials;
  for (const Hit& special : Game::Instance().LevelPlay()->Board().GetSpecialHits(true)) {
    PieceWhorl* piece = special.FirstPiece();
    if (!piece->IsMoving() && !piece->IsLocked()) specials.push_back(piece);
  }
  return specials;
}

void StateLevelFinishExecuteSpecials::Execute(PieceWhorl& special) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  Hit hit(special);
  level.Board().RaiseOnHit(hit, false);
  level.BoardProcessor().OnMove(std::move(hit));
  specialExecutedTimeStamp = level.Now();
}

}  // namespace Corvana::Casual
