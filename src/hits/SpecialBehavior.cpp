#include "hits/SpecialBehavior.h"

namespace Corvana::Casual {

COMPONENT(SpecialBombBehavior)

// A level may have ended while it fired.
void SpecialBehavior::SetPiece(PieceWhorl& newPiece) {
  PieceSharedBehavior::SetPiece(newPiece);
  MoveToSortingLayer(SortingLayer::Default);
  MoveToOrderInLayerDefault();
}

void SpecialBehavior::DestroyPiece() {
  Default();
  MoveToOrderInLayerDefault();
  PieceSharedBehavior::DestroyPiece();
}

}  // namespace Corvana::Casual
