// Looks ahead: plays each possible move on the hidden board, and the best ones after it for as long as the turn lasts.
// It goes on from where it stopped, so that it can be spread over frames.
#pragma once

#include "opponents/MoveStrategy.h"

namespace Corvana::Casual {

class MoveSearch : public StagioBase {
 public:
  static constexpr int kSimulationsInAFrame = 500;  // take a millisecond or two
  explicit MoveSearch(MoveStrategy& strategy) : strategy(strategy) {}

  void Start();  // with the moves and the wits that the strategy has now
  bool IsCompleted() const { return moveIndex >= strategy.FoundMoves().size(); }
  void ProcessNextAvailableMove();              // with one of its taps
  void ProcessFor(int simulations);             // as many, until about so many moves were tried
  std::optional<MoveMessage> ChooseDeepMove();  // none before one was processed

 private:
  using Points = std::array<int, MoveSelection::kSearchMaxDepth>;
  int DetermineCurrentMaxSearchDepth() const;
  Points FindOptimalNestedMove(const Hit& parent, int searchDepth);
  int PointsOfTriedMove(const MoveMessage& move, const RemoveMatchResult& tried);
  int Score(const MoveSelection& selection) const;
  int Weight(const MoveSelection& selection) const;
  bool IsBeyondIt(const MoveSelection& selection) const;
  bool IsGivenAway(const MoveSelection& selection) const;
  bool IsBetter(const MoveSelection& selection, const MoveSelection& best) const;

  MoveStrategy& strategy;
  size_t moveIndex = 0, moveTapPositionIndex = 0;  // what comes next
  int movesRemaining = 0;
  int currentSearchMaxDepth = 0;
  int simulations = 0;
  std::vector<MoveSelection> moveSelections;
};

}  // namespace Corvana::Casual
