// The view of a rocket: two halves that part and fly off, each with its trail. It serves the rockets of the board, and
// those inside the combos' effects, which have no piece.
#pragma once

#include "hits/SpecialBehavior.h"
#include "hits/Sweep.h"

namespace Corvana::Casual {

class SpecialBlastBehavior : public SpecialBehavior {
 public:
  enum Side { First, Second };  // left and right, or up and down

  void Created();
  static void Describe(Binder& b);
  void Default() override;
  void UnCube() override;
  void DestroyPiece() override;

  void Blast();                                                            // from where its piece stands
  void Blast(BoardPosition line);                                          // along the row or column of that cell
  void StopBlast(Side side);                                               // that half ran into something
  Sweep::Arm ArmOf(Side side, BoardPosition centre, int specialSourceId);  // what that half strikes on its way

 protected:
  explicit SpecialBlastBehavior(bool isHorizontal)
      : SpecialBehavior("defaultSpecialBlastAnim", "uncubeSpecialAnim"), isHorizontal(isHorizontal) {}

 private:
  struct Half {
    Ref<Node> node;
    Vec3 startPosition;
    StepletHandle flight;
    Ref<Node> trail;  // while it flies
  };
  void PutBack(bool isVisible);
  BoardPosition StepOf(Side side) const;
  Vec3 DestinationOf(Side side, BoardPosition line) const;
  Steplet AnimateBlastHalf(Side side, Vec3 destination);
  Steplet DelayedStopBlast(Side side);
  Steplet EndFlight(Side side);
  Steplet DelayedResetPiece();

  bool isHorizontal;
  Ref<Node> first, second;
  Half halves[2];
};

class SpecialBlastHorizontalBehavior : public SpecialBlastBehavior {
 public:
  SpecialBlastHorizontalBehavior() : SpecialBlastBehavior(true) {}
};

class SpecialBlastVerticalBehavior : public SpecialBlastBehavior {
 public:
  SpecialBlastVerticalBehavior() : SpecialBlastBehavior(false) {}
};

}  // namespace Corvana::Casual
