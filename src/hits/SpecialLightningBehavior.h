// The view of a lightning: a cloud of its colour that crackles, shoots and bursts.
#pragma once

#include "hits/SpecialBehavior.h"

namespace Corvana::Casual {

class SpecialLightningBehavior : public SpecialBehavior {
 public:
  SpecialLightningBehavior() : SpecialBehavior("specialLightningDefaultAnim", "uncubeSpecialLightningAnim") {}
  void SetPiece(PieceWhorl& newPiece) override;
  void ShootingRays() { Play("specialLightningShootingRaysAnim"); }
  void Explode();  // and is gone
};

}  // namespace Corvana::Casual
