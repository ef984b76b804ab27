#include "hits/Sweep.h"

#include <algorithm>

#include "board/WhorlBoard.h"
#include "hits/HitState.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {

constexpr double kRadiusIncreaseDelay = 0.0376;  // about as long as a rocket needs for a cell

BoardPosition CellOf(const Sweep::Arm& arm, int radius) {
  return {arm.centre.row + arm.step.row * radius, arm.centre.column + arm.step.column * radius};
}

}  // namespace

bool Sweep::HasEnded(const Arm& arm, int ring) const {
  return arm.isStopped || !ILevel::Current().Board().IsValidPosition(CellOf(arm, ring));
}

bool Sweep::HasEnded(int ring) const {
  return std::all_of(arms.begin(), arms.end(), [&](const Arm& arm) { return HasEnded(arm, ring); });
}

void Sweep::KeepSquaresBusy(BusySquares& busySquares) const {
  for (const Arm& arm : arms) {
    for (int ring = 1; !HasEnded(arm, ring); ++ring) {
      busySquares.Add(CellOf(arm, ring));
      const SquareWhorl* square = ILevel::Current().Board().GetSquare(CellOf(arm, ring));
      if (square && square->IsBlocking()) break;
    }
  }
}

bool Sweep::Advance(const std::function<void()>& inFirstRing) {
  if (!ILevel::Current().IsPast(radiusIncreaseTimeStamp + kRadiusIncreaseDelay)) return true;
  if (radius == 1) inFirstRing();
  if (HasEnded(radius)) return false;
  for (Arm& arm : arms) {
    if (!HasEnded(arm, radius)) Strike(arm);
  }
  radiusIncreaseTimeStamp = ILevel::Current().Now();
  ++radius;
  return true;
}

// An empty cell, or one whose piece belongs to another effect, never stops an arm.
void Sweep::Strike(Arm& arm) {
  const WhorlBoard& board = ILevel::Current().Board();
  const BoardPosition cell = CellOf(arm, radius);
  PieceWhorl* piece = board.GetPiece(cell);
  if (!piece || piece->IsLocked()) return;
  arm.isStopped = board.GetSquare(cell)->IsBlocking();
  Casual::Strike(*piece, arm.specialSourceId);
  if (arm.isStopped && arm.stopRocket) arm.stopRocket();
}

}  // namespace Corvana::Casual
