#include "opponents/MoveSelection.h"

#include <algorithm>
#include <numeric>

namespace Corvana::Casual {

namespace {

struct WeighedResult {
  std::string_view name;
  int withMany, withTwo, withOne;  // moves left in the turn
};
constexpr WeighedResult kResults[] = {{"ExecuteMatch", 0, 0, 2},
                                      {"ExecuteSpecialMatch", 3, 3, 3},
                                      {"ExecuteLongMatch", 1, 1, 1},
                                      {"ExecuteLongSpecialMatch", 1, 1, 2},
                                      {"ExecuteLongSpecialMatchAndSpawnedSpecial", 2, 4, 4},
                                      {"CreateLongMatch", 1, 0, 0},
                                      {"CreateLongMatchMultiple", 2, 0, 0},
                                      {"CreateLongSpecialMatch", 2, 2, 0},
                                      {"CreateSpecialMatch", 2, 2, 0},
                                      {"CreateSpecialMatchMultiple", 2, 2, 0},
                                      {"CreateSpecialMatchAndLongMatch", 2, 2, 0},
                                      {"CreateSpecialMatchNextMove", 0, 0, 0}};

const WeighedResult& Weighed(MoveResult result) { return kResults[static_cast<size_t>(result)]; }

}  // namespace

bool IsCreating(MoveResult result) {
  return result >= MoveResult::CreateLongMatch && result <= MoveResult::CreateSpecialMatchAndLongMatch;
}

int MoveSelection::TotalPointsMovesRemaining(int movesRemaining) const {
  return std::accumulate(points.begin(), points.begin() + std::clamp(movesRemaining, 0, kSearchMaxDepth), 0);
}

int MoveSelection::ResultWeight(int movesRemaining, bool chargesBooster) const {
  constexpr int kChargesBooster = 2;
  if (movesRemaining < 1) return 0;
  const WeighedResult& weighed = Weighed(result);
  if (movesRemaining == 1) return weighed.withOne + (chargesBooster ? kChargesBooster : 0);
  return movesRemaining == 2 ? weighed.withTwo : weighed.withMany;
}

std::string MoveSelection::ToString() const {
  return move.ToChatMessage() + " TapPosition: " + tapPosition.Key() + " Points0: " + std::to_string(points[0]) +
         " MoveResult: " + std::string(Weighed(result).name);
}

}  // namespace Corvana::Casual
