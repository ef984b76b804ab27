#include "opponents/MoveStrategy.h"

#include <algorithm>

#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "level/boosters/charge/BoosterButtonBehaviour.h"
#include "level/boosters/duel/DuelFooters.h"
#include "opponents/Playing.h"

namespace Corvana::Casual {

namespace {

constexpr int kLongMatch = 5;             // cubes, whatever makes a special in this level
constexpr float kExtraForeSight = 1.15f;  // where it is easy to see
constexpr float kClever = 6;              // above that, it looks where to tap
constexpr int kManySpecials = 4;          // on the board: everybody looks

// The last one always stays.
template <class IsToGo>
void Trim(std::vector<MoveMessage>& moves, IsToGo isToGo) {
  for (size_t i = 0; i < moves.size() && moves.size() > 1;) {
    if (isToGo(moves[i].hit)) {
      moves.erase(moves.begin() + static_cast<std::ptrdiff_t>(i));
    } else {
      ++i;
    }
  }
}

// The piece that falls into the column's place once the match is cleared.
const PieceWhorl* FindCubeAboveMatchInColumn(int column, const Hit& match) {
  const WhorlBoard& board = TheBoard();
  const PieceWhorl* lowest = match.GetLowestPieceInColumn(column);
  if (!lowest) return nullptr;
  for (BoardPosition above = lowest->Position().Above(); above.row < board.Rows(); above = above.Above()) {
    const SquareWhorl* square = board.GetSquare(above);
    if (match.Contains(above) || (square && square->Tag() == "hole")) continue;
    if (!square || !square->CanMovePiece() || !square->CanContainPiece()) return nullptr;
    return board.GetPiece(above);
  }
  return nullptr;
}

// It comes to lie beside or on a cube of its colour.
bool LinesUpCubes(const Hit& match) {
  const WhorlBoard& board = TheBoard();
  for (int column = match.ColumnMin(); column <= match.ColumnMax(); ++column) {
    const PieceWhorl* falling = FindCubeAboveMatchInColumn(column, match);
    if (!falling) continue;
    const BoardPosition place = match.GetLowestPieceInColumn(column)->Position();
    const auto isAlike = [&](BoardPosition beside) {
      const PieceWhorl* piece = board.GetPiece(beside);
      return piece && piece->PieceColor() == falling->PieceColor();
    };
    if (isAlike(place.Below())) return true;
    if (column == match.ColumnMin() && isAlike(place.Left())) return true;
    if (column == match.ColumnMax() && isAlike(place.Right())) return true;
  }
  return false;
}

}  // namespace

// --- Before each move -----------------------------------------------------------------------------------------------

void MoveStrategy::BuildAvailableMoveTypeLists(std::vector<MoveMessage> moves) {
  foundMoves = std::move(moves);
  longMatches.clear();
  shortMatches.clear();
  specialMatches.clear();
  specialsOnBoardCount = 0;
  for (const MoveMessage& move : foundMoves) {
    (move.hit.Count() < kLongMatch || move.hit.IsSpecial() ? shortMatches : longMatches).push_back(move);
    if (!HoldsSpecial(move.hit)) continue;
    specialsOnBoardCount += move.hit.IsSpecial() ? 1 : move.hit.CubedSpecialCount();
    specialMatches.push_back(move);
  }
}

void MoveStrategy::RollForeSight() {
  currentMoveLinesUpCubes = currentMoveActivatesSpecial = false;
  canActivateSpecial = PlayerCanActivateSpecial();
  canUseBooster = FindCanUseBooster();
  canChargeBooster = Playing().boosters.footerChargeBooster && !canUseBooster;
  hasForeSight = PlayerHasForeSight();
}

bool MoveStrategy::PlayerCanActivateSpecial() {
  const bool hasLearnt = Playing().CompletedTutorial(1) && Playing().CompletedTutorial(2);
  return hasLearnt && !specialMatches.empty() && foreSight * kExtraForeSight >= static_cast<float>(Roll());
}

bool MoveStrategy::FindCanUseBooster() {
  if (Game::Instance().boosterType != 0) return false;  // in the levels of today a computer player only charges it
  const Footer2Behaviour* footer = Playing().boosters.footerChargeBooster.Get();
  if (!footer || !footer->Button(Playing().LocalPlayerIsActive()).IsCharged()) return false;
  return foreSight * kExtraForeSight >= static_cast<float>(Roll());
}

bool MoveStrategy::PlayerHasForeSight() {
  if (foreSight >= static_cast<float>(Roll())) return true;
  return foreSight > kClever && specialsOnBoardCount >= kManySpecials;
}

void MoveStrategy::TrimLongMatches() {
  if (longMatches.size() > 1 || foreSight >= kClever) return;
  if (foreSight * kExtraForeSight < static_cast<float>(Roll())) Trim(foundMoves, &IsLarge);
}

void MoveStrategy::TrimSpecialMatchesFromMoveFinder() {
  if (foreSight == 1 && !hasForeSight) Trim(foundMoves, &HoldsSpecial);
}

// --- The choices ----------------------------------------------------------------------------------------------------

MoveMessage MoveStrategy::ChooseMove() {
  if (foreSight < 1) return PerformRandomMatch();
  const int movesRemaining = Playing().MovesRemainingInTurn();
  TrimLongMatches();
  if (!longMatches.empty() && movesRemaining > 1) return PerformLongOrSpecialMatch();
  if (canActivateSpecial) return ActivateSpecial();
  TrimSpecialMatchesFromMoveFinder();
  const bool looksFurther = foreSight > 7 && hasForeSight && movesRemaining >= 2 && !isLastMoveBeforeTimeOut;
  const bool givesAway = foreSight <= 7 && !hasForeSight && (movesRemaining == 1 || isLastMoveBeforeTimeOut);
  if (looksFurther || givesAway) {
    if (Choice move = FindLineUpCubesMatch()) return *std::move(move);
  }
  if (canUseBooster) {
    if (Choice move = UseBooster()) return *std::move(move);
  }
  if (canChargeBooster && movesRemaining <= 2) {
    if (Choice move = FindChargeBoosterMatch()) return *std::move(move);
  }
  return PerformRandomMatch();
}

MoveMessage MoveStrategy::ChooseTutorialMove() {
  constexpr int kMostLongMatches = 3, kMostSpecialMatches = 1;
  if (Playing().IsTutorial()) {
    for (const MoveMessage& move : foundMoves) {
      const bool disturbs = std::ranges::any_of(Playing().Tutorials(), [&](const Tutorial& step) {
        return Match1RemovesMatch2(move.hit, step.GetMoveMessage().hit);
      });
      if (!disturbs) return Pick(move);
    }
    return Pick(foundMoves.back());
  }
  canChargeBooster = hasForeSight = false;
  canUseBooster = canUseBooster && isBoosterTutorialLevel;
  std::erase_if(longMatches, [](const MoveMessage& move) { return HoldsSpecial(move.hit); });
  const bool mayTakeLong = longMatchesPerformedThisTurn < 1 && longMatchesPerformedTotal <= kMostLongMatches;
  if (!longMatches.empty() && mayTakeLong) return PerformLongOrSpecialMatch();
  if (canActivateSpecial && specialMatchesPerformedTotal <= kMostSpecialMatches) return ActivateSpecial();
  Trim(foundMoves, &HoldsSpecial);
  if (Choice move = FindLineUpCubesMatch()) return *std::move(move);
  if (canUseBooster) {
    if (Choice move = UseBooster()) return *std::move(move);
  }
  Trim(foundMoves, [](const Hit& group) { return group.Count() >= kLongMatch; });
  return Pick(SortMatchesByLength(foundMoves).front());
}

MoveMessage MoveStrategy::Pick(MoveMessage move) {
  move.hit.SetTapPosition(ChooseMoveTapPosition(move));
  return move;
}

MoveMessage MoveStrategy::SelectRandomMatchFromList(const std::vector<MoveMessage>& moves) {
  if (moves.empty()) return PerformRandomMatch();
  MoveMessage move = Pick(moves[random.Next(static_cast<int32_t>(moves.size()))]);
  if (HoldsSpecial(move.hit)) ++specialMatchesPerformedTotal;
  return move;
}

MoveMessage MoveStrategy::PerformRandomLongMatch() { return SelectRandomMatchFromList(longMatches); }

MoveMessage MoveStrategy::PerformLongOrSpecialMatch() {
  if (!hasForeSight) return PerformRandomLongMatch();
  if (canActivateSpecial) {
    Choice move = isLastMoveBeforeTimeOut ? std::nullopt : FindLongMatchThatPreservesSpecialMatch();
    return move ? *std::move(move) : ActivateSpecial();
  }
  const std::vector<MoveMessage> matchesByLength = SortMatchesByLength(longMatches);
  Choice move = PerformLongMatchThatPreservesOtherLongMatch(matchesByLength);
  return move ? *std::move(move) : Pick(matchesByLength.front());
}

MoveMessage MoveStrategy::ActivateSpecial() {
  currentMoveActivatesSpecial = true;
  if (!hasForeSight || specialMatches.empty()) return SelectRandomMatchFromList(specialMatches);
  return ActivateMostValuableSpecialMatch();
}

MoveMessage MoveStrategy::ActivateMostValuableSpecialMatch() {
  const MoveMessage* best = &specialMatches.front();
  int highest = 0;
  for (const MoveMessage& move : specialMatches) {
    const int points = trials.GetMoveSelection(move, move.hit.Pieces().front().position).points[0];
    if (points <= highest) continue;
    highest = points;
    best = &move;
  }
  ++specialMatchesPerformedTotal;
  return Pick(*best);
}

MoveStrategy::Choice MoveStrategy::FindLongMatchThatPreservesSpecialMatch() {
  for (const MoveMessage& move : longMatches) {
    const bool preserves = std::ranges::any_of(
        specialMatches, [&](const MoveMessage& special) { return !Match1RemovesMatch2(move.hit, special.hit); });
    if (preserves) return Pick(move);
  }
  return std::nullopt;
}

MoveStrategy::Choice MoveStrategy::PerformLongMatchThatPreservesOtherLongMatch(
    const std::vector<MoveMessage>& matchesByLength) {
  const std::vector<MoveMessage> byRow = SortMatchesByMaxRow(longMatches);
  for (const MoveMessage& move : matchesByLength) {
    const bool preserves = std::ranges::any_of(byRow, [&](const MoveMessage& other) {
      return other.hit.Id() != move.hit.Id() && !Match1RemovesMatch2(move.hit, other.hit);
    });
    if (preserves) return Pick(move);
  }
  return std::nullopt;
}

MoveStrategy::Choice MoveStrategy::FindLineUpCubesMatch() {
  Choice last;
  for (const MoveMessage& move : foundMoves) {
    if (!LinesUpCubes(move.hit)) continue;
    const bool triesAll = IsLarge(move.hit) && foreSight > kClever &&
                          (foreSight - 1 > static_cast<float>(Roll()) || specialsOnBoardCount >= kManySpecials);
    for (const auto& [position, piece] : move.hit.Pieces()) {
      if (ShowsSpecial(*piece)) continue;
      MoveSelection selection = trials.GetMoveSelection(move, position);
      if (selection.result != MoveResult::ExecuteMatch) last = std::move(selection.move);
      if (!triesAll) break;
    }
  }
  currentMoveLinesUpCubes = currentMoveLinesUpCubes || last;
  return last;
}

// --- Boosters of a duel ---------------------------------------------------------------------------------------------

bool MoveStrategy::ChargesBooster(const Hit& group) {
  const bool isLocal = Playing().LocalPlayerIsActive();
  return group.PieceColor() == (isLocal ? AppSettings::kPieceColorBlue : AppSettings::kPieceColorRed);
}

MoveStrategy::Choice MoveStrategy::FindChargeBoosterMatch() {
  const auto found = std::ranges::find_if(foundMoves, &ChargesBooster, &MoveMessage::hit);
  return found == foundMoves.end() ? std::nullopt : Choice(Pick(*found));
}

MoveStrategy::Choice MoveStrategy::UseBooster() {
  WhorlBoard& board = TheBoard();
  const std::optional<BoardPosition> target = board.GetRandomPosition(true);
  if (!target) return std::nullopt;
  return MoveMessage{.hit = Hit(*board.GetPiece(*target)), .fromPlayer = Playing().ActivePlayerId(), .isBooster = true};
}

// --- Where it taps --------------------------------------------------------------------------------------------------

BoardPosition MoveStrategy::ChooseMoveTapPosition(MoveMessage move) {
  const BoardPosition first = move.hit.Pieces().front().position;
  if (!IsLarge(move.hit) || foreSight <= kClever) return first;
  if (foreSight - 1 <= static_cast<float>(Roll()) && specialsOnBoardCount < kManySpecials) return first;
  BoardPosition tried = first;
  for (const auto& [position, piece] : std::vector(move.hit.Pieces())) {
    if (ShowsSpecial(*piece)) continue;
    tried = position;
    move.hit.SetTapPosition(tried);
    if (trials.IsGoodTap(move)) break;
  }
  return tried;
}

// --- Its foresight --------------------------------------------------------------------------------------------------

void MoveStrategy::UpdateForeSight(float amount) {
  const float changed = foreSight + amount;
  if (changed < 1 || changed > 10) return;
  foreSight = changed;
  movesSinceForeSightUpdate = 0;
}

// After a few moves it is clear whether it makes the points that it should. Somebody who is to win is corrected
// upwards sooner.
void MoveStrategy::AdjustForeSight(const DuelStanding& duel) {
  constexpr int kMovesToJudgeBy = 4, kMovesBetweenChanges = 3;
  if (duel.movesMade >= kMovesToJudgeBy && duel.score >= 1 && movesSinceForeSightUpdate >= kMovesBetweenChanges) {
    const auto movesPerTurn = static_cast<float>(duel.movesPerTurn);
    const float perTurn = static_cast<float>(duel.score) / static_cast<float>(duel.movesMade) * movesPerTurn;
    const float localPerTurn = static_cast<float>(duel.localScore) / static_cast<float>(duel.localTurnsPlayed);
    const float deviation = duel.strengthMultiplier - perTurn / localPerTurn;
    const bool isToWin = duel.strengthMultiplier > 1;
    if (deviation > (isToWin ? 0.2f : 0.36f)) {
      Log::Info(isToWin ? "AI is playing worse than intended, should be winning. Increase foresight by 1"
                        : "AI is playing worse than intended. Increase foresight by 1");
      UpdateForeSight(1);
    } else if (deviation < (isToWin ? -0.36f : -0.28f)) {
      Log::Info(isToWin ? "AI is playing better than intended. Decrease foresight by 1"
                        : "AI is playing better than intended, should be losing. Decrease foresight by 1");
      UpdateForeSight(-1);
    }
  }
  ++movesSinceForeSightUpdate;
}

}  // namespace Corvana::Casual
