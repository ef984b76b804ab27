// What one simulated move has done to the board, so that it can be taken back. HiddenBoardProcessor has six of these
// slots and uses them again and again.
#pragma once

#include <vector>

#include "board/MoveMessage.h"

namespace Corvana::Casual {

struct CubePositionBackup {
  PieceWhorl* cube;
  BoardPosition position;  // where it stood before
};

struct RemoveMatchResult {
  int id = 0;
  MoveMessage move;
  std::vector<BoardPosition> originalMatchPositions;      // of the hit's pieces, in their order
  std::vector<CubePositionBackup> originalCubePositions;  // of what was taken off or moved, in that order
  PieceWhorl* newSpecial = nullptr;                       // the cube that stayed and carries the group's special
  bool isForImpactCalculation = false;
  int points = 0;  // what the blockers that it would break are worth

  void AddCubePosition(PieceWhorl& cube, BoardPosition position) { originalCubePositions.push_back({&cube, position}); }
  void Clear() {  // the lists keep their memory
    originalMatchPositions.clear();
    originalCubePositions.clear();
    newSpecial = nullptr;
    isForImpactCalculation = false;
    points = 0;
  }
};

}  // namespace Corvana::Casual
