// A bomb and a rocket: three rows, or three columns.
#pragma once

#include "hits/ComboState.h"
#include "hits/Sweep.h"

namespace Corvana::Casual {

class StateHitSpecialCombiBombBlast : public ComboState {
 public:
  StateHitSpecialCombiBombBlast(Hit hit, BusySquares busySquares);
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
  // Each line has a number of its own, so that a blocker which takes one hit from each special takes one from each
  // line.
  int SourceOf(BoardPosition line) const;

  std::vector<BoardPosition> lines;  // the middle of each: of the tapped row or column, and of those beside it
  Sweep sweep;
};

}  // namespace Corvana::Casual
