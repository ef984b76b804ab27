#include "opponents/MoveTrials.h"

#include <algorithm>
#include <cstdlib>

#include "opponents/Playing.h"

namespace Corvana::Casual {

namespace {

bool Reaches(const PieceWhorl& special, BoardPosition position) {
  const BoardPosition away = position - special.Position();
  switch (SpecialOf(special)) {
    case SpecialKind::Bomb:
      return std::abs(away.row) <= 1 && std::abs(away.column) <= 1;
    case SpecialKind::BlastHorizontal:
      return away.row == 0;
    case SpecialKind::BlastVertical:
      return away.column == 0;
    case SpecialKind::Lightning:
      return true;
    case SpecialKind::None:
      break;
  }
  return false;
}

bool AnotherSpecialReachesTap(const MoveMessage& move) {
  const int tapped = move.TapPieceId();
  return std::ranges::any_of(move.hit.Pieces(), [&](const Hit::Struck& struck) {
    return struck.piece->ID() != tapped && Reaches(*struck.piece, move.hit.TapPosition());
  });
}

}  // namespace

bool IsLarge(const Hit& hit) { return hit.IsCube() && hit.WillSpawnReturnPiece(); }

// --- What comes of a move -------------------------------------------------------------------------------------------

MoveResult MoveTrials::GetMoveResult(const MoveMessage& move, const RemoveMatchResult& tried) const {
  const bool isLarge = IsLarge(move.hit);
  if (HoldsSpecial(move.hit)) {
    return isLarge && AnotherSpecialReachesTap(move) ? MoveResult::ExecuteLongSpecialMatchAndSpawnedSpecial
                                                     : MoveResult::ExecuteSpecialMatch;
  }
  int specialGroups = 0, longGroups = 0;
  std::vector<Hit> seen;
  for (const BoardPosition position : tried.originalMatchPositions) {
    if (std::ranges::any_of(seen, [&](const Hit& group) { return group.Contains(position); })) continue;
    std::optional<Hit> group = TheBoard().FindTapCubesHit(position);
    if (!group || group->Count() < 2) continue;
    if (HoldsSpecial(*group)) {
      if (IsLarge(*group)) return MoveResult::CreateLongSpecialMatch;
      ++specialGroups;
    } else if (IsLarge(*group)) {
      ++longGroups;
    }
    seen.push_back(*std::move(group));
  }
  if (specialGroups > 0 && longGroups > 0) return MoveResult::CreateSpecialMatchAndLongMatch;
  if (longGroups > 0) return longGroups > 1 ? MoveResult::CreateLongMatchMultiple : MoveResult::CreateLongMatch;
  if (specialGroups > 0) {
    return specialGroups > 1 ? MoveResult::CreateSpecialMatchMultiple : MoveResult::CreateSpecialMatch;
  }
  return isLarge ? MoveResult::ExecuteLongMatch : MoveResult::ExecuteMatch;
}

MoveSelection MoveTrials::GetMoveSelection(MoveMessage move, BoardPosition tapPosition) {
  move.hit.SetTapPosition(tapPosition);
  MoveSelection selection{.tapPosition = tapPosition, .move = std::move(move)};
  if (const RemoveMatchResult* tried = hiddenBoard.RemoveMatchUpdateBoard(selection.move)) {
    selection.points[0] = GetMoveImpact(selection.move);
    selection.result = GetMoveResult(selection.move, *tried);
    hiddenBoard.RollbackMatch();
  }
  return selection;
}

bool MoveTrials::IsGoodTap(const MoveMessage& move) {
  return HoldsSpecial(move.hit) ? AnotherSpecialReachesTap(move) : LeavesLargeGroup(move, 2);
}

bool MoveTrials::MatchCreatesLongMatch(MoveMessage move) {
  return std::ranges::any_of(std::vector(move.hit.Pieces()), [&](const Hit::Struck& struck) {
    move.hit.SetTapPosition(struck.position);
    return LeavesLargeGroup(move, 1);
  });
}

bool MoveTrials::LeavesLargeGroup(const MoveMessage& move, int minimumSize) {
  const RemoveMatchResult* tried = hiddenBoard.RemoveMatchUpdateBoard(move);
  if (!tried) return false;
  const bool leaves = std::ranges::any_of(tried->originalMatchPositions, [&](BoardPosition position) {
    const std::optional<Hit> group = TheBoard().FindTapCubesHit(position);
    return group && group->Count() >= minimumSize && (HoldsSpecial(*group) || IsLarge(*group));
  });
  hiddenBoard.RollbackMatch();
  return leaves;
}

// --- What a move is worth -------------------------------------------------------------------------------------------

int MoveTrials::GetMoveImpact(const MoveMessage& move) {
  processedSpecials.clear();
  const int tapped = IsLarge(move.hit) ? move.TapPieceId() : 0;
  int impact = 0;
  for (const auto& [position, piece] : move.hit.Pieces()) {
    impact += tapped != 0 && piece->ID() == tapped ? piece->Multiplier() : GetCubeImpact(piece, move.hit);
  }
  return impact;
}

int MoveTrials::GetCubeImpact(const PieceWhorl* piece, const Hit& match) {
  if (!piece) return 0;
  if (piece->Tag() == "cubePiece") return piece->Multiplier();
  const SpecialKind special = SpecialOf(*piece);
  if (special == SpecialKind::None || std::ranges::count(processedSpecials, piece->ID()) > 0) return 0;
  processedSpecials.push_back(piece->ID());
  if (special == SpecialKind::Bomb) return GetBombPointsImpact(piece->Position(), match);
  if (special == SpecialKind::Lightning) return GetLightningPointsImpact(match);
  return GetBlastPointsImpact(piece->Position(), special == SpecialKind::BlastHorizontal, match);
}

int MoveTrials::GetBombPointsImpact(BoardPosition position, const Hit& match) {
  int impact = 1;
  for (int row = -1; row <= 1; ++row) {
    for (int column = -1; column <= 1; ++column) {
      impact += GetCubeImpact(TheBoard().GetPiece(position + BoardPosition{row, column}), match);
    }
  }
  return impact;
}

int MoveTrials::GetBlastPointsImpact(BoardPosition position, bool isHorizontal, const Hit& match) {
  const BoardPosition step = isHorizontal ? BoardPosition{0, -1} : BoardPosition{1, 0};
  int impact = 1;
  BoardPosition first = position + step, second = position - step;
  while (TheBoard().IsValidPosition(first) || TheBoard().IsValidPosition(second)) {
    impact += GetCubeImpact(TheBoard().GetPiece(first), match) + GetCubeImpact(TheBoard().GetPiece(second), match);
    first = first + step;
    second = second - step;
  }
  return impact;
}

int MoveTrials::GetLightningPointsImpact(const Hit& match) {
  int impact = 1;
  for (const PieceWhorl* piece : TheBoard().GetPiecesOfColor(match.PieceColor())) impact += GetCubeImpact(piece, match);
  return impact;
}

// --- How two moves touch each other ---------------------------------------------------------------------------------

bool Match1RemovesMatch2(const Hit& match1, const Hit& match2) {
  if (match2.RowMax() < match1.RowMin()) return false;
  for (int column = match1.ColumnMin(); column <= match1.ColumnMax(); ++column) {
    const PieceWhorl* lowest = match1.GetLowestPieceInColumn(column);
    const PieceWhorl* highest = match2.GetHighestPieceInColumn(column);
    if (lowest && highest && lowest->Row() < highest->Row()) return true;
  }
  return false;
}

BoardPosition GetPostMatchCubePosition(const PieceWhorl& piece, const Hit& match) {
  int cleared = 0;
  for (int row = piece.Row() - 1; row >= std::max(match.RowMin(), 0); --row) {
    if (match.Contains(BoardPosition{row, piece.Column()})) ++cleared;
  }
  return {piece.Row() - cleared, piece.Column()};
}

std::vector<MoveMessage> SortMatchesByLength(std::vector<MoveMessage> matches) {
  std::ranges::stable_sort(matches, std::greater(), [](const MoveMessage& move) { return move.hit.Count(); });
  return matches;
}

std::vector<MoveMessage> SortMatchesByMaxRow(std::vector<MoveMessage> matches) {
  std::ranges::stable_sort(matches, std::greater(), [](const MoveMessage& move) { return move.hit.RowMax(); });
  return matches;
}

}  // namespace Corvana::Casual
