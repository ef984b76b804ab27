/*
 * Runs the full-screen view of a character's room, from opening it to the finished stage. A task
 * started in the task book is checked for permission and coins; its gift, if it has one, is
 * unpacked and dragged into place; then the room is painted and pulses, the task is performed, and
 * hearts and gems are shown. These steps are steplets run by the pop-up, and the top bar stays
 * hidden meanwhile, which also blocks the back key. Most steps read the current character, so Show
 * has to set it first. SetDefaultUIState is where each path ends unless a stage is finished, and
 * then claiming the reward leads there.
 */
#include "dating/rooms/ScreenRoomsSystemBehaviour.h"

#include <cmath>

#include "characters/NpcCollection.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/carousel/CarouselMenuBehaviour.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "dating/rooms/RoomsSystemDragAndDropItem.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "engine/base/Preferences.h"
#include "engine/draw/Screen.h"
#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "pass/HeartMeter.h"
#include "pass/SmallHeartBehaviour.h"
#include "wallet/RewardFlights.h"
#include "wallet/refill/PopupHowToWinCoinsBehaviour.h"

namespace Corvana::Casual {
namespace {

constexpr double kUnboxingSeconds = 3.26, kBetweenHearts = 0.07, kBeforeTheNextScreen = 1;
// The painting's wait is cut short by this much, so the next step begins while the strokes still
// cover the room.
constexpr float kAnimationOverlap = 0.5f;

RoomsSystemManager& RoomsOfAll() { return *Game::Instance().RoomsSystemManager(); }

// Swings between two colours.
Colour Pulsing(Colour one, Colour other, double seconds, float angularVelocity) {
  // The absolute sine starts at the first colour, reaches the second and returns, once every pi /
  // angularVelocity seconds.
  return Lerp(one, other, static_cast<float>(std::abs(std::sin(seconds * angularVelocity))));
}

}  // namespace

COMPONENT(ScreenRoomsSystemBehaviour)

void ScreenRoomsSystemBehaviour::Describe(Binder& b) {
  using Screen = ScreenRoomsSystemBehaviour;
  b.Field("room", &Screen::roomVisualizerManager);
  FIELDS(Screen, topBar, taskBookButton, taskBookNotification, coins, roomNameText, npcAvatar, topMessageArea,
         messageImage, messageText, taskSelectionArea, allTasksCompleted, taskSelection0, taskSelection1,
         taskSelectionTitle, renovationProgressBar, decorationProgressBar, unboxingScreen, unboxingPanel,
         itemPosInPanel, unboxingGift, helpingHand, helpingHandAlphaOverTime, helpingHandTimeRatioMultiplier,
         itemInactivityTime, helpingHandAnimationTime, placementColor1, placementColor2, placementAngularVelocity,
         confirmationStartAfter, confirmationDuration, confirmationColor1, confirmationColor2,
         confirmationAngularVelocity, stageCompleted, stageCompletedTitle, stageRewardText, stageBeforeVisualizer,
         stageAfterVisualizer, stageGemCounter);
  OPERATIONS(Screen, OnTaskbookButtonPressed, OnTaskSelectionPopupCloseButtonPressed,
             OnThankYouNpcMessageCloseButtonPressed, OnTopNpcBarBackButtonPressed,
             StageCompleteScreenOnClaimButtonPressed);
}

void ScreenRoomsSystemBehaviour::Created() {
  coins->SetOnClickAction([this] { OfferCoins(); });
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] { UpdateLocalizedText(); });
  // After a successful task ConfirmAndPay does not redraw the room itself, so this listener is
  // what brings it up to date. The check for visibility comes first because there is no character
  // before the first Show.
  RoomsOfAll().OnTaskCompleted.Add(this, [this](int, int) {
    if (popUp.IsVisible()) Room().DrawCurrentStateImmediately();
  });
}

// --- Opening and closing

