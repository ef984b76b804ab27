#include "quests/ui/ButtonClaimRewardBehavior.h"

#include "foundation/Game.h"
#include "foundation/TimeUtil.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "quests/QuestEventManager.h"
#include "quests/QuestRewards.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

namespace {

void ShowReward(Ref<RewardTypeBehavior>& widget, const PlayerQuest& quest, Node& container, bool isDouble) {
  if (widget || !quest.quest.reward) return;
  widget = RewardTypeBehavior::Spawn(quest.quest.reward->Type(), isDouble);
  if (!widget) return;
  if (isDouble) return widget->ShowDouble(*quest.quest.reward, container);
  widget->Show(*quest.quest.reward, quest.playerDoubledReward, container);
}

void RecycleReward(Ref<RewardTypeBehavior>& widget) {
  if (const auto shown = std::exchange(widget, nullptr)) shown->Recycle();
}

}  // namespace

// --- The button

COMPONENT(ButtonClaimRewardBehavior)

void ButtonClaimRewardBehavior::Describe(Binder& b) {
  FIELDS(ButtonClaimRewardBehavior, animator, rewardContainer);
  OPERATIONS(ButtonClaimRewardBehavior, OnClickButton);
}

void ButtonClaimRewardBehavior::Show(PlayerQuestEvent& event, PlayerQuest& quest, RvPanelBehavior* panel,
                                     std::function<void()> onClaimed) {
  Recycle();
  playerQuestEvent = &event;
  playerQuest = &quest;
  rvPanel = panel;
  onClaimedCallback = std::move(onClaimed);
  isAutoClaim = false;
  ShowReward(rewardType, quest, *rewardContainer, false);
  UpdateAnimationState();
}

void ButtonClaimRewardBehavior::Recycle() {
  RecycleReward(rewardType);
  playerQuest = nullptr;
}

void ButtonClaimRewardBehavior::UpdateAnimationState() {
  const auto state = playerQuest->QuestState();
  animator->Play(state == PlayerQuest::State::Collected   ? "CompletedClaimed"
                 : state == PlayerQuest::State::Completed ? "CompletedUnclaimed"
                                                          : "Default");
}

bool ButtonClaimRewardBehavior::IsClaimable() const {
  return playerQuestEvent && playerQuest && playerQuest->QuestState() == PlayerQuest::State::Completed;
}

void ButtonClaimRewardBehavior::OnClickButton() {
  if (!IsClaimable()) return;
  Game& game = Game::Instance();
  game.AudioEngine()->PlaySound("sfx-button");
  const bool mayBeDoubled =
      rvPanel && rewardType && playerQuestEvent->questEvent.rvEnabled && game.AdManager()->RewardedVideoIsAvailable();
  if (mayBeDoubled) return rvPanel->Show(*playerQuest, *this);
  ClaimReward(Owner().WorldPosition(), 1);
}

void ButtonClaimRewardBehavior::ClaimAutomatically() {
  isAutoClaim = true;
  OnClickButton();
}

void ButtonClaimRewardBehavior::ClaimReward(Vec3 from, int factor) {
  if (!IsClaimable()) return;
  QuestEventManager& manager = *Game::Instance().QuestEventManager();
  PlayerQuestEvent& event = *playerQuestEvent;
  const QuestClaim claim{.quest = playerQuest->quest,
                         .factor = static_cast<float>(factor),
                         .eventId = event.questEvent.id,
                         .firstUnlock = event.firstUnlockTimeStamp,
                         .completedCount = event.CompletedCount(),
                         .isAutoClaim = isAutoClaim,
                         .eventIsExpired = event.IsExpired()};
  const bool isPaid = claim.Pay([&] {
    playerQuest->playerDoubledReward = factor > 1;
    playerQuest->collectedTimeStamp = TimeUtil::UnixTimeNow();
    manager.Save();
  });
  if (!isPaid) return;
  if (rewardType && factor > 1) rewardType->ForceSetAmount(claim.Amount());
  manager.RaiseOnCollectableCountChanged(&event);
  manager.RaiseOnCollectRewardStarted(true, false);
  claim.Fly(from, [&manager] { manager.RaiseOnCollectRewardCompleted(true, false); });
  animator->PlayFromStart("Transition_Unclaimed_to_Claimed");
  if (onClaimedCallback) onClaimedCallback();
}

// --- The panel

COMPONENT(RvPanelBehavior)

void RvPanelBehavior::Describe(Binder& b) {
  FIELDS(RvPanelBehavior, animator, rewardContainer, doubleRewardContainer);
  OPERATIONS(RvPanelBehavior, OnClickButtonClaim, OnClickButtonClaimRv);
}

void RvPanelBehavior::Show(const PlayerQuest& quest, ButtonClaimRewardBehavior& button) {
  parentButtonClaimReward = &button;
  ShowReward(rewardType, quest, *rewardContainer, false);
  ShowReward(doubleRewardType, quest, *doubleRewardContainer, true);
  animator->Play("Appear");
}

void RvPanelBehavior::Hide() {
  if (animator->CurrentState() == "Appear") animator->Play("Disappear");
}

void RvPanelBehavior::Recycle() {
  RecycleReward(rewardType);
  RecycleReward(doubleRewardType);
  parentButtonClaimReward = nullptr;
  animator->Play("Hidden");
}

void RvPanelBehavior::OnClickButtonClaim() {
  if (!parentButtonClaimReward) return;
  parentButtonClaimReward->ClaimReward(rewardContainer->WorldPosition(), 1);
  Hide();
}

void RvPanelBehavior::OnClickButtonClaimRv() {
  if (!parentButtonClaimReward || !parentButtonClaimReward->IsClaimable()) return;
  Game::Instance().AdManager()->WatchVideo(
      this, {.onRewarded = [this] { OnVideoEnded(true); }, .onClosed = [this] { OnVideoEnded(false); }});
}

void RvPanelBehavior::OnVideoEnded(bool isRewarded) {
  FirebaseHelper::LogAdWatchEvent("doubleReward", isRewarded, "reward");
  if (!isRewarded || !parentButtonClaimReward) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, "doubleReward", "ad");
  parentButtonClaimReward->ClaimReward(doubleRewardContainer->WorldPosition(), 2);
  Hide();
}

}  // namespace Corvana::Casual
