#include "hits/SpecialLightningBehavior.h"

namespace Corvana::Casual {

COMPONENT(SpecialLightningBehavior)

void SpecialLightningBehavior::Explode() {
  Play("specialLightningExplodeAnim");
  StartDelayedDestroyPiece(0.3f);
}

}  // namespace Corvana::Casual
