// What all states of a hit share: the hit, a clock, the squares that they keep busy, and how they end.
#pragma once

#include <vector>

#include "board/Hit.h"
#include "board/ILevel.h"
#include "board/SquareWhorl.h"
#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// Squares into which nothing may fall and from which nothing may sink away. Each is released once, by whoever holds the
// list last.
class BusySquares {
 public:
  void Add(BoardPosition position);  // outside the board nothing happens
  void Release();

 private:
  std::vector<SquareWhorl*> squares;
};

class HitState : public StagioBase, public IState {
 public:
  // Work begins once the fixed clock is more than `delay` past Begin, and goes on step by step until Close.
  void UpdateState(IStateMachine& stateMachine) final;

 protected:
  HitState(Hit hit, double delay) : hit(std::move(hit)), delay(delay) {}
  virtual void Work(IStateMachine& stateMachine) = 0;

  void StartClock();
  void Begin();  // the same, and staggers the collected pieces anew
  bool IsPast(double seconds) const;
  void ShowCredited();  // as one number; the end of the work does it, too
  void Close();         // frees the squares and the board, and lets pieces fall again; the hit ends two steps later
  void FinishLater() { isDone = true; }

  Hit hit;
  BusySquares busySquares;
  int credited = 0;  // and not yet shown; what Work earns comes in by itself

 private:
  double delay;
  double startTimeStamp = 0;
  bool isDone = false;
  int frameCount = 0;  // steps since it was done
};

}  // namespace Corvana::Casual
