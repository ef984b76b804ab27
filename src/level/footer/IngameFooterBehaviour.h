// The bottom of the screen in a single-player level: the boosters' buttons, on a friend level the charge button, and
// the way to the settings, which the back key takes, too. Now and then it lets a booster ask for attention.
#pragma once

#include "engine/motion/Animator.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/AndroidHelperBehaviour.h"

namespace Corvana::Casual {

class ButtonSimpleBoosterBehaviour;

class IngameFooterBehaviour : public StagioBaseComponent, private IAndroidHelperObserver {
 public:
  void Show();
  void Hide();
  void OnClickButtonSettings();

  ButtonSimpleBoosterBehaviour* ButtonOf(int boosterId) const;  // none if this footer has no such button
  Ref<Node> boosterContainer;                                   // of those buttons

  // --- Only on friend levels
  Ref<class BoosterButtonBehaviour> boosterButton;
  Ref<Node> friendPlace;  // where the friend stands; it stays there when the footer hides

  void Created();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  bool SettingsMayOpen() const;
  void OnBackButtonPressed() override;
  Steplet DelayedAttachToAndroidHelper();
  void UnObserveFromAndroidHelper();
  Steplet PlayBoosterAttentionAnimations();

  Ref<Animator> animator;
  Ref<CanvasGroup> canvasGroup;
  Ref<ButtonSimpleBoosterBehaviour> buttonBooster1, buttonBooster2, buttonBooster3, buttonBooster4;

  Ref<class ScreenIngameSettingsBehaviour> screenSettings;
  StepletHandle playBoosterAttentionAnim, attaching;
};

}  // namespace Corvana::Casual
