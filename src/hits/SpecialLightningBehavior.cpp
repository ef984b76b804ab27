/*
 * Clears the firing flag of each piece the view is given, and lets the burst animation run 0.3
 * seconds before the piece is destroyed.
 */
#include "hits/SpecialLightningBehavior.h"

#include "hits/Specials.h"

namespace Corvana::Casual {

COMPONENT(SpecialLightningBehavior)

void SpecialLightningBehavior::SetPiece(PieceWhorl& newPiece) {
  SpecialBehavior::SetPiece(newPiece);
  dynamic_cast<SpecialLightning&>(newPiece).SetIsActive(false);
}

void SpecialLightningBehavior::Explode() {
  Play("specialLightningExplodeAnim");
  StartDelayedDestroyPiece(0.3f);
}

}  // namespace Corvana::Casual
