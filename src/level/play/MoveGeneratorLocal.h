// The local player's moves: taps on the board.
#pragma once

#include "foundation/StagioBase.h"
#include "level/play/IMoveGenerator.h"

namespace Corvana::Casual {

class MoveGeneratorLocal : public StagioBase, public IMoveGenerator {
 public:
  void FindMove() override;
  void MarkAsReadyForPlay() override;
};

}  // namespace Corvana::Casual
