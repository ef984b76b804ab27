#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A loading screen that gives the player a tip, while a level or an opponent is prepared.
class ScreenLoadingTipsBehaviour : public StagioBaseComponent {
 public:
  Ref<Animator> animator;
  std::vector<Ref<Node>> tips;

  static void ShowWhileLoading();  // in front of the loading screen, and as long as that one stands

  void Show();  // with one of the tips
  void Hide();
  void HideDirect();
  void Destroy() { Owner().Destroy(); }
  bool IsVisible() const { return isVisible; }

  void Created() { DeactivateTips(); }
  static void Describe(Binder& b);

 private:
  void DeactivateTips();
  Steplet LeaveAfterDisappearing();
  Steplet LeaveWithLoadingScreen();

  bool isVisible = false;
  StepletHandle leaving;
};

}  // namespace Corvana::Casual