void ScreenRoomsSystemBehaviour::Open(int npcID, bool comingFromCarousel) {
  const auto& screen = Game::Instance().Menu()->screenRoomsSystemBehaviour;
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcID);
  // Does nothing if the screen is absent, the character is unknown or the room is not enabled, so
  // callers need not check.
  if (screen && npc && RoomsOfAll().IsEnabled(npcID)) screen->Show(*npc, comingFromCarousel);
}

void ScreenRoomsSystemBehaviour::Show(const Npc& newNpc, bool newComingFromCarousel) {
  // If the pop-up refuses to show, the screen's state and the chat's story stay as they are.
  // Otherwise the story is paused here and goes on again in Hide.
  if (!popUp.Show([this] { OnBackButtonPressed(); })) return;
  if (auto* chat = ChatHelper::ChatScreen()) chat->SetStoryPaused(true);
  npc = &newNpc;
  comingFromCarousel = newComingFromCarousel;
  SetDefaultUIState();
  Room().DrawCurrentStateImmediately();
  // Must follow SetDefaultUIState, which hides the task book. From the carousel the player sees
  // the plain room first.
  if (!comingFromCarousel) ShowTaskSelectionSubscreen();
}

void ScreenRoomsSystemBehaviour::Hide() {
  popUp.Hide();
  if (auto* chat = ChatHelper::ChatScreen()) chat->SetStoryPaused(false);
}

// While a task is being performed the back key does nothing.
void ScreenRoomsSystemBehaviour::OnBackButtonPressed() {
  // The back key closes the task book before it closes the screen.
  if (taskSelectionArea->IsActive()) return OnTaskSelectionPopupCloseButtonPressed();
  // A hidden top bar is the sign that a task is running. It is hidden on the finished stage as
  // well, so that is left by claiming the reward.
  if (!topBar->IsActive()) return;
  ChatHelper::PlaySound("sfx-button");
  OnTopNpcBarBackButtonPressed();
}

void ScreenRoomsSystemBehaviour::OnChatMoreWithNPCButtonPressed() {
  ChatHelper::PlaySound("sfx-button");
  Hide();
  const auto& carousel = Game::Instance().Menu()->screenCarouselMenuBehaviour;
  // Opened from the chat, hiding the screen is enough; from the carousel the player still has to
  // be taken to the chat.
  if (comingFromCarousel && carousel) carousel->GoToNPCChat();
}

// --- The view of the room

int ScreenRoomsSystemBehaviour::TasksDone() const {
  // Counts both stages together, so with 5 renovations a result of 6 means one decoration is done.
  return RoomsOfAll().GetNpcPlayerData(npc->Id()).TasksCompletedCount();
}

void ScreenRoomsSystemBehaviour::HideEverythingButTheRoom() {
  for (const Ref<Node>& part :
       {topBar, topMessageArea, taskBookButton, taskSelectionArea, unboxingScreen, stageCompleted})
    part->SetActive(false);
}

void ScreenRoomsSystemBehaviour::SetDefaultUIState() {
  // Everything is switched off first, so this can be called from any state, such as a failed task
  // or a claimed reward.
  HideEverythingButTheRoom();
  topBar->SetActive(true);
  npcAvatar->ShowPicture(npc->GetProfileAvatarTexture());
  // Has to be set before UpdateLocalizedText, which chooses the message's text by it.
  shownThanks = DueThanks();
  topMessageArea->SetActive(shownThanks != Thanks::None);
  messageImage->ShowPicture(npc->GetProfileAvatarTexture());
  taskBookButton->SetActive(true);
  taskBookNotification->SetActive(RoomsOfAll().GetPendingTasksCount(npc->Id()) > 0);
  UpdateLocalizedText();
}

void ScreenRoomsSystemBehaviour::UpdateLocalizedText() {
  // The language may change before any room has been opened.
  if (!npc) return;
  const auto& texts = *Game::Instance().LocalizationEngine();
  const int done = TasksDone(), renovations = RoomsOfAll().RenovationTasksCount();
  roomNameText->text = texts.Get("roomsSystem_npcsRoom", npc->Name());
  taskSelectionTitle->Say(done < renovations ? "roomsSystem_renovate_the_room" : "roomsSystem_decorate_the_room");
  // Only seen when a stage has just ended. With 5 renovations and 3 decorations, 5 tasks done is
  // the renovation's end and 8 the decoration's.
  stageCompletedTitle->Say(done == renovations ? "roomsSystem_renovation_complete" : "roomsSystem_decoration_complete");
  SetThankYouMessageLocalizedText();
}

