#include "hits/Strikes.h"

#include <cstdlib>

#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "board/Placeholders.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual {

PieceSharedBehavior& ViewOf(const PieceWhorl& piece) {
  if (!piece.SharedBehavior()) throw MissingError("a " + piece.Tag() + " was hit that has no view");
  return *piece.SharedBehavior();
}

ICube* CubeOf(const PieceWhorl& piece) { return dynamic_cast<ICube*>(piece.SharedBehavior()); }

void Seize(PieceWhorl& piece) {
  if (piece.IsMoving() && piece.IsLocked()) ViewOf(piece).ForceCompleteMovement();
  ILevel::Current().BoardProcessor().CompleteSinglePieceMove(piece);
  piece.SetIsLocked(true);
}

void Credit(const PieceWhorl& cleared) {
  ILevel::Current().ChargeBoosterWhenNeeded(cleared);
  ILevel::Current().DeliverPoints(cleared);
  ILevel::Current().PieceCollectManager().AddCredit(cleared.Points());
}

Earnings::Earnings() : before(ILevel::Current().PieceCollectManager().Credited()) {}

int Earnings::Sum() const { return ILevel::Current().PieceCollectManager().Credited() - before; }

void Collect(PieceWhorl& cube) {
  Credit(cube);
  ILevel::Current().BoardProcessor().TakeOffBoard(cube);
  cube.SetIsLocked(true);
  ViewOf(cube).CollectPiece(true);
}

void UnCube(PieceWhorl& cubedSpecial) {
  Credit(cubedSpecial);
  if (ICube* cube = CubeOf(cubedSpecial)) cube->UnCubeSpecial();
}

namespace {

void StrikeAnyway(PieceWhorl& piece, int specialSourceId) {
  ILevel& level = ILevel::Current();
  const SquareWhorl* square = level.Board().GetSquare(piece.Position());
  const bool isReached = square && square->CanCollectPiece();  // asked first: the strike may blow the cover away
  Hit strike(piece);
  strike.SetSpecialSourceID(specialSourceId);
  level.Board().RaiseOnHit(strike, false);
  if (!isReached) return;
  if (piece.Tag() == "cubePiece") {
    Collect(piece);
  } else if (piece.TagStartsWith("special")) {
    level.BoardProcessor().OnMove(std::move(strike));
  } else if (piece.TagStartsWith("cubeSpecial")) {
    UnCube(piece);
  }
}

// What falls through an empty cell at this moment is struck, too.
PieceWhorl* FindFallingPieceAt(BoardPosition cell) {
  constexpr float kNearest = 0.01f;
  constexpr float kFarthest = 0.13f;
  ILevel& level = ILevel::Current();
  const SquareWhorl* below = level.Board().GetSquare(cell.Below());
  PieceWhorl* falling = below ? below->WaitingForPiece() : nullptr;
  if (!falling || !falling->SceneNode()) return nullptr;
  const Vec3 place = level.BoardView().GetDefaultPiecePosition(cell);
  const float distance = (falling->SceneNode()->WorldPosition() - place).Length();
  return distance > kNearest && distance < kFarthest ? falling : nullptr;
}

}  // namespace

void Strike(PieceWhorl& piece, int specialSourceId) {
  if (!piece.IsLocked()) StrikeAnyway(piece, specialSourceId);
}

void Strike(BoardPosition cell, int specialSourceId) {
  WhorlBoard& board = ILevel::Current().Board();
  if (PieceWhorl* piece = board.GetPiece(cell)) return Strike(*piece, specialSourceId);
  PieceEmpty nothing;
  nothing.SetPosition(cell);
  Hit strike(nothing);
  strike.SetSpecialSourceID(specialSourceId);
  board.RaiseOnHit(strike, false);
}

void StrikeBlock(BoardPosition centre, int radius, int specialSourceId) {
  const WhorlBoard& board = ILevel::Current().Board();
  for (int row = -radius; row <= radius; ++row) {
    for (int column = -radius; column <= radius; ++column) {
      const BoardPosition cell = centre + BoardPosition{row, column};
      const SquareWhorl* square = board.GetSquare(cell);
      const bool isSheltered = square && square->IsBlocking() && std::abs(row) + std::abs(column) > radius;
      if (isSheltered) continue;
      if (PieceWhorl* piece = board.GetPiece(cell)) {
        Strike(*piece, specialSourceId);
      } else if (PieceWhorl* falling = FindFallingPieceAt(cell)) {
        StrikeAnyway(*falling, specialSourceId);
      }
    }
  }
}

}  // namespace Corvana::Casual
