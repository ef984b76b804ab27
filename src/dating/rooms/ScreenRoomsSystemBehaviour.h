#pragma once

#include "characters/Npc.h"
#include "dating/rooms/RoomTask.h"
#include "dating/rooms/RoomsSystemTaskBehaviour.h"
#include "foundation/PopUp.h"
#include "wallet/Counters.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// One character's room. Its task book offers the next two tasks; to perform one, the player unpacks what it takes,
// drags it into the room, and sees the room change. Only then it is paid and counts: whoever leaves earlier has lost
// nothing.
class ScreenRoomsSystemBehaviour : public StagioBaseComponent {
 public:
  static void Open(int npcID, bool comingFromCarousel);  // from her chat the task book opens at once
  void Show(const Npc& newNpc, bool newComingFromCarousel);
  void Hide();

  // --- Buttons
  void OnTaskbookButtonPressed() { ShowTaskSelectionSubscreen(); }
  void OnTaskSelectionPopupCloseButtonPressed() { taskSelectionArea->SetActive(false); }
  void OnTaskSelectionPopupStartTaskButtonPressed(int taskIndex);
  void OnChatMoreWithNPCButtonPressed();
  void OnThankYouNpcMessageCloseButtonPressed();
  void OnTopNpcBarBackButtonPressed() { Hide(); }
  void StageCompleteScreenOnClaimButtonPressed();

  void Created();
  void Disabled() { LandHearts(); }
  static void Describe(Binder& b);

 private:
  enum class Thanks { None, ForRenovation, ForDecoration };

  RoomsSystemRoomVisualizer& Room() { return roomVisualizerManager->Get(npc->Id()); }
  int TasksDone() const;
  void OnBackButtonPressed();
  void SetDefaultUIState();
  void HideEverythingButTheRoom();
  void UpdateLocalizedText();

  void ShowTaskSelectionSubscreen();
  void ShowProgressBar();
  void OfferCoins();

  Steplet UnboxAndPlace(int taskIndex, std::string gift);
  void KeepPanelClearOf(Vec2 pixels);
  class RoomsSystemDragAndDropItem& PutIntoPanel(int taskIndex);
  void ShowHelpingHand(int taskIndex, bool isNeeded);
  Steplet ConfirmAndPay(int taskIndex);
  Steplet ShowReward(int taskIndex, DoneRoomTask done);
  void LandHearts();
  void ShowStageCompleted(int gems);
  static Steplet PlayFanfare();

  Thanks DueThanks() const;
  std::string ThanksClosedKey(Thanks thanks) const;
  void SetThankYouMessageLocalizedText();

  // The room, and what lies over it
  Ref<RoomsSystemVisualizerManager> roomVisualizerManager;
  Ref<Node> topBar, taskBookButton, taskBookNotification;
  Ref<ButtonAddSoftCurrencyBehaviour> coins;
  Ref<Label> roomNameText;
  Ref<Image> npcAvatar;

  // Her thanks
  Ref<Node> topMessageArea;
  Ref<Image> messageImage;
  Ref<Label> messageText;

  // The task book
  Ref<Node> taskSelectionArea, allTasksCompleted;
  Ref<RoomsSystemTaskBehaviour> taskSelection0, taskSelection1;
  Ref<Label> taskSelectionTitle;
  Ref<RoomsSystemProgressBarBehaviour> renovationProgressBar, decorationProgressBar;

  // Unpacking and placing
  Ref<Node> unboxingScreen, unboxingPanel, itemPosInPanel;
  Ref<Image> unboxingGift, helpingHand;
  Curve helpingHandAlphaOverTime, helpingHandTimeRatioMultiplier;
  float itemInactivityTime = 6, helpingHandAnimationTime = 1.2f;
  Colour placementColor1, placementColor2;
  float placementAngularVelocity = 3;  // radians a second

  // The finished task
  float confirmationStartAfter = 0.3f, confirmationDuration = 1.5f;
  Colour confirmationColor1, confirmationColor2;
  float confirmationAngularVelocity = 4;

  // The finished stage
  Ref<Node> stageCompleted;
  Ref<Label> stageCompletedTitle, stageRewardText;
  Ref<RoomsSystemVisualizerManager> stageBeforeVisualizer, stageAfterVisualizer;
  Ref<Node> stageGemCounter;

  PopUp popUp{*this,
              {.isAnnounced = false, .showSound = "", .hideSound = "", .afterwards = PopUp::Afterwards::Deactivate}};
  const Npc* npc = nullptr;
  bool comingFromCarousel = false;
  Thanks shownThanks = Thanks::None;
  int heartsToFly = 0;
  Ref<Node> shownHand;
  double handSince = 0;
  std::shared_ptr<Incoming> stageReward;  // paid, and not yet claimed
};

}  // namespace Corvana::Casual
