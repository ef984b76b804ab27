/*
 * Strikes the board in growing square rings around the tapped cell, at least 0.1 seconds apart.
 * Each due call of Work strikes one ring and widens the radius, until a ring has no cell on the
 * board; then the effect is recycled and the hit closed.
 */
#include "hits/StateHitSpecialCombiLightningLightning.h"

#include <algorithm>
#include <cstdlib>

#include "board/WhorlBoard.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {
constexpr double kRadiusIncreaseDelay = 0.1;
}

void StateHitSpecialCombiLightningLightning::Enter(IStateMachine&) {
  effect = &ConsumePair("comboLightningPlusLightning", "comboLightningPlusLightning");
}

void StateHitSpecialCombiLightningLightning::Work(IStateMachine&) {
  if (!ILevel::Current().IsPast(radiusIncreaseTimeStamp + kRadiusIncreaseDelay)) return;
  if (radius == 1) ILevel::Current().ShakeCamera(3.3f, 0.23f, 0.55f);
  if (!StrikeRing()) {
    if (effect) effect->Recycle();
    Close();
  }
  radiusIncreaseTimeStamp = ILevel::Current().Now();
  ++radius;
}

bool StateHitSpecialCombiLightningLightning::StrikeRing() {
  const WhorlBoard& board = ILevel::Current().Board();
  bool isOnBoard = false;
  for (int row = -radius; row <= radius; ++row) {
    for (int column = -radius; column <= radius; ++column) {
      const BoardPosition cell = hit.TapPosition() + BoardPosition{row, column};
      // Only the rim of the square passes: at radius 2 the offset (1, 2) counts, while (1, 1) was
      // struck with the ring before.
      if (std::max(std::abs(row), std::abs(column)) != radius || !board.IsValidPosition(cell)) continue;
      // Empty cells count too, so a ring of holes doesn't end the growth early.
      isOnBoard = true;
      busySquares.Add(cell);  // nothing drops in behind the rings
      if (PieceWhorl* piece = board.GetPiece(cell)) Strike(*piece, kComboSourceId);
    }
  }
  return isOnBoard;
}

}  // namespace Corvana::Casual