// --- Her thanks, on every visit until they are closed

ScreenRoomsSystemBehaviour::Thanks ScreenRoomsSystemBehaviour::DueThanks() const {
  // Any stored value but 1 counts as not yet closed.
  const auto isDue = [this](Thanks thanks) { return Preferences::GetInt(ThanksClosedKey(thanks)) != 1; };
  // The later stage comes first. Once its thanks are closed, those for the renovation still appear
  // if they were never closed themselves.
  if (RoomsOfAll().HasCompletedAllDecorations(npc->Id()) && isDue(Thanks::ForDecoration)) return Thanks::ForDecoration;
  const bool isRenovated = RoomsOfAll().HasCompletedAllRenovations(npc->Id());
  return isRenovated && isDue(Thanks::ForRenovation) ? Thanks::ForRenovation : Thanks::None;
}

std::string ScreenRoomsSystemBehaviour::ThanksClosedKey(Thanks thanks) const {
  // One key for each character and stage, such as "npc7ThankYouMsgAfterRenovationClosed". Changing
  // the pattern would bring back messages that players have already closed.
  return FormatIndexed(thanks == Thanks::ForDecoration ? "npc{0}ThankYouMsgAfterDecorationClosed"
                                                       : "npc{0}ThankYouMsgAfterRenovationClosed",
                       npc->Id());
}

void ScreenRoomsSystemBehaviour::SetThankYouMessageLocalizedText() {
  if (shownThanks == Thanks::None) return;
  const auto& texts = *Game::Instance().LocalizationEngine();
  const std::string key = shownThanks == Thanks::ForDecoration ? "roomsSystem_thankYouAfterDecoration_npc"
                                                               : "roomsSystem_thankYouAfterRenovation_npc";
  // For character 7 the text with the ending "_npc7" is looked up first, and the one ending in
  // "_npcDefault" serves if there is none.
  const std::string hers = texts.Find(key + std::to_string(npc->Id()));
  messageText->text = hers.empty() ? texts.Get(key + "Default") : hers;
}

void ScreenRoomsSystemBehaviour::OnThankYouNpcMessageCloseButtonPressed() {
  topMessageArea->SetActive(false);
  Preferences::SetInt(ThanksClosedKey(shownThanks), 1);
  // Written out at once, so the message stays closed even if the game ends abruptly.
  Preferences::Flush();
}

// --- The task book

void ScreenRoomsSystemBehaviour::ShowTaskSelectionSubscreen() {
  taskSelectionArea->SetActive(true);
  UpdateLocalizedText();
  std::vector<int> open;
  const RoomsSystemNpcPlayerData& progress = RoomsOfAll().GetNpcPlayerData(npc->Id());
  // Collects the first two tasks still open, passing over completed ones wherever they lie. With
  // only task 2 open, the second row is hidden; with none, the note that all is done appears.
  for (int task = 0; task < RoomsOfAll().TasksCount() && open.size() < 2; ++task) {
    if (!progress.IsCompleted(task)) open.push_back(task);
  }
  const auto show = [&](RoomsSystemTaskBehaviour& row, size_t number) {
    row.Owner().SetActive(number < open.size());
    if (number < open.size()) row.Configure(open[number], Room());
  };
  show(*taskSelection0, 0);
  show(*taskSelection1, 1);
  allTasksCompleted->SetActive(open.empty());
  ShowProgressBar();
}

