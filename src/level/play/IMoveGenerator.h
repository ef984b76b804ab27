// Where a side's moves come from: the finger on this screen, another device, a computer player. A source registers no
// move itself: it brings the game into the state that does.
#pragma once

namespace Corvana::Casual {

class IMoveGenerator {
 public:
  virtual ~IMoveGenerator() = default;
  virtual void Initialize() {}  // once, when play starts
  virtual void FindMove() = 0;  // the side has the turn, and may move
  virtual void Update() {}      // each frame while the level is played
  virtual void CleanUp() {}     // play has ended

  // --- Only duels wait for each other
  virtual bool IsReadyForPlay() const { return true; }
  virtual void MarkAsReadyForPlay() {}                  // this device is; it may be said again
  virtual bool TurnTimeOutConfirmed() { return true; }  // the side has no time left, and all its moves are made
  virtual int MovesWaiting() const { return 0; }        // known, and not yet played
};

}  // namespace Corvana::Casual
