#include "opponents/HiddenBoardProcessor.h"

#include <algorithm>

#include "board/ILevel.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "pieces/PieceCube.h"

namespace Corvana::Casual {

namespace {

WhorlBoard& TheBoard() { return ILevel::Current().Board(); }

}  // namespace

bool HiddenBoardProcessor::RemoveMatchUpdateBoard(const MoveMessage& move) {
  if (results.size() == kMostMoves) {
    Log::Error("RemoveMatchUpdateBoard: no empty MoveProcessResult slots available.");
    return false;
  }
  RemoveMatchResult& result = results.emplace_back();
  result.move = move;
  RaiseOnHiddenHit(result, false);
  RemoveMatch(result);
  LetPiecesFall(result);
  return true;
}

bool HiddenBoardProcessor::RollbackMatch() {
  if (results.empty()) throw ArgumentError("there is no move to take back");
  RemoveMatchResult& result = results.back();
  for (auto moved = result.moved.rbegin(); moved != result.moved.rend(); ++moved) {
    const BoardPosition now = moved->piece->Position();
    if (TheBoard().GetPiece(now) == moved->piece) TheBoard().EmptyCell(now);
    TheBoard().SetPiece(*moved->piece, moved->from);
  }
  if (result.newSpecial) static_cast<PieceCubeBehavior*>(result.newSpecial->SharedBehavior())->ConvertRegularCube();
  RaiseOnHiddenHit(result, true);
  results.pop_back();
  return results.empty();
}

void HiddenBoardProcessor::RaiseOnHiddenHit(RemoveMatchResult& result, bool rollback) {
  const Hit& hit = result.move.hit;
  std::vector<BoardPosition> told;
  for (const Hit::Struck& struck : hit.Pieces()) told.push_back(struck.position);
  const auto tell = [&](PieceWhorl& piece, auto ask, auto undo) {
    if (rollback) return (piece.*undo)(hit);
    const std::optional<HiddenHitResult> answer = (piece.*ask)(hit);
    if (!answer) return;
    result.points += answer->points;
    if (answer->removeFromBoard) TakeOff(result, piece);
  };
  for (const auto& [position, piece] : hit.Pieces()) {
    const SquareWhorl* square = TheBoard().GetSquare(position);
    if (square && square->CanCollectPiece()) {
      for (const BoardPosition beside : {position.Above(), position.Below(), position.Right(), position.Left()}) {
        if (std::find(told.begin(), told.end(), beside) != told.end()) continue;
        told.push_back(beside);
        PieceWhorl* neighbour = TheBoard().GetPiece(beside);
        if (!neighbour) continue;
        tell(*neighbour, &PieceWhorl::OnHiddenAdjacentHit, &PieceWhorl::OnRollbackHiddenAdjacentHit);
      }
    }
    tell(*piece, &PieceWhorl::OnHiddenHit, &PieceWhorl::OnRollbackHiddenHit);
  }
}

void HiddenBoardProcessor::TakeOff(RemoveMatchResult& result, PieceWhorl& piece) {
  if (TheBoard().GetPiece(piece.Position()) != &piece) return;
  result.moved.push_back({&piece, piece.Position()});
  TheBoard().EmptyCell(piece.Position());
}

void HiddenBoardProcessor::RemoveMatch(RemoveMatchResult& result) {
  const Hit& hit = result.move.hit;
  const CubeSymbol symbol = hit.IsCube() ? hit.GetSpecialReturnPieceSymbol() : CubeSymbol::Default;
  for (const auto& [position, piece] : hit.Pieces()) {
    result.matchPositions.push_back(position);
    if (piece->SharedBehavior() && piece->SharedBehavior()->IsSpecial()) continue;
    auto* cube = dynamic_cast<PieceCubeBehavior*>(piece->SharedBehavior());
    if (cube && symbol != CubeSymbol::Default && position == hit.TapPosition()) {
      cube->ConvertToCubedSpecial(symbol, true);
      result.newSpecial = piece;
    } else {
      TakeOff(result, *piece);
    }
  }
}

void HiddenBoardProcessor::LetPiecesFall(RemoveMatchResult& result) {
  const auto canHoldPiece = [](const SquareWhorl* square) {
    return square && square->CanMovePiece() && square->CanContainPiece();
  };
  for (int column = 0; column < TheBoard().Columns(); ++column) {
    for (int row = 0; row < TheBoard().Rows(); ++row) {
      const BoardPosition gap{row, column};
      if (TheBoard().GetPiece(gap) || !canHoldPiece(TheBoard().GetSquare(gap))) continue;
      for (BoardPosition above = gap.Above(); above.row < TheBoard().Rows(); above = above.Above()) {
        const SquareWhorl* square = TheBoard().GetSquare(above);
        if (SquareWhorl::IsHole(square) && (!square || square->Tag() == "hole")) continue;
        if (!canHoldPiece(square)) break;
        PieceWhorl* piece = TheBoard().GetPiece(above);
        if (!piece) continue;
        TakeOff(result, *piece);
        TheBoard().SetPiece(*piece, gap);
        break;
      }
    }
  }
}

}  // namespace Corvana::Casual