void ScreenRoomsSystemBehaviour::ShowProgressBar() {
  RoomsSystemManager& rooms = RoomsOfAll();
  const int done = TasksDone(), renovations = rooms.RenovationTasksCount();
  const int unlocked = rooms.GetNpcPlayerData(npc->Id()).LastTaskIndexUnlocked();
  const bool isRenovating = done < renovations;
  renovationProgressBar->Owner().SetActive(isRenovating);
  decorationProgressBar->Owner().SetActive(!isRenovating);
  if (isRenovating) {
    renovationProgressBar->Configure(done, unlocked, renovations, rooms.HCRewardOnRenovationCompleted());
  } else {
    // The bar wants numbers within its stage. With 5 renovations, 6 tasks done and 7 as the last
    // unlocked index, it gets 1 and 2.
    decorationProgressBar->Configure(done - renovations, unlocked - renovations, rooms.DecorationTasksCount(),
                                     rooms.HCRewardOnDecorationCompleted());
  }
}

void ScreenRoomsSystemBehaviour::OnTaskSelectionPopupStartTaskButtonPressed(int taskIndex) {
  // A second click finds the task book already hidden and is ignored, so a task can't be started
  // twice.
  if (!taskSelectionArea->IsActive() || !RoomsOfAll().MayPerform(npc->Id(), taskIndex)) return;
  ChatHelper::PlaySound("sfx-button-cancel");
  // Checked before anything is unpacked. The task itself is performed only at the end of
  // ConfirmAndPay, which handles a failure there.
  if (Game::Instance().Wallet()->Coins() < RoomsOfAll().GetConfigForTaskIndex(taskIndex).costInSC) {
    return OfferCoins();
  }
  HideEverythingButTheRoom();
  const std::string gift = Room().GetTaskGiftSprite(taskIndex);
  // Without a gift there is nothing to drag, so the work begins at once.
  popUp.Run(gift.empty() ? ConfirmAndPay(taskIndex) : UnboxAndPlace(taskIndex, gift));
}

// The coins are won in levels, so the way there leads out of the room.
void ScreenRoomsSystemBehaviour::OfferCoins() {
  PopupHowToWinCoinsBehaviour::Open(WhileAlive(this, [this] { Hide(); }));
}

// --- Unpacking and placing

Steplet ScreenRoomsSystemBehaviour::UnboxAndPlace(int taskIndex, std::string gift) {
  ChatHelper::PlaySound("sfx-unlock-sizzlepass");
  // The panel has to be moved before it is shown, so that it won't cover the spot where the gift
  // belongs.
  KeepPanelClearOf(Room().GetTaskScreenPosition(taskIndex));
  unboxingGift->ShowPicture(gift);
  unboxingGift->Owner().SetActive(true);
  unboxingScreen->SetActive(true);
  co_await Seconds(kUnboxingSeconds);

  const Ref item = &PutIntoPanel(taskIndex);
  // Marks the old pieces of a renovation, or the new piece of a decoration, as the target.
  Room().EnableTaskMask(taskIndex, true);
  // Runs once a frame until the item reports that it is placed. There is no time limit, and the
  // back key is blocked, so this is the only way on.
  while (!item->PlacementDone()) {
    ShowHelpingHand(taskIndex, item->InactivityTime() > itemInactivityTime);
    Room().SetTaskMaskColor(taskIndex,
                            Pulsing(placementColor1, placementColor2, Time::Now(), placementAngularVelocity));
    co_await NextFrame();
  }
  ShowHelpingHand(taskIndex, false);
  item->Owner().Destroy();
  unboxingScreen->SetActive(false);
  // The mask is still on at this point; ConfirmAndPay clears it with its first line.
  co_await ConfirmAndPay(taskIndex);
}

// The panel stands at the foot of the screen, or else at its top.
void ScreenRoomsSystemBehaviour::KeepPanelClearOf(Vec2 pixels) {
  constexpr float kLowPart = 0.36f;
  // Heights count from the bottom. On a screen 2000 high the limit is 720: a target at 500 sends
  // the panel to the top, one at 900 leaves it at the foot.
  const float edge = pixels.y < Screen::Size().y * kLowPart ? 1 : 0;
  Box box = *unboxingPanel->GetBox();
  // Anchors and pivot move together, so the panel lies flush with the chosen edge.
  box.anchorMin.y = box.anchorMax.y = box.pivot.y = edge;
  unboxingPanel->SetBox(box);
}

