#include "hits/SpecialBehavior.h"

namespace Corvana::Casual {

COMPONENT(SpecialBombBehavior)

void SpecialBehavior::DestroyPiece() {
  Default();
  MoveToOrderInLayerDefault();
  PieceSharedBehavior::DestroyPiece();
}

}  // namespace Corvana::Casual
