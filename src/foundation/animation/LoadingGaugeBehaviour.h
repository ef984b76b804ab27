#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A bar in the world: its node "Fill", a sprite, shrinks towards its left edge.
class LoadingGaugeBehaviour : public StagioBaseComponent {
 public:
  bool reverseColors = false;

  void Initialize(float newMin, float newMax);
  void SetValue(float value, bool animateValueChange);  // the maximum is a full bar, 0 an empty one
  void SetPercentage(float percentageCompleted, bool animateValueChange);
  float Min() const { return min; }
  float Max() const { return max; }

  static void Describe(Binder& b);

 private:
  float min = 0, max = 1;
  Ref<Node> fill;
  Vec3 startScale, startPosition;
  float startWidth = 0;
};

}  // namespace Corvana::Casual
