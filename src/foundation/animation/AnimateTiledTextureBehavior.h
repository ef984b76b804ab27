#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Shows the tiles of a picture one after another. Whoever has the same material animates in step.
class AnimateTiledTextureBehavior : public StagioBaseComponent {
 public:
  int columns = 2;
  int rows = 2;
  float framesPerSecond = 10;

  void Enabled();
  static void Describe(Binder& b);

 private:
  Steplet ShowTiles();
  int index = 0;
};

}  // namespace Corvana::Casual
