/*
 * Shows the state of room tasks in three small views: a row for one task, a stage's bar of boxes,
 * and the chat's badge. The row and the bar hold no rules of their own; they are filled through
 * Configure, and the row passes its clicks on to the room screen. The badge also listens to the
 * rooms manager, waits a moment after each unlocking or change of progress, and then updates
 * itself if the same character is still shown. Its attention mode is a timed state that ends by
 * configuring the badge anew.
 */
#include "dating/rooms/RoomsSystemTaskBehaviour.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "characters/NpcCollection.h"
#include "dating/chat/ChatHelper.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "dating/rooms/ScreenRoomsSystemBehaviour.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

constexpr float kProgressDampTime = 0.25f;
// If a task's progress and its unlocking are reported together, the ring has 0.75 seconds to move
// before the announcement replaces it.
constexpr double kBeforeTheRingMoves = 1.5, kBeforeTheAnnouncement = 2.25;
constexpr double kAttentionSeconds = 2;
// The swell is added to the resting scale, so the badge peaks at 0.85 + 0.65 = 1.5.
constexpr float kBadgeScale = 0.85f, kBadgeSwell = 0.65f;

RoomsSystemManager& RoomRules() { return *Game::Instance().RoomsSystemManager(); }
const ILocalizationEngine& RoomTexts() { return *Game::Instance().LocalizationEngine(); }

}  // namespace

// --- A row of the task book

COMPONENT(RoomsSystemTaskBehaviour)

void RoomsSystemTaskBehaviour::Describe(Binder& b) {
  using Row = RoomsSystemTaskBehaviour;
  FIELDS(Row, taskButton, taskIcon, taskDescription, taskPrice, priceIcon, taskDisabled, taskDisabledText,
         taskDefaultSprite);
  OPERATIONS(Row, OnPerformTaskButtonClicked);
}

void RoomsSystemTaskBehaviour::Created() {
  screenRoomsSystem = Owner().GetAbove<ScreenRoomsSystemBehaviour>();
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] { UpdateLocalizedText(); });
}

bool RoomsSystemTaskBehaviour::IsUnlocked() const {
  return RoomRules().GetNpcPlayerData(npcID).LastTaskIndexUnlocked() >= taskIndex;
}

// The character and the task are stored first because the texts and IsUnlocked read them.
void RoomsSystemTaskBehaviour::Configure(int newTaskIndex, const RoomsSystemRoomVisualizer& room) {
  npcID = room.NPCID();
  taskIndex = newTaskIndex;
  // The gift's name may be empty, so the default goes in first and no icon of a former task is
  // kept.
  taskIcon->SetSprite(taskDefaultSprite);
  taskIcon->ShowPicture(room.GetTaskGiftSprite(taskIndex));
  UpdateLocalizedText();
  const bool mayPerform = RoomRules().MayPerform(npcID, taskIndex);
  taskDisabled->SetActive(!mayPerform);
  leadsToChat = !mayPerform;
  // There are three cases. A task that may be performed starts on a click, and one still locked
  // leads to the chat. One that is unlocked but may not be performed yet has a dead button and
  // only shows its reason.
  taskButton->SetInteractable(mayPerform || !IsUnlocked());
}

void RoomsSystemTaskBehaviour::UpdateLocalizedText() {
  // A change of language can arrive before the row has been given a task.
  if (taskIndex < 0) return;
  const bool isRenovation = taskIndex < RoomRules().RenovationTasksCount();
  // Each renovation has its own text, so task 3 uses "roomsSystem_renovation_msg_3", while all
  // decorations share one.
  taskDescription->text = RoomTexts().Get(isRenovation ? FormatIndexed("roomsSystem_renovation_msg_{0}", taskIndex)
                                                       : "roomsSystem_decoration_msg");
  const int price = RoomRules().GetConfigForTaskIndex(taskIndex).costInSC;
  // A price of zero shows the word for free, and the coin icon is hidden with it.
  taskPrice->text = price > 0 ? std::to_string(price) : RoomTexts().Get("shop_free_label");
  priceIcon->SetActive(price > 0);
  // An unlocked task that still can't be done waits for the renovations; a locked one asks for
  // more chatting with the character, by name.
  taskDisabledText->text = IsUnlocked() ? RoomTexts().Get("roomsSystem_completeAllRenovations")
                                        : RoomTexts().Get("roomsSystem_chatMoreWithNPC",
                                                          Ref(Game::Instance().NpcCollection()->GetNpc(npcID))->Name());
}

void RoomsSystemTaskBehaviour::OnPerformTaskButtonClicked() {
  // Set by Configure whenever the task may not be performed. The unlocked but blocked case never
  // gets here by a click, as its button is off.
  if (leadsToChat) return screenRoomsSystem->OnChatMoreWithNPCButtonPressed();
  screenRoomsSystem->OnTaskSelectionPopupStartTaskButtonPressed(taskIndex);
}

// --- The stage's boxes

COMPONENT(RoomsSystemProgressBarBehaviour)

void RoomsSystemProgressBarBehaviour::Item::Describe(Binder& b) { FIELDS(Item, boxClosed, boxOpened, progress); }

void RoomsSystemProgressBarBehaviour::Describe(Binder& b) {
  FIELDS(RoomsSystemProgressBarBehaviour, items, bigPrizeText);
}

void RoomsSystemProgressBarBehaviour::Item::Configure(bool isOpened, float fillAmount) {
  boxClosed->SetActive(!isOpened);
  boxOpened->SetActive(isOpened);
  progress->fillAmount = fillAmount;
}

