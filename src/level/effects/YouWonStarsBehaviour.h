#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A small display of one, two or three won stars. In templates: <you-won-stars/>.
class YouWonStarsBehaviour : public StagioBaseComponent {
 public:
  void Show(float delay, int stars, std::function<void()> whenShown);
  static void Describe(Binder& b);

 private:
  Steplet Play(float delay, int stars, std::function<void()> whenShown);
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
