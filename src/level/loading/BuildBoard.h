#pragma once

#include "board/Hit.h"

namespace Corvana::Casual {

class LevelPlay;

// Makes the board of a level that is being loaded: its squares and pieces, what may drop in, which groups make a
// special, and the specials that the player has armed.
void BuildBoard(LevelPlay& level);

// Some cube that no tutorial speaks of becomes this special; none when there is no such cube.
PieceWhorl* SetSpecialToRandomPosition(LevelPlay& level, CubeSymbol symbol);

}  // namespace Corvana::Casual
