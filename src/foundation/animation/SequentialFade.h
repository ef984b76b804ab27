#pragma once

#include <vector>

#include "engine/motion/Ease.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Each time its node appears, groups of the interface fade in, one after another. A group takes no touches until it is
// there.
class SequentialFade : public StagioBaseComponent {
 public:
  struct AnimationData {
    Ref<CanvasGroup> canvasGroup;
    float delay = 0;  // after the group before
    float duration = 0.75f;
    static void Describe(Binder& b);
  };
  std::vector<AnimationData> groups;
  Curve alphaVariation;  // over the duration, from 0 to 1

  void Enabled();
  static void Describe(Binder& b);

 private:
  Steplet FadeIn();
};

}  // namespace Corvana::Casual
