// The explosion of a bomb: a flash, a ring, embers and smoke.
#pragma once

#include "board/PieceWhorl.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class SpecialBombExplosionFXBehavior : public StagioBaseComponent {
 public:
  void Explode(const PieceWhorl& bomb);  // and back to its pool

 private:
  Steplet RecycleLater();
};

}  // namespace Corvana::Casual
