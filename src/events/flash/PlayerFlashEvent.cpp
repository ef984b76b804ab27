#include "events/flash/PlayerFlashEvent.h"

#include <algorithm>

#include "events/flash/FlashEventMonitor.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

namespace {

bool IsInProgress(const std::shared_ptr<PlayerQuest>& quest) {
  return quest->QuestState() == PlayerQuest::State::InProgress;
}

bool IsOfKind(const PlayerQuest& milestone, const std::optional<QuestPendingProgressData>& progress) {
  return progress && progress->type == milestone.quest.type && progress->meta == milestone.quest.meta;
}

}  // namespace

void PlayerFlashEventQuest::Describe(Binder& b) {
  using Event = PlayerFlashEventQuest;
  b.ignoresNull = true;
  FIELDS(Event, lastLevelProgress, leftoverProgression);
  b.Field("PlayerState", &Event::playerState);
  b.Property("FirstUnlockTimeStamp", &Event::FirstUnlockText, &Event::SetFirstUnlockText);
  b.Field("CollectedTimeStamp", &Event::collectedTimeStamp);
  b.Property("QuestEvent", &Event::Definition, &Event::SetDefinition);
  b.Field("PlayerQuests", &Event::playerQuests);
}

void PlayerFlashEventData::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(PlayerFlashEventData, featureUnlocked, startingSegmentationID, flashEvent);
}

bool PlayerFlashEventData::IsCurrentEventActive() const {
  const UtcTime today = SecureTime::UtcNow().Date();
  return flashEvent && flashEvent->questEvent.start.Date() <= today && flashEvent->questEvent.end.Date() > today;
}

// --- Its milestones

size_t PlayerFlashEventQuest::GetCurrentQuestIndex(bool includePendingProgress) const {
  const auto isCurrent = [&](const auto& quest) {
    const bool isCollected = quest->QuestState() == PlayerQuest::State::Collected;
    return IsInProgress(quest) || (includePendingProgress && !isCollected && quest->HasPendingProgress());
  };
  const auto current = std::ranges::find_if(playerQuests, isCurrent);
  const auto index = static_cast<size_t>(current - playerQuests.begin());
  return current == playerQuests.end() && index > 0 ? index - 1 : index;
}

PlayerQuest* PlayerFlashEventQuest::GetCurrentQuest(bool includePendingProgress) const {
  return playerQuests.empty() ? nullptr : playerQuests[GetCurrentQuestIndex(includePendingProgress)].get();
}

PlayerQuest* PlayerFlashEventQuest::GetNextQuest() const {
  const size_t next = GetCurrentQuestIndex(false) + 1;
  return next < playerQuests.size() ? playerQuests[next].get() : nullptr;
}

PlayerQuest* PlayerFlashEventQuest::GetNextCollectibleEventQuest() const {
  const auto isWaiting = [](const auto& quest) { return quest->QuestState() == PlayerQuest::State::Completed; };
  const auto next = std::ranges::find_if(playerQuests, isWaiting);
  return next == playerQuests.end() ? nullptr : next->get();
}

// --- Counting

void PlayerFlashEventQuest::StartMonitor() {
  PlayerQuest* current = GetCurrentQuest(false);
  if (!current) return;
  current->StartMonitor([&] { return FlashEventMonitor::Make(*current, *this); });
  if (current->Monitor()) current->Monitor()->Attach(*this);
}

void PlayerFlashEventQuest::Count(PlayerQuest& milestone, int amount) {
  const auto& [type, meta, target, reward] = milestone.quest;
  const int surplus = amount + milestone.Progress() - target;
  leftoverProgression.reset();
  if (surplus >= 1) leftoverProgression = {type, meta, surplus};
  if (!IsOfKind(milestone, lastLevelProgress)) lastLevelProgress = {type, meta, 0};
  lastLevelProgress->pendingProgress += amount;
  milestone.SetProgress(milestone.Progress() + amount);
}

// The surplus passes over milestones of other kinds, and may so reach a later one than the current.
bool PlayerFlashEventQuest::CheckProgressionLeftovers() {
  bool hasGained = false;
  for (const auto& milestone : playerQuests) {
    if (!IsInProgress(milestone) || !IsOfKind(*milestone, leftoverProgression)) continue;
    const int carried = leftoverProgression->pendingProgress;
    milestone->SetProgress(milestone->Progress() + carried);
    hasGained = true;
    leftoverProgression->pendingProgress = IsInProgress(milestone) ? 0 : carried - milestone->quest.target;
    if (leftoverProgression->pendingProgress < 1) leftoverProgression.reset();
  }
  return hasGained;
}

}  // namespace Corvana::Casual
