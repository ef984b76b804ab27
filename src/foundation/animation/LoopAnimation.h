#pragma once

#include <string>

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Events of a clip call Loop to go back to an earlier moment of it, after a part that is played once.
class LoopAnimation : public StagioBaseComponent {
 public:
  std::string animationName;

  void SetAnimationName(std::string name) { animationName = std::move(name); }
  void Loop(float fromTime);  // in seconds
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
