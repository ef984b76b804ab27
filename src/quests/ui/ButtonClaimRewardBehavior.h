// The claim of a quest's reward: the button, and the panel that offers to double it for a video.
#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"
#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

class RewardTypeBehavior;
class RvPanelBehavior;

class ButtonClaimRewardBehavior : public StagioBaseComponent {
 public:
  // With a panel the reward may be doubled, if the event allows it and there is a video.
  void Show(PlayerQuestEvent& event, PlayerQuest& quest, RvPanelBehavior* panel, std::function<void()> onClaimed);
  void Recycle();
  void OnClickButton();
  void ClaimReward(Vec3 from, int factor);  // paid and saved, and only then shown
  void ClaimAutomatically();                // for a summary that claims all
  bool IsClaimable() const;
  static void Describe(Binder& b);

 private:
  void UpdateAnimationState();

  Ref<Animator> animator;
  Ref<Node> rewardContainer;
  Ref<PlayerQuestEvent> playerQuestEvent;
  Ref<PlayerQuest> playerQuest;
  Ref<RewardTypeBehavior> rewardType;
  Ref<RvPanelBehavior> rvPanel;
  std::function<void()> onClaimedCallback;
  bool isAutoClaim = false;
};

class RvPanelBehavior : public StagioBaseComponent {
 public:
  void Show(const PlayerQuest& quest, ButtonClaimRewardBehavior& button);
  void Hide();
  void Recycle();
  void OnClickButtonClaim();    // the reward as it is
  void OnClickButtonClaimRv();  // doubled, after the video
  static void Describe(Binder& b);

 private:
  void OnVideoEnded(bool isRewarded);

  Ref<Animator> animator;
  Ref<Node> rewardContainer, doubleRewardContainer;
  Ref<RewardTypeBehavior> rewardType, doubleRewardType;
  Ref<ButtonClaimRewardBehavior> parentButtonClaimReward;
};

}  // namespace Corvana::Casual
