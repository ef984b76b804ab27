// What tells the player of a new arena, and of a new level.
#pragma once

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class ScreenArenaUnlocksBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickContinue();  // back to the home screen, whose play button counts up
  bool IsVisible() const { return popUp.IsVisible(); }
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this, {.showSound = ""}};
};

class ScreenLevelUnlocksBehaviour : public StagioBaseComponent {
 public:
  void Show();  // it leaves by itself
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
