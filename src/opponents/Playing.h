// The level in which a computer player plays. It thinks on the same board that everybody sees.
#pragma once

#include "board/PieceSharedBehavior.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

inline LevelPlay& Playing() { return *Game::Instance().LevelPlay(); }
inline WhorlBoard& TheBoard() { return ILevel::Current().Board(); }
inline bool ShowsSpecial(const PieceWhorl& piece) {  // a cube that carries one
  return piece.SharedBehavior() && piece.SharedBehavior()->IsSpecial();
}

}  // namespace Corvana::Casual
