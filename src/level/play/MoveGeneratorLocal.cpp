#include "level/play/MoveGeneratorLocal.h"

#include "board/ILevel.h"
#include "board/MoveFinder.h"
#include "foundation/Game.h"
#include "level/states/StatePlayTurnLocal.h"

namespace Corvana::Casual {

void MoveGeneratorLocal::FindMove() {
  if (ILevel::Current().MoveFinder().NoPossibleMovesOnBoard()) return;  // the shuffle asks again
  Game::Instance().StateMachine().ChangeState(std::make_shared<StatePlayTurnLocal>());
}

}  // namespace Corvana::Casual
