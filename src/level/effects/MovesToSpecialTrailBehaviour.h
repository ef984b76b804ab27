#pragma once

#include <vector>

#include "board/PieceWhorl.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A move that was left when the level was won: it flies from the header to a plain cube, which becomes a rocket.
class MovesToSpecialTrailBehaviour : public StagioBaseComponent {
 public:
  // Aims at a cube that no trail has aimed at yet, and adds it to them. Without one, the move is lost.
  static void Spawn(std::vector<BoardPosition>& targetedPositions);
  static void CacheRequiredResources();
  static void Describe(Binder& b);

 private:
  void FlyTo(PieceWhorl& cube);
  void CompleteMove(PieceWhorl& cube);
  Steplet DelayedRecycle();
  Ref<Node> star;  // all that is seen
};

}  // namespace Corvana::Casual