// Goes by the number of boxes in the view, not by the total, which only tells which box is the
// last. The unlocked index may be negative when the stage has no unlocked task yet.
void RoomsSystemProgressBarBehaviour::Configure(int tasksCompletedCount, int lastTaskIndexUnlocked, int totalTasksCount,
                                                int bigPrize) {
  bigPrizeText->text = std::to_string(bigPrize);
  for (int i = 0; i < static_cast<int>(items.size()); ++i) {
    const bool isOpened = i < tasksCompletedCount;
    // An opened box has a full bar if the next task is unlocked or there is none, and a half bar
    // if the next is still locked. With 2 of 5 done and last unlocked index 1, box 0 gets 1, box 1
    // gets 0.5 and the others 0.
    const bool leadsOn = i == totalTasksCount - 1 || i < lastTaskIndexUnlocked;
    items[i].Configure(isOpened, !isOpened ? 0 : leadsOn ? 1 : 0.5f);
  }
}

// --- The badge in the chat

COMPONENT(RoomsSystemProgressToNextGift)

void RoomsSystemProgressToNextGift::Describe(Binder& b) {
  using Badge = RoomsSystemProgressToNextGift;
  FIELDS(Badge, root, progressRing, fillProgress, lightingRays, notification, notificationText, boxForPendingTasks,
         boxForNoPendingTasks, goButton, taskAvailableText);
  OPERATIONS(Badge, OnButtonClicked);
}

// It shows the open conversation's room, whoever else's may change meanwhile.
void RoomsSystemProgressToNextGift::Created() {
  RoomsSystemManager& rooms = RoomRules();
  rooms.OnTaskUnlocked.Add(this, [this](int npc, int) {
    if (npc == npcID) StartSteplet(AnnounceTask(npc));
  });
  rooms.OnTaskCompleted.Add(this, [this](int npc, int) {
    if (npc == npcID) Configure(npc);
  });
  rooms.OnProgressToUnlockNextTaskChanged.Add(this, [this](int npc, float ratio) {
    if (npc == npcID) StartSteplet(SetProgressTarget(npc, ratio));
  });
}

Steplet RoomsSystemProgressToNextGift::SetProgressTarget(int npc, float target) {
  co_await Seconds(kBeforeTheRingMoves);
  // The conversation may have changed during the wait, so the character is compared again;
  // otherwise one character's progress would move another's ring. AnnounceTask does the same.
  if (npc == npcID) targetProgress = target;
}

Steplet RoomsSystemProgressToNextGift::AnnounceTask(int unlockedNpcID) {
  co_await Seconds(kBeforeTheAnnouncement);
  if (unlockedNpcID == npcID) Configure(unlockedNpcID, true);
}

void RoomsSystemProgressToNextGift::Update() {
  // Covers a share of the remaining way each frame: at 0.05 seconds a frame it is a fifth, so from
  // 0 towards 1 the ring goes to 0.2, then 0.36. The limit of 1 keeps a long frame from
  // overshooting.
  const float share = std::min(1.0f, Time::Delta() / kProgressDampTime);
  fillProgress->fillAmount = Lerp(fillProgress->fillAmount, targetProgress, share);
}

void RoomsSystemProgressToNextGift::Configure(int newNpcID, bool attentionMode) {
  // A running animation must end first, or it would go on scaling the badge and later configure it
  // again.
  attention.Stop();
  npcID = newNpcID;
  Owner().SetActive(RoomRules().IsEnabled(npcID));
  if (!Owner().IsActive()) return;
  // An animation stopped halfway leaves the root swollen, so the resting scale is restored here.
  root->SetScale(kBadgeScale);
  goButton->SetActive(attentionMode);
  taskAvailableText->SetActive(attentionMode);
  const bool isComplete = RoomRules().HasUnlockedAllTasks(npcID);
  progressRing->SetActive(!isComplete && !attentionMode);
  // Setting the fill and its target together makes the ring jump to the new character's value.
  // Only later progress makes it glide.
  if (!isComplete) fillProgress->fillAmount = targetProgress = RoomRules().GetProgressRatioToUnlockNextTask(npcID);
  const int pending = RoomRules().GetPendingTasksCount(npcID);
  lightingRays->SetActive(pending > 0);
  notification->SetActive(pending > 0);
  notificationText->text = std::to_string(pending);
  boxForPendingTasks->SetActive(pending > 0);
  boxForNoPendingTasks->SetActive(pending <= 0);
  if (attentionMode) attention = StartSteplet(DrawAttention());
}

Steplet RoomsSystemProgressToNextGift::DrawAttention() {
  ChatHelper::PlaySound("sfx-push-notification");
  const double start = Time::Now();
  while (Time::Now() < start + kAttentionSeconds) {
    // One full turn in 2 seconds, and the absolute sine makes two swells of it: the scale peaks
    // after 0.5 and 1.5 seconds and is back at rest after 1.
    const double turn = 2 * std::numbers::pi * (Time::Now() - start) / kAttentionSeconds;
    root->SetScale(kBadgeScale + static_cast<float>(std::abs(std::sin(turn))) * kBadgeSwell);
    co_await NextFrame();
  }
  // The handle is cleared before Configure, which begins by stopping it; otherwise this steplet
  // would stop itself in the middle of the call.
  attention = {};
  Configure(npcID);
}

// Not coming from the carousel, the screen opens with the task book already showing.
void RoomsSystemProgressToNextGift::OnButtonClicked() { ScreenRoomsSystemBehaviour::Open(npcID, false); }

}  // namespace Corvana::Casual
