// Shows what is below its node only inside the node's box: the window of a scroll view.
#pragma once

#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class Crop : public Surrounding {
 public:
  void Surround(Surroundings& below) const override;
};

}  // namespace Corvana::Engine
