#pragma once

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Darkens what lies behind a pop-up that has no shade of its own.
class UIOverlayBehaviour : public StagioBaseComponent {
 public:
  Ref<Animator> animator;

  void Show();
  void Hide();
  bool IsVisible() const { return isVisible; }
  static void Describe(Binder& b);

 private:
  Steplet LeaveAfterHiding();

  bool isVisible = false;
  StepletHandle leaving;
};

}  // namespace Corvana::Casual
