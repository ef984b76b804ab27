// The small pop-ups of the season pass. The menu makes each at its first use.
#pragma once

#include "engine/text/Label.h"
#include "foundation/PopUp.h"
#include "foundation/StagioBaseComponent.h"
#include "pass/SizzlePassManager.h"

namespace Corvana::Casual {

void AnnouncePassIfNeeded();         // once: that it is open, or to an old buyer what they get
void AnnouncePassIfItUnlocksLate();  // likewise, unless players have it from their first level on

inline const PopUpStyle kPassModalStyle{.showSound = "", .hideSound = "sfx-button-cancel"};

// A text and a button.
class ModalSizzlePassNotice : public StagioBaseComponent {
 public:
  static void ShowLocked();
  static void ShowNoSeason();
  static void ShowSeasonEndedIfNeeded();  // the back key doesn't close this one

  void OnButtonClosePressed() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Show(bool closesOnBack);

  Ref<Label> message;
  PopUp popUp{*this, kPassModalStyle};
};

class ModalSizzlePassUnlocked : public StagioBaseComponent {
 public:
  static bool IsDue();
  static void ShowIfNeeded();
  void OnButtonClosePressed();
  void OnButtonShowMePressed();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

// Its button is the only way out.
class ModalSizzlePassOldBuyerCompensations : public StagioBaseComponent {
 public:
  static void ShowIfNeeded(bool forceShow);  // else only the first time
  void OnButtonClaimGiftPressed();
  static void Describe(Binder& b);

 private:
  Ref<Label> message;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

class ModalSizzlePassSkipLevelConfirmation : public StagioBaseComponent, public ISizzlePassSeasonsTracker {
 public:
  static void Show(int level);
  void OnButtonConfirmPressed();
  void Hide() { popUp.Hide(); }

  void Created() { ThePass().Attach(*this); }
  static void Describe(Binder& b);

 private:
  void Skip();
  void OnSeasonTimeEnded(SizzlePassSeasonPlayer&) override { Hide(); }

  Ref<Node> scVisual, hcVisual;
  Ref<Label> currencyText, levelText;
  int level = 0;
  PopUp popUp{*this, kPassModalStyle};
};

}  // namespace Corvana::Casual
