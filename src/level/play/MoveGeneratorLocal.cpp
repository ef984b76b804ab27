#include "level/play/MoveGeneratorLocal.h"

#include "board/ILevel.h"
#include "board/MoveFinder.h"
#include "foundation/Game.h"
#include "level/duel/Duel.h"
#include "level/duel/DuelMessages.h"
#include "level/play/LevelPlay.h"
#include "level/states/StatePlayTurnLocal.h"

namespace Corvana::Casual {

void MoveGeneratorLocal::FindMove() {
  if (ILevel::Current().MoveFinder().NoPossibleMovesOnBoard()) return;  // the shuffle asks again
  Game::Instance().StateMachine().ChangeState(std::make_shared<StatePlayTurnLocal>());
}

void MoveGeneratorLocal::MarkAsReadyForPlay() {
  Duel& duel = *Game::Instance().LevelPlay()->Duel();
  if (duel.Connection()) duel.Connection()->Send(MatchIsReadyMessage());
}

}  // namespace Corvana::Casual
