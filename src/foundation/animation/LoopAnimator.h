#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The same as LoopAnimation for a state of an animator.
class LoopAnimator : public StagioBaseComponent {
 public:
  void Loop(float fromTime);  // in parts of the state's length
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
