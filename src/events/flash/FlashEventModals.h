// The pop-ups of a flash event: the event itself; after a level, what it has brought; and a reward that waits.
#pragma once

#include "config/SizzlePassReward.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class ModalFlashEventBehaviour : public StagioBaseComponent {
 public:
  static void Open();  // while there is an event, and it can be played
  void Hide() { popUp.Hide(); }
  void OnCloseButtonClick() { Hide(); }
  void OnGrandRewardClicked();
  void OnPlayButton();

  void Created();
  static void Describe(Binder& b);

 private:
  void Show();
  void Setup();

  Ref<Image> background, barfill;
  Ref<Label> title, currentMilestonesCompleted, allMilestones, descriptionText, grandRewardText;
  Ref<class FlashEventTileBehavior> flashEventBar;
  Ref<class CountDownBehaviour> countDown;
  Ref<Node> checkmark;
  Ref<Button> grandRewardButton;
  Ref<Animator> grandRewardAnim;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};  // so that its tile takes no part at home
};

// It goes by itself.
class ModalFlashEventPostLevelBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide();
  void OnCloseButtonClick() { Hide(); }

  static void Describe(Binder& b);

 private:
  Steplet HideLater();

  Ref<Image> background, objectiveIcon;
  Ref<Label> objectiveAmountText;
  PopUp popUp{*this};
};

// One milestone's reward, or all of the grand one. Every way out claims it.
class ModalFlashEventRewardBehaviour : public StagioBaseComponent {
 public:
  void Show(bool isGrandReward);
  bool IsVisible() const { return popUp.IsVisible(); }
  void OnCloseButtonClick();

  static void Describe(Binder& b);

 private:
  struct FlashRewardsUI {
    Ref<Node> container;
    Ref<Image> rewardIcon;
    Ref<Label> rewardAmountText;

    void Show(RewardAmount reward);
    static void Describe(Binder& b);
  };

  void ShowRewards(const SizzlePassReward& reward);
  Steplet Claim();
  void Hide();

  Ref<Label> title;
  std::vector<FlashRewardsUI> rewardsUI;
  Ref<Node> firstRow, secondRow;  // of three
  Ref<Button> closeButton;
  bool rewardClaimHasStarted = false, grandReward = false;
  PopUp popUp{*this};
};

}  // namespace Corvana::Casual
