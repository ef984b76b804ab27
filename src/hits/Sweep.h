// A blast that runs along rows and columns, outwards from a special: of rockets and of the combos with one.
// With each ring every arm strikes its next cell, until the board ends or a blocking square stops that arm.
#pragma once

#include <functional>
#include <vector>

#include "board/Hit.h"

namespace Corvana::Casual {

class BusySquares;

class Sweep {
 public:
  struct Arm {
    BoardPosition centre;  // the first cell that it strikes lies one step from here
    BoardPosition step;
    int specialSourceId = 0;
    std::function<void()> stopRocket;  // the half that flies along this arm
    bool isStopped = false;
  };

  void Add(Arm arm) { arms.push_back(std::move(arm)); }
  void KeepSquaresBusy(BusySquares& busySquares) const;  // as far as the arms will reach, as things stand now

  // One ring, if it's time for it. `inFirstRing` is called once, before the arms strike. False once every arm has
  // ended.
  bool Advance(const std::function<void()>& inFirstRing);

 private:
  bool HasEnded(const Arm& arm, int ring) const;
  bool HasEnded(int ring) const;
  void Strike(Arm& arm);

  std::vector<Arm> arms;
  int radius = 1;  // of the next ring
  double radiusIncreaseTimeStamp = 0;
};

}  // namespace Corvana::Casual
