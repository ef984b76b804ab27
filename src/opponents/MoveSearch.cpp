#include "opponents/MoveSearch.h"

#include <algorithm>
#include <numeric>

#include "opponents/Playing.h"

namespace Corvana::Casual {

namespace {

// The new special falls as far as it can: of cubes that lie on each other, the lowest stands for all.
bool IsWorthTrying(const Hit& group, BoardPosition tap, bool isLarge) {
  if (!isLarge || HoldsSpecial(group) || !group.Contains(tap.Below())) return true;
  const WhorlBoard& board = TheBoard();
  return !board.GetSquare(tap)->CanMovePiece() || !board.GetSquare(tap.Below())->CanMovePiece();
}

bool IsBeside(const Hit& group, const Hit& parent) {
  return group.ColumnMax() + 1 >= parent.ColumnMin() && group.ColumnMin() - 1 <= parent.ColumnMax();
}

}  // namespace

// --- Looking --------------------------------------------------------------------------------------------------------

void MoveSearch::Start() {
  moveIndex = moveTapPositionIndex = 0;
  moveSelections.clear();
  movesRemaining = Playing().MovesRemainingInTurn();
  currentSearchMaxDepth = DetermineCurrentMaxSearchDepth();
}

int MoveSearch::DetermineCurrentMaxSearchDepth() const {
  const float foreSight = strategy.ForeSight();
  if (foreSight >= 7) return 3;
  const int most = foreSight < 4 ? 2 : 3;
  return strategy.hasForeSight ? most - 1 : most;
}

void MoveSearch::ProcessFor(int most) {
  simulations = 0;
  while (!IsCompleted() && simulations < most) ProcessNextAvailableMove();
}

void MoveSearch::ProcessNextAvailableMove() {
  if (IsCompleted()) return;
  const MoveMessage& move = strategy.FoundMoves()[moveIndex];
  const bool isLarge = IsLarge(move.hit);
  const auto [tap, piece] = move.hit.Pieces()[moveTapPositionIndex];
  if (IsWorthTrying(move.hit, tap, isLarge) && !(isLarge && ShowsSpecial(*piece))) {
    MoveSelection selection{.tapPosition = tap, .move = move};
    selection.move.hit.SetTapPosition(tap);
    HiddenBoardProcessor& hiddenBoard = strategy.Trials().HiddenBoard();
    if (const RemoveMatchResult* tried = hiddenBoard.RemoveMatchUpdateBoard(selection.move)) {
      ++simulations;
      selection.result = strategy.Trials().GetMoveResult(selection.move, *tried);
      selection.points = FindOptimalNestedMove(selection.move.hit, 1);
      selection.points[0] = PointsOfTriedMove(selection.move, *tried);
      hiddenBoard.RollbackMatch();
      moveSelections.push_back(std::move(selection));
    }
  }
  if (isLarge && moveTapPositionIndex + 1 < move.hit.Pieces().size()) {
    ++moveTapPositionIndex;
  } else {
    ++moveIndex;
    moveTapPositionIndex = 0;
  }
}

int MoveSearch::PointsOfTriedMove(const MoveMessage& move, const RemoveMatchResult& tried) {
  return tried.points + strategy.Trials().HiddenBoard().GetMoveImpact(move);
}

// What the best of the moves beside it would bring, and the best one after that.
MoveSearch::Points MoveSearch::FindOptimalNestedMove(const Hit& parent, int searchDepth) {
  Points best{};
  if (HoldsSpecial(parent) || searchDepth >= movesRemaining) return best;
  HiddenBoardProcessor& hiddenBoard = strategy.Trials().HiddenBoard();
  int most = -1;
  for (MoveMessage& next : Playing().MoveFinder().GetAvailableMoves()) {
    if (!HoldsSpecial(next.hit) && !IsBeside(next.hit, parent)) continue;
    const bool isLarge = IsLarge(next.hit);
    for (const auto& [tap, piece] : next.hit.Pieces()) {
      if (!IsWorthTrying(next.hit, tap, isLarge) || (isLarge && ShowsSpecial(*piece))) continue;
      next.hit.SetTapPosition(tap);
      const RemoveMatchResult* tried = hiddenBoard.RemoveMatchUpdateBoard(next);
      if (!tried) return best;
      ++simulations;
      Points points{};
      if (searchDepth < currentSearchMaxDepth - 1) points = FindOptimalNestedMove(next.hit, searchDepth + 1);
      points[static_cast<size_t>(searchDepth)] = PointsOfTriedMove(next, *tried);
      hiddenBoard.RollbackMatch();
      if (const int total = std::accumulate(points.begin(), points.end(), 0); total > most) {
        most = total;
        best = points;
      }
      if (!isLarge) break;
    }
  }
  return best;
}

// --- Choosing -------------------------------------------------------------------------------------------------------

int MoveSearch::Weight(const MoveSelection& selection) const {
  return selection.ResultWeight(movesRemaining, MoveStrategy::ChargesBooster(selection.move.hit));
}

int MoveSearch::Score(const MoveSelection& selection) const {
  return selection.TotalPointsMovesRemaining(movesRemaining) + Weight(selection);
}

// Without foresight it doesn't see what a move prepares; without much of it, not what takes two thoughts either.
bool MoveSearch::IsBeyondIt(const MoveSelection& selection) const {
  const bool isLast = movesRemaining == 1 || strategy.isLastMoveBeforeTimeOut;
  const bool isUnseen = IsCreating(selection.result) && !strategy.hasForeSight;
  if (strategy.ForeSight() > 6) return isUnseen;
  const bool takesTwoThoughts = selection.result == MoveResult::ExecuteLongSpecialMatchAndSpawnedSpecial ||
                                selection.result == MoveResult::CreateLongMatchMultiple ||
                                selection.result == MoveResult::CreateSpecialMatchAndLongMatch;
  return (isUnseen && !isLast) || (strategy.ForeSight() < 6 && takesTwoThoughts);
}

// With its last move, a weak player prepares the next one for the other side.
bool MoveSearch::IsGivenAway(const MoveSelection& selection) const {
  const bool isLast = movesRemaining == 1 || strategy.isLastMoveBeforeTimeOut;
  return strategy.ForeSight() <= 6 && !strategy.hasForeSight && IsCreating(selection.result) && isLast &&
         strategy.SpecialMatches().empty();
}

// Of two that are about as good, the one that is much better at once.
bool MoveSearch::IsBetter(const MoveSelection& selection, const MoveSelection& best) const {
  constexpr float kAboutAsGood = 0.3f, kMuchWorse = 0.6f, kMuchBetter = 1.6f;
  const int score = Score(selection), bestScore = Score(best);
  if (movesRemaining == 1) return score >= bestScore;
  const float ratio = static_cast<float>(bestScore) / static_cast<float>(score);
  if (ratio > 1 - kAboutAsGood && ratio < 1 + kAboutAsGood) {
    auto soFar = static_cast<float>(Weight(selection)), bestSoFar = static_cast<float>(Weight(best));
    const int steps = std::min(movesRemaining, MoveSelection::kSearchMaxDepth);
    for (int i = 0; i < steps; ++i) {
      soFar += static_cast<float>(selection.points[static_cast<size_t>(i)]);
      bestSoFar += static_cast<float>(best.points[static_cast<size_t>(i)]);
      if (bestSoFar / soFar < kMuchWorse) return true;
      if (bestSoFar / soFar > kMuchBetter) return false;
    }
  }
  return bestScore < score || (bestScore == score && best.points[0] < selection.points[0]);
}

std::optional<MoveMessage> MoveSearch::ChooseDeepMove() {
  constexpr int kWorthAMove = 6;
  if (moveSelections.empty()) return std::nullopt;
  const MoveSelection* best = &moveSelections.front();
  for (const MoveSelection& selection : moveSelections) {
    if (IsGivenAway(selection)) {
      best = &selection;
      break;
    }
    if (!IsBeyondIt(selection) && IsBetter(selection, *best)) best = &selection;
  }
  if (strategy.canUseBooster && best->TotalPointsMovesRemaining(movesRemaining) < kWorthAMove * movesRemaining) {
    if (std::optional<MoveMessage> booster = strategy.UseBooster()) return booster;
  }
  strategy.currentMoveLinesUpCubes = IsCreating(best->result);
  strategy.currentMoveActivatesSpecial = best->result == MoveResult::ExecuteSpecialMatch ||
                                         best->result == MoveResult::ExecuteLongSpecialMatch ||
                                         best->result == MoveResult::ExecuteLongSpecialMatchAndSpawnedSpecial;
  return best->move;
}

}  // namespace Corvana::Casual
