#pragma once

#include "foundation/PopUp.h"
#include "level/banners/ObjectiveBehaviour.h"
#include "level/screens/ScreenPostLevelStarBehavior.h"

namespace Corvana::Casual {

// After a lost level: what it asked for, how far the player came, and the way to the next try, which costs a life, or
// home.
class ScreenLevelFailedBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButtonPlay();
  void OnClickButtonLeft();
  static void Describe(Binder& b);

 private:
  Steplet ShowStars();
  void LeaveLevel(bool isReloading);

  Ref<Label> title;
  Ref<ScreenPostLevelStarBehavior> star1, star2, star3;
  Ref<ObjectiveBehaviour> objective;
  Ref<Node> buttonHome, pleaseWait;
  bool isCounted = false;  // it shows again after the screen for lives
  PopUp popUp{*this, {.appear = "AppearModal", .showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
