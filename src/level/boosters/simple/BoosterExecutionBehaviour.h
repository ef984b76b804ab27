// The effects of the three boosters that the player aims. Each finds the board locked by the aiming, and frees it.
// They strike as specials do: cubes are collected, specials fire, blockers and covers take one hit. The first strike
// takes the booster from the stock, so that one which never comes to it costs nothing.
#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"
#include "hits/HitState.h"

namespace Corvana::Casual {

std::vector<BoardPosition> CellsAround(BoardPosition centre, int radius);  // and itself, row by row from the bottom

class BoosterExecutionBehaviour : public StagioBaseComponent {
 public:
  void Execute(int newBoosterId, BoardPosition target);
  static void Describe(Binder& b);

 protected:
  virtual Steplet DelayedExecute() = 0;
  void ExplodePiece(BoardPosition cell, int sourceId);  // nothing falls there until affectedSquares are released
  void ReleaseBoard();

  Ref<Animator> animator;
  BoardPosition targetPosition;
  BusySquares affectedSquares;

 private:
  Steplet Run();
  void Pay();
  int boosterId = 0;
  int use = 0;  // which one of this booster in the level
  bool isPaid = false;
};

// A bow shoots an arrow at the cell.
class Booster1ExecutionBehaviour : public BoosterExecutionBehaviour {
 public:
  static void Describe(Binder& b);

 private:
  Steplet DelayedExecute() override;
  void RotateBooster();
  Ref<Node> positioner;  // the bow stands at its left and shoots to its right
};

// A love potion is shaken in the middle of the screen and thrown at the cell.
class Booster2ExecutionBehaviour : public BoosterExecutionBehaviour {
  Steplet DelayedExecute() override;
};

// One car drives along the row, a second one down the column. The animation moves them, and the strikes follow.
class Booster3ExecutionBehaviour : public BoosterExecutionBehaviour {
 public:
  static void Describe(Binder& b);

 private:
  Steplet DelayedExecute() override;
  Steplet SweepRow();
  Steplet SweepColumn();
  Ref<Node> positionerVertical, positionerHorizontal, carHorizontal, carVertical;
};

}  // namespace Corvana::Casual
