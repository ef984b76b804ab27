// The end of a lightning's combo: all bombs, or all rockets, of the board fire one after another. Until the last one
// has fired, the player's taps are not for the board.
#pragma once

#include <vector>

#include "board/Hit.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class StateHitSpecialCombiExecute : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 protected:
  explicit StateHitSpecialCombiExecute(double delayBetween) : delayBetween(delayBetween) {}
  struct Waiting {
    PieceWhorl* piece;
    int id;  // tells whether it is still the same one: it may have fired and come back from its pool
  };
  void Add(PieceWhorl* piece);
  virtual void Collect() = 0;   // all that shall fire
  virtual size_t Choose() = 0;  // the next one
  std::vector<Waiting> specials;

 private:
  double delayBetween;
  double startTimeStamp = 0;
  double specialExecutedTimeStamp = 0;
};

// From the top row down.
class StateHitSpecialCombiExecuteBombs : public StateHitSpecialCombiExecute {
 public:
  StateHitSpecialCombiExecuteBombs() : StateHitSpecialCombiExecute(0.4) {}

 private:
  void Collect() override;
  size_t Choose() override { return 0; }
};

// By chance.
class StateHitSpecialCombiExecuteRockets : public StateHitSpecialCombiExecute {
 public:
  StateHitSpecialCombiExecuteRockets() : StateHitSpecialCombiExecute(0.35) {}

 private:
  void Collect() override;
  size_t Choose() override;
};

}  // namespace Corvana::Casual
