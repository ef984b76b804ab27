#pragma once

#include "foundation/animation/LoadingGaugeBehaviour.h"

namespace Corvana::Casual {

// Makes a bar at the world's origin, below `container`, which owns it.
class LoadingGauge {
 public:
  LoadingGauge(float min, float max, Node& container, bool reverseColors);

  float Min() const { return gaugeBehavior->Min(); }
  float Max() const { return gaugeBehavior->Max(); }
  void SetValue(float value, bool animateValueChange) { gaugeBehavior->SetValue(value, animateValueChange); }

 private:
  Ref<LoadingGaugeBehaviour> gaugeBehavior;
};

}  // namespace Corvana::Casual
