#pragma once

#include "foundation/PopUp.h"
#include "level/banners/ObjectiveBehaviour.h"
#include "level/screens/ScreenPostLevelStarBehavior.h"

namespace Corvana::Casual {

// After a lost level: what it asked for, how far the player came, and the way home or to the next try, which leads
// through the pre-level screen and costs a life. An interstitial may come first.
class ScreenLevelFailedBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButtonPlay();
  void OnClickButtonLeft();
  static void Describe(Binder& b);

 private:
  void ShowAgain();  // after the screen for lives, too
  Steplet ShowSequence();
  void ShowButtons();
  Steplet ShowStars();
  bool TakesChoice() const;
  void OnBackButtonPressed();
  Steplet DelayedPlayLevel();
  void ContinuePlaylevel();
  Steplet DelayedGoHome();

  Ref<Animator> modalAnimator;
  Ref<Label> title;
  Ref<ScreenPostLevelStarBehavior> star1, star2, star3;
  Ref<ObjectiveBehaviour> objective;
  Ref<Node> buttons, buttonHome, pleaseWait;
  float LoadingAnimationBeforeAdDuration = 3;

  StepletHandle delayedPlayLevel;
  PopUp popUp{*this, {.isModal = false, .appear = "AppearModal", .showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
