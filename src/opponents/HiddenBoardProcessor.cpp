/*
 * Plays moves on the real board and undoes them from a record of where each piece lay. The slots
 * form a stack: each move takes the next one, TakeOff writes the old positions into it, and
 * RollbackMatch empties the latest. RemoveMatchUpdateBoard leaves its move standing, so that
 * others can be tried on top, and its caller has to roll it back. GetMoveImpact uses the same
 * stack but rolls back by itself; it lets nothing fall and follows the chain of specials only to
 * count it.
 */
#include "opponents/HiddenBoardProcessor.h"

#include <algorithm>
#include <ranges>

#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "opponents/Playing.h"
#include "pieces/PieceCube.h"

namespace Corvana::Casual {

namespace {

// Those that a duel drops in, at the bottom of their columns. Each counts once more for every other one above it.
int CountAlienBlockers(const WhorlBoard& board) {
  // Blockers, blockers, a cube and a blocker, one row each from the bottom, add 1, 2, 0 and 2,
  // which makes 5. Empty cells are skipped, so a blocker above cleared cells counts as being at
  // the bottom. A column whose lowest piece is something else adds nothing.
  int count = 0;
  for (int column = 0; column < board.Columns(); ++column) {
    int atBottom = 0;
    bool isBottom = true;
    for (int row = 0; row < board.Rows() && (isBottom || atBottom > 0); ++row) {
      const PieceWhorl* piece = board.GetPiece({row, column});
      if (!piece) continue;
      const bool isAlien = piece->CloneTag() == "alienBlocker";
      isBottom = isBottom && isAlien;
      if (isBottom) ++atBottom;
      if (isAlien) count += atBottom;
    }
  }
  return count;
}

}  // namespace

SpecialKind SpecialOf(const PieceWhorl& piece) {
  const std::string_view tag = piece.Tag();
  if (!tag.starts_with("special") && !tag.starts_with("cubeSpecial")) return SpecialKind::None;
  // The first letter is left out because it is small in "specialBomb" and a capital in
  // "cubeSpecialBomb".
  if (tag.ends_with("pecialBomb")) return SpecialKind::Bomb;
  if (tag.ends_with("BlastHorizontal")) return SpecialKind::BlastHorizontal;
  if (tag.ends_with("BlastVertical")) return SpecialKind::BlastVertical;
  return tag.find("pecialLightning") != tag.npos ? SpecialKind::Lightning : SpecialKind::None;
}

HiddenBoardProcessor::HiddenBoardProcessor() {
  for (int id = 0; RemoveMatchResult & result : moveProcessResults) result.id = id++;
}

RemoveMatchResult* HiddenBoardProcessor::GetNextEmptyRemoveMatchResult(const MoveMessage& move) {
  if (slotsInUse == kMostMoves) {
    Log::Error("RemoveMatchUpdateBoard: no empty MoveProcessResult slots available.");
    return nullptr;
  }
  // Fetched anew for each move, and RollbackMatch relies on it still being the same board.
  board = &TheBoard();
  RemoveMatchResult& result = moveProcessResults[slotsInUse++];
  result.move = move;
  return &result;
}

// --- Trying a move ---------------------------------------------------------------------------------------------------

const RemoveMatchResult* HiddenBoardProcessor::RemoveMatchUpdateBoard(const MoveMessage& move) {
  RemoveMatchResult* result = GetNextEmptyRemoveMatchResult(move);
  if (!result) return nullptr;
  // The pieces are told while all of them still lie in their places, as neighbours are looked up
  // on the board. Falling comes last, since it fills the gaps that the first two steps leave.
  RaiseOnHiddenHit(*result, false);
  RemoveMatch(*result);
  LetPiecesFall(*result);
  return result;
}

bool HiddenBoardProcessor::RollbackMatch() {
  if (slotsInUse == 0) throw ArgumentError("there is no move to take back");
  RemoveMatchResult& result = moveProcessResults[--slotsInUse];
  // Newest first: a fallen piece leaves the gap before the piece that was removed from there
  // returns to it.
  for (const auto& [piece, position] : std::views::reverse(result.originalCubePositions)) {
    // A piece that was taken off has a position too, so the cell is emptied only if this very
    // piece is in it.
    if (board->GetPiece(piece->Position()) == piece) board->EmptyCell(piece->Position());
    board->SetPiece(*piece, position);
    if (result.isForImpactCalculation) piece->OnRollbackHiddenHit(result.move.hit);
  }
  // The tapped cube was never taken off but converted in its place, so the list above doesn't hold
  // it.
  if (result.newSpecial) static_cast<PieceCubeBehavior*>(result.newSpecial->SharedBehavior())->ConvertRegularCube();
  // Only now, with the pieces back, does the search for neighbours start from the same layout as
  // when the hit was raised.
  if (!result.isForImpactCalculation) RaiseOnHiddenHit(result, true);
  result.Clear();
  return slotsInUse == 0;
}

void HiddenBoardProcessor::RaiseOnHiddenHit(RemoveMatchResult& result, bool rollback) {
  const Hit& hit = result.move.hit;
  told.clear();
  // Struck cells count as told from the start, so no struck piece is also told as a neighbour.
  // Each other cell is told once: with (0,0), (0,1) and (1,0) struck, (1,1) borders on two of
  // them.
  for (const Hit::Struck& struck : hit.Pieces()) told.push_back(struck.position);
  const auto tell = [&](PieceWhorl& piece, auto ask, auto undo) {
    if (rollback) return (piece.*undo)(hit);
    const std::optional<HiddenHitResult> answer = (piece.*ask)(hit);
    if (!answer) return;
    result.points += answer->points;
    if (answer->removeFromBoard) TakeOff(result, piece);
  };
  for (const auto& [position, piece] : hit.Pieces()) {
    const SquareWhorl* square = board->GetSquare(position);
    if (square && square->CanCollectPiece()) {
      for (const BoardPosition beside : {position.Above(), position.Below(), position.Right(), position.Left()}) {
        if (std::find(told.begin(), told.end(), beside) != told.end()) continue;
        told.push_back(beside);
        PieceWhorl* neighbour = board->GetPiece(beside);
        if (!neighbour) continue;
        tell(*neighbour, &PieceWhorl::OnHiddenAdjacentHit, &PieceWhorl::OnRollbackHiddenAdjacentHit);
      }
    }
    tell(*piece, &PieceWhorl::OnHiddenHit, &PieceWhorl::OnRollbackHiddenHit);
  }
}

void HiddenBoardProcessor::TakeOff(RemoveMatchResult& result, PieceWhorl& piece) {
  // A piece that has already left its cell isn't recorded a second time, which would give
  // RollbackMatch a wrong position.
  if (board->GetPiece(piece.Position()) != &piece) return;
  result.AddCubePosition(piece, piece.Position());
  piece.SetIsOnBoard(false);
  board->EmptyCell(piece.Position());
}

void HiddenBoardProcessor::RemoveMatch(RemoveMatchResult& result) {
  const Hit& hit = result.move.hit;
  for (const auto& [position, piece] : hit.Pieces()) {
    result.originalMatchPositions.push_back(position);
    // Specials, and pieces that show one, stay on the board here; only their position is noted.
    if (piece->TagStartsWith("special") || ShowsSpecial(*piece)) continue;
    auto* cube = dynamic_cast<PieceCubeBehavior*>(piece->SharedBehavior());
    // The tapped cube turns into the new special instead of leaving, and is remembered so that
    // RollbackMatch can convert it back.
    if (cube && hit.WillSpawnReturnPiece() && position == hit.TapPosition()) {
      cube->ConvertToCubedSpecial(hit.GetSpecialReturnPieceSymbol(), true);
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
  const Hit& hit = result.move.hit;
  // One column more on either side, because a neighbour there may have been taken off by the hit.
  for (int column = hit.ColumnMin() - 1; column <= hit.ColumnMax() + 1; ++column) {
    // From the bottom up, so that pieces keep their order: with rows 0 and 1 empty, the piece of
    // row 2 goes to 0 and that of row 3 to 1.
    for (int row = 0; row < board->Rows(); ++row) {
      const BoardPosition gap{row, column};
      if (board->GetPiece(gap) || !canHoldPiece(board->GetSquare(gap))) continue;
      for (BoardPosition above = gap.Above(); above.row < board->Rows(); above = above.Above()) {
        const SquareWhorl* square = board->GetSquare(above);
        // Pieces fall through holes and missing squares, but a square that can't hold or move a
        // piece ends the search and the gap stays.
        if (!square || square->Tag() == "hole") continue;
        if (!canHoldPiece(square)) break;
        PieceWhorl* piece = board->GetPiece(above);
        if (!piece) continue;
        // Records the old position for RollbackMatch before SetPiece changes it.
        TakeOff(result, *piece);
        board->SetPiece(*piece, gap);
        break;
      }
    }
  }
}

// --- What a move is worth --------------------------------------------------------------------------------------------

int HiddenBoardProcessor::GetMoveImpact(const MoveMessage& move) {
  RemoveMatchResult* result = GetNextEmptyRemoveMatchResult(move);
  if (!result) return 0;
  // Tells RollbackMatch to undo the hit piece by piece, as GetCubeImpact raises it, and not for
  // the group with its neighbours.
  result->isForImpactCalculation = true;
  int impact = 0;
  for (const auto& [position, piece] : move.hit.Pieces()) {
    const bool becomesSpecial = piece->ID() == move.TapPieceId() && move.hit.WillSpawnReturnPiece();
    // The cube that becomes a special stays and counts its multiplier, as does one that an earlier
    // special in the group has already cleared.
    impact += becomesSpecial || !piece->IsOnBoard() ? piece->Multiplier() : GetCubeImpact(*result, piece);
  }
  // Counted while the cleared cells are still empty. On a board of 9 rows a single blocker at the
  // bottom adds 7.
  impact += (board->Rows() - 2) * CountAlienBlockers(*board);
  RollbackMatch();
  return impact;
}

int HiddenBoardProcessor::GetCubeImpact(RemoveMatchResult& result, PieceWhorl* piece) {
  if (!piece || !piece->IsOnBoard()) return 0;
  if (const std::optional<HiddenHitResult> answer = piece->OnHiddenHit(Hit())) result.points += answer->points;
  // Off the board before its special is followed: two bombs side by side would otherwise set each
  // other off without end.
  TakeOff(result, *piece);
  if (piece->Tag() == "cubePiece") return piece->Multiplier();
  switch (SpecialOf(*piece)) {
    case SpecialKind::Bomb:
      return GetBombPointsImpact(result, piece->Position());
    case SpecialKind::BlastHorizontal:
    case SpecialKind::BlastVertical:
      return GetBlastPointsImpact(result, piece->Position(), SpecialOf(*piece) == SpecialKind::BlastHorizontal);
    case SpecialKind::Lightning:
      return GetLightningPointsImpact(result);
    case SpecialKind::None:
      break;
  }
  return 0;
}

int HiddenBoardProcessor::GetBombPointsImpact(RemoveMatchResult& result, BoardPosition position) {
  // The 1 stands for the bomb itself, whose own cell is empty by now and adds 0. Amid eight plain
  // cubes with multiplier 1 the result is 9.
  int impact = 1;
  for (int row = -1; row <= 1; ++row) {
    for (int column = -1; column <= 1; ++column) {
      impact += GetCubeImpact(result, board->GetPiece(position + BoardPosition{row, column}));
    }
  }
  return impact;
}

int HiddenBoardProcessor::GetBlastPointsImpact(RemoveMatchResult& result, BoardPosition position, bool isHorizontal) {
  const BoardPosition step = isHorizontal ? BoardPosition{0, -1} : BoardPosition{1, 0};
  int impact = 1;
  BoardPosition first = position + step, second = position - step;
  // Runs until both ends have left the board. In a row of 7, from column 2, that takes four
  // rounds, though the left end is outside after two.
  while (board->IsValidPosition(first) || board->IsValidPosition(second)) {
    impact += GetCubeImpact(result, board->GetPiece(first));
    impact += GetCubeImpact(result, board->GetPiece(second));
    first = first + step;
    second = second - step;
  }
  return impact;
}

int HiddenBoardProcessor::GetLightningPointsImpact(RemoveMatchResult& result) {
  int impact = 1;
  // The colour is that of the move's hit, not of the lightning. Pieces that were cleared before
  // add 0.
  for (PieceWhorl* piece : board->GetPiecesOfColor(result.move.hit.PieceColor())) {
    impact += GetCubeImpact(result, piece);
  }
  return impact;
}

}  // namespace Corvana::Casual
