#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"
#include "foundation/animation/SimpleGaugeBehaviour.h"

namespace Corvana::Casual {

// The screen that Loading shows.
class ScreenLoadingBehaviour : public StagioBaseComponent {
 public:
  Ref<Animator> animator, progressBarAnimator;
  Ref<Node> progressBar, loadingText, syncingTextImage, logo;
  Ref<SimpleGaugeBehaviour> gaugeBehaviour;

  std::function<void()> continueLoadingAction, continueUnloadingAction;
  PopUp popUp{*this, PopUpStyle::Lock()};

  // Called by the screen's movements when it has appeared, and when it has disappeared.
  void ContinueLoadingCallback();
  void ContinueUnloadingCallback();
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
