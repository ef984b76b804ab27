#pragma once

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/RecyclingList.h"
#include "foundation/PopUp.h"
#include "online/CountDownBehaviour.h"
#include "pass/SizzlePassManager.h"

namespace Corvana::Casual {

// They have sounds of their own, and nobody waits for them.
inline PopUpStyle OfPassScreens() {
  return {.isModal = false,
          .isAnnounced = false,
          .showSound = "",
          .hideSound = "",
          .afterwards = PopUpStyle::Afterwards::Deactivate};
}

// The running season as one list (PassRows.h), with a panel that explains it.
class ScreenSizzlePassBehaviour : public StagioBaseComponent, public SizzlePassObserver {
 public:
  static void Open();  // or, without a ready season, the notice that there is none
  static bool IsOpen();
  void Hide() { popUp.Hide(); }
  void DirectHide() { popUp.HideInstantly(); }
  void UnlockSizzlePass();  // it was just bought

  void OnClickButtonClose();  // the explanation first
  void OnClickButtonShowTutorial() { ConfigureTutorial(true); }
  void OnClickButtonUnlockNow();

  void Created() { ObserveThePass(); }
  static void Describe(Binder& b);

 private:
  void Show();
  static Steplet DelayedUnlockSizzlePass();
  void ScrollToCurrentLevel(bool setItemsCount);
  void ConfigureTutorial(bool show);
  bool IsTutorialVisible() const { return tutorialContent->IsActive(); }

  void OnMovedToNextSizzlePassLevel() override { ScrollToCurrentLevel(false); }
  void OnSeasonLevelsFinished() override { ScrollToCurrentLevel(false); }
  void OnUpdated() override;
  void OnSeasonTimeEnded(SizzlePassSeasonPlayer&) override { Hide(); }

  Ref<IScroll> sections;
  Ref<CountDownBehaviour> countdownToSeasonEnd;
  Ref<Animator> popupAnimator;
  Ref<Node> sizzlePassUnlockButton, ownedNote, unlockNowButtonInTutorial, tutorialContent;
  PopUp popUp{*this, OfPassScreens()};
};

// Sells the running season's pass.
class ScreenSizzlePassPromoBehaviour : public StagioBaseComponent, public ISizzlePassSeasonsTracker {
 public:
  static void Open();
  void Hide(int amountBought);
  void OnClickButtonClose() { Hide(0); }
  void OnClickButtonUnLock();

  void Created() { ThePass().Attach(*this); }
  static void Describe(Binder& b);

 private:
  void Show();
  void OnSeasonTimeEnded(SizzlePassSeasonPlayer&) override { Hide(0); }

  void SayWhatIsInIt();

  Ref<Label> textPrice, textGifts, textPrize, textReady;
  Ref<Node> iconNoAds;
  Ref<CountDownBehaviour> countdownToSeasonEnd;
  PopUp popUp{*this, OfPassScreens()};
};

}  // namespace Corvana::Casual
