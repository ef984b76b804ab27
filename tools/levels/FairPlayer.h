// Plays a level as a fair person does: takes what serves the targets, makes specials where a group is large enough, and
// fires two together. It sees which group comes next, never the one after, and sometimes overlooks the better move.
#pragma once

#include <optional>

#include "foundation/FastRandom.h"
#include "level/play/LevelPlay.h"
#include "opponents/HiddenBoardProcessor.h"

namespace Corvana::Casual {

class FairPlayer {
 public:
  explicit FairPlayer(int32_t seed) : random(seed) {}
  std::optional<Hit> ChooseMove(LevelPlay& level);  // for LevelPlay::RegisterMove; none on a board without one

 private:
  FastRandom random;
  HiddenBoardProcessor hiddenBoard;
};

}  // namespace Corvana::Casual
