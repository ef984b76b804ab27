// A move that the computer player weighs, and what would come of it.
#pragma once

#include <array>
#include <string>

#include "board/MoveMessage.h"

namespace Corvana::Casual {

// "Long" is a group that leaves a special, "special" one that holds a special.
enum class MoveResult {
  ExecuteMatch,
  ExecuteSpecialMatch,
  ExecuteLongMatch,
  ExecuteLongSpecialMatch,
  ExecuteLongSpecialMatchAndSpawnedSpecial,  // its specials also set off the new one
  CreateLongMatch,                           // and from here on: where it was, such groups come to lie
  CreateLongMatchMultiple,
  CreateLongSpecialMatch,
  CreateSpecialMatch,
  CreateSpecialMatchMultiple,
  CreateSpecialMatchAndLongMatch,
  CreateSpecialMatchNextMove
};
bool IsCreating(MoveResult result);

struct MoveSelection {
  static constexpr int kSearchMaxDepth = 3;

  BoardPosition tapPosition = kNowhere;
  MoveMessage move{};
  std::array<int, kSearchMaxDepth> points{};  // of the move itself, and of the best ones after it
  MoveResult result = MoveResult::ExecuteMatch;

  int TotalPoints() const { return TotalPointsMovesRemaining(kSearchMaxDepth); }
  int TotalPointsMovesRemaining(int movesRemaining) const;  // of those that the turn has room for
  // How much the result adds to the points. With the last move, charging the side's booster counts, too.
  int ResultWeight(int movesRemaining, bool chargesBooster) const;
  std::string ToString() const;
};

}  // namespace Corvana::Casual
