#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "album/puzzle/PlayerPuzzleCgs.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "level/effects/Hand.h"
#include "online/CountDownBehaviour.h"
#include "quests/IQuestEventManagerObserver.h"
#include "quests/ui/BigPrize.h"
#include "quests/ui/ButtonClaimRewardBehavior.h"

namespace Corvana::Casual {

// One quest event, over the whole screen: its quests, its big prize and an offer. Once it is over, or all is claimed, a
// summary takes their place, in which everything that is left can be claimed at once.
class ModalQuestEventBehavior : public StagioBaseComponent,
                                public IQuestEventManagerObserver,
                                public IPlayerPuzzleCgsObserver {
 public:
  // Offline it shows the notice instead, which opens the event when the connection returns.
  void Show(PlayerQuestEvent& event, bool playShowSFX, std::function<void()> onModalClose = nullptr);
  void Refresh();  // if it is open
  void Hide(int amountBought = 0);
  bool IsShowing(const PlayerQuestEvent& event) const { return popUp.IsVisible() && playerQuestEvent == &event; }

  void OnClickButtonClose();
  void OnClickButtonClaimAllRewards();

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  enum class ModalState { Idle, ActiveEvent, EventOverNoQuestsDone, EventOver };

  using EventKey = std::pair<std::string, DateTime>;  // its id, which comes again, and its start

  static ModalState StateFor(const PlayerQuestEvent& event);
  static EventKey KeyOf(const PlayerQuestEvent& event) { return {event.questEvent.id, event.questEvent.start}; }
  void Draw(bool playShowSFX);
  Steplet DrawAgain();
  void FollowSync();
  PlayerQuestEvent* Successor() const;  // what a sync has put into the shown event's place
  void DrawQuests();
  void DrawFooter();
  void DrawSummary();
  void OfferClaims(bool areLeft);
  bool ShowPackOffer(const std::string& productId);  // false for a product that is no pack
  void LeaveRoomForOffer(bool isNeeded);
  void LogOffer();

  void ClaimNext();
  Steplet DelayedCompletedAutoClaimRewards();
  Steplet DelayedShowBuyMissingPuzzlePiece();
  static std::optional<PuzzlePart> BuyablePartOf(const PlayerQuestEvent& event);

  void SwitchToEventOver();
  Steplet DelayedShowEventOver();
  std::shared_ptr<PlayerQuestEvent> ShownEvent() const;
  void OnConnectionUnavailable();
  void OnCollectRewardStarted(bool showHeader, bool showFooter) override;
  void OnCollectRewardCompleted(bool hideHeader, bool hideFooter) override;
  void OnUnlockedPuzzlePart(PuzzlePart part) override;
  static void ShowBar(Animator& bar, bool isShown);
  void HideBars();

  Steplet ShowTutorialIfNeeded();
  void HideTutorial();

  Ref<Image> background;
  Ref<Label> textTitle, summaryText;
  Ref<CountDownBehaviour> eventCountdown;
  Ref<Animator> topBarAnimator, bottomBarAnimator, bottomBarCgButtonAnimator;
  Ref<ScrollView> scrollRect;
  std::vector<Ref<class QuestItemBehavior>> questItems;
  std::vector<Ref<ButtonClaimRewardBehavior>> claimRewardButtons;
  Ref<Node> runningView, summaryView, nothingDoneView;
  Ref<Node> buttonCloseSmall, buttonClose;
  Ref<Button> buttonClaimAllRewards;
  Ref<ButtonBigQuestEventReward> buttonBigQuestEventReward;
  Ref<QuestEventBuyPuzzleCGButton> buyPuzzleCgButton;
  Ref<class QuestEventSizzleProfileBehavior> sizzleProfileBehavior;
  std::vector<Ref<class ShopItemPackBehaviour>> packs;  // by ShopOfferPackType

  Ref<PlayerQuestEvent> playerQuestEvent;
  EventKey eventKey;
  std::shared_ptr<PlayerQuestEvent> finishedEvent;  // with nothing left to claim it is no longer in the player's record
  ModalState modalState = ModalState::Idle;
  bool hasRoomForOffer = true;
  std::function<void()> onModalCloseCallback;
  int rewardsBeingClaimed = 0, rewardsOfEarlierShowings = 0;
  std::optional<size_t> claimAllRewardIndex;  // while the summary claims one after the other
  std::string offerShown, vipGirl;            // for analytics
  std::optional<Hand> hand;
  PopUp popUp{*this, {.hideSound = ""}};
};

// True, and the notice is open, for an event that can't be shown offline. It opens the event later.
bool ShowOfflineScreenIfDue(PlayerQuestEvent& event);

}  // namespace Corvana::Casual
