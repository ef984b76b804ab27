// The overlays that lead a new player from the first answers into the first level and back: 4 points at the answers, 1
// says that the coins have run out, 2 points at Play, and 3, after that level, at the chat's input. A fifth announces
// the premium characters. None of them is a dead end: 2 and 4 let taps through, and the back key presses 1 and 3.
#pragma once

#include "dating/cards/ScreenSwipeUIBehaviour.h"
#include "engine/text/Label.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Keeps its node at the upper edge of a control. It is out of sight while that is, or while a pop-up lies over it. At
// the tabs, the chat's input makes room for it, and it yields to the answers.
class TutorialPointer : public StagioBaseComponent {
 public:
  Ref<Node> target;

  void PointAtTab(Node& tab);
  void LateUpdate();
  static void Describe(Binder& b);

 private:
  bool Yields() const;

  Ref<CanvasGroup> group;
  Ref<Node> balloon;  // stays in the middle of the screen, while the arrow follows the target
  bool yieldsToPopUps = true;
  float overlap = 0;     // how far it reaches over that edge
  float roomAtTabs = 0;  // that it needs below the chat's input
  bool isAtTabs = false;
};

class TutorialChatScreen1Behaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  Ref<Label> text;
  Ref<Image> avatar;
  PopUp popUp{*this, {.isAnnounced = false, .afterwards = PopUp::Afterwards::Deactivate}};
};

class TutorialChatScreen2Behaviour : public StagioBaseComponent {
 public:
  void Show();
  static void Describe(Binder& b);

 private:
  Ref<TutorialPointer> pointer;
};

class TutorialChatScreen3Behaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  Ref<TutorialPointer> pointer;
  Ref<Label> textBalloon, textChatInput;
  float headroom = 0;  // as below
  PopUp popUp{*this,
              {.isAnnounced = false, .showSound = "", .hideSound = "", .afterwards = PopUp::Afterwards::Deactivate}};
};

class TutorialChatScreen4Behaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide();
  static void Describe(Binder& b);

 private:
  Ref<TutorialPointer> pointer;
  Ref<Label> textBalloon;
  float headroom = 0;  // the conversation makes way, so that the line to be answered stays in sight
};

// Points at the characters' tab, whose screen pays the minutes and hides it. Until then it comes back after each start.
class TutorialPremiumGirlsUnlockedBehaviour : public StagioBaseComponent, public IPremiumTabOverlay {
 public:
  static bool IsNeeded();
  static bool CanBeUnlockedByPlayer();
  bool ShowIfUnlockedByPlayer();
  Vec3 RewardPosition() const override { return textPremiumUnlockEnergy->Owner().WorldPosition(); }
  void Hide() override;

  static void Describe(Binder& b);

 private:
  void Show();

  Ref<TutorialPointer> pointer;
  Ref<Label> textPremiumUnlockEnergy;
  PopUp popUp{*this, {.isModal = false, .afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
