#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The clock of a duel's turn: a ring that empties, around the number of taps that are left.
class HeaderCountDownBehaviour : public StagioBaseComponent {
 public:
  void Initialize(int newTotalMoves);
  void Reset() { ShowMoves(totalMoves); }  // another turn
  void CountDownMove() { ShowMoves(currentMoves - 1); }

  void Update();
  static void Describe(Binder& b);

 protected:
  void ShowTime(Colour colour);
  void ShowMoves(int moves);

  Ref<Image> countDownFill;
  Ref<Label> textMoves;
  int currentMoves = 0;

 private:
  int totalMoves = 0;
};

}  // namespace Corvana::Casual