// The gift glides from where it was unpacked to its resting place.
RoomsSystemDragAndDropItem& ScreenRoomsSystemBehaviour::PutIntoPanel(int taskIndex) {
  // The gift itself is kept for the next task and only hidden, while the copy is dragged and later
  // destroyed. It is copied before it is hidden, so that the copy is active.
  Node& item = unboxingGift->Owner().Copy();
  item.SetParent(unboxingPanel.Get());
  item.SetWorldPosition(unboxingGift->Owner().WorldPosition());
  item.SetName("item");
  item.SetSize(itemPosInPanel->Size());
  item.SetScale(1);
  unboxingGift->Owner().SetActive(false);
  auto& dragged = item.Add<RoomsSystemDragAndDropItem>();
  dragged.Configure(Room(), taskIndex, itemPosInPanel->Position());
  return dragged;
}

// Shows again and again where to drag it.
void ScreenRoomsSystemBehaviour::ShowHelpingHand(int taskIndex, bool isNeeded) {
  if (!isNeeded) {
    // The reference is not reset here; the checks in this method count on it reading as null once
    // the node is destroyed.
    if (shownHand) shownHand->Destroy();
    return;
  }
  if (!shownHand) {
    shownHand = &helpingHand->Owner().Copy();
    shownHand->SetParent(unboxingPanel.Get(), Keep::LocalPlace);
    shownHand->SetActive(true);
    handSince = Time::Now();
  }
  // The share of the current round, from 0 up to 1. With rounds of 2 seconds, 5 seconds after the
  // start gives 0.5.
  const double round = std::fmod(Time::Now() - handSince, helpingHandAnimationTime) / helpingHandAnimationTime;
  const float along = helpingHandTimeRatioMultiplier.At(static_cast<float>(round));
  // Both ends are worked out anew each frame, so the hand still points at the right spot if the
  // room is rescaled.
  const Vec2 from = Canvas::PixelsOf(helpingHand->Owner()), to = Room().GetTaskScreenPosition(taskIndex);
  shownHand->SetPosition(Vec3(Canvas::LocalPoint(*shownHand->Parent(), Lerp(from, to, std::clamp(along, 0.0f, 1.0f)))));
  // The transparency follows the hand's progress along the way, not the time, so a change to the
  // movement curve shifts the fading too.
  shownHand->Get<Image>()->colour = Colour().WithAlpha(helpingHandAlphaOverTime.At(along));
}

// --- The room changes, and the task is paid

Steplet ScreenRoomsSystemBehaviour::ConfirmAndPay(int taskIndex) {
  // Clears the mask left by the placing and puts the task back to its undone look, which the
  // strokes then paint over.
  Room().DrawCurrentStateImmediately();
  if (Room().TryPlayRenovationAnimation(taskIndex)) {
    // At the default stroke time this waits 3.1 - 0.5 = 2.6 seconds. The strokes vanish at 3.1, so
    // the new pieces must be shown by then or the old picture would reappear;
    // confirmationStartAfter counts towards that.
    co_await Seconds(Room().TotalRenovationAnimationsTime(taskIndex) - kAnimationOverlap);
  }
  ChatHelper::PlaySound("sfx-swipe-match-premium");
  co_await Seconds(confirmationStartAfter);

  // Shows the new pieces although the task is not performed yet. They are only a preview until
  // PerformRoomTask succeeds.
  Room().EnableTaskMask(taskIndex, false);
  const double start = Time::Now();
  while (Time::Now() < start + confirmationDuration) {
    // Time counts from the start of the loop here, so the pulse begins at its first colour.
    Room().SetTaskMaskColor(
        taskIndex, Pulsing(confirmationColor1, confirmationColor2, Time::Now() - start, confirmationAngularVelocity));
    co_await NextFrame();
  }
  if (const auto done = PerformRoomTask(*npc, taskIndex)) {
    co_await ShowReward(taskIndex, *done);
  } else {
    // The task was not performed, so the preview is taken back and the player returns to the plain
    // room.
    Room().DrawCurrentStateImmediately();
    SetDefaultUIState();
  }
}

Steplet ScreenRoomsSystemBehaviour::ShowReward(int taskIndex, DoneRoomTask done) {
  stageReward = Game::Instance().Wallet()->Withhold(Currency::Gems, done.gems);
  heartsToFly = done.hearts;
  if (const Ref<Node> target = heartsToFly > 0 ? HeartMeter::Show() : nullptr) {
    ChatHelper::PlaySound("sfx-chat-affection-points");
    // Each heart adds one to the meter as it arrives. The loop ends early if the meter disappears;
    // of 5 hearts with 3 flown, the other 2 are left to LandHearts.
    for (; heartsToFly > 0 && target; --heartsToFly) {
      ChatHelper::PlaySound("sfx-chat-affection-point-hearts-fly");
      SmallHeartBehaviour::Fly(Room().GetTaskWorldPosition(taskIndex), *target, [] { HeartMeter::Arrive(1); });
      co_await Seconds(kBetweenHearts);
    }
  }
  // Also covers the case where the meter gave no target at all. After a complete flight it adds
  // zero.
  LandHearts();
  co_await Seconds(kBeforeTheNextScreen);
  const int tasksDone = TasksDone();
  // With 5 renovations and 3 decorations this is true after the 5th and the 8th task.
  const bool endsStage = tasksDone == RoomsOfAll().RenovationTasksCount() || tasksDone == RoomsOfAll().TasksCount();
  endsStage ? ShowStageCompleted(done.gems) : SetDefaultUIState();
}

// The count is set to zero as it is read, so a second call can't add the same hearts again.
void ScreenRoomsSystemBehaviour::LandHearts() { HeartMeter::Arrive(std::exchange(heartsToFly, 0)); }

// --- The finished stage. Its reward is paid already; claiming it lets it fly.

void ScreenRoomsSystemBehaviour::ShowStageCompleted(int gems) {
  HideEverythingButTheRoom();
  stageCompleted->SetActive(true);
  UpdateLocalizedText();
  stageRewardText->text = std::to_string(gems);
  // A manager holds only one room, so showing the same room in two states at once takes two of
  // them.
  RoomsSystemRoomVisualizer& before = stageBeforeVisualizer->Get(npc->Id());
  RoomsSystemRoomVisualizer& after = stageAfterVisualizer->Get(npc->Id());
  // The decoration's end compares the renovated room with the decorated one, the renovation's end
  // the untouched room with the renovated one.
  if (RoomsOfAll().HasCompletedAllDecorations(npc->Id())) {
    before.DrawStateAfterAllRenovations();
    after.DrawStateAfterAllDecorations();
  } else {
    before.DrawStateBeforeAnyRenovation();
    after.DrawStateAfterAllRenovations();
  }
  popUp.Run(PlayFanfare());
}

Steplet ScreenRoomsSystemBehaviour::PlayFanfare() {
  co_await Seconds(0.3);
  ChatHelper::PlaySound("sfx-vip-popup-appear");
}

void ScreenRoomsSystemBehaviour::StageCompleteScreenOnClaimButtonPressed() {
  // Taking the reward out of the member makes a second press find nothing and return.
  const auto reward = std::exchange(stageReward, nullptr);
  if (!reward) return;  // it flies already
  // With no gems there is no flight whose end could bring the default state back, so it is set
  // here.
  if (reward->amount == 0) return SetDefaultUIState();
  // The finished stage stays up while the gems fly, and the return to the room is tied to the
  // pop-up still being visible.
  RewardFlights::Fly(Currency::Gems, static_cast<int>(reward->amount),
                     {.from = stageRewardText->Owner().WorldPosition(),
                      .to = stageGemCounter->WorldPosition(),
                      .onCompleted = popUp.WhileVisible([this] { SetDefaultUIState(); })});
}

}  // namespace Corvana::Casual
