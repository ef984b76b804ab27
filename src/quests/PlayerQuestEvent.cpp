#include "quests/PlayerQuestEvent.h"

#include <algorithm>

#include "config/RemoteConfigPopUps.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "quests/QuestEventManager.h"
#include "quests/monitors/QuestMonitorFactory.h"

namespace Corvana::Casual {

PlayerQuestEvent::PlayerQuestEvent(QuestEvent definition, int slotIndex)
    : questEvent(std::move(definition)), questSlot(slotIndex) {
  for (Quest& quest : std::exchange(questEvent.quests, {})) {
    playerQuests.push_back(std::make_shared<PlayerQuest>(std::move(quest)));
  }
}

// --- The record. Two of its members are written twice.

void PlayerQuestEvent::Describe(Binder& b) {
  using Event = PlayerQuestEvent;
  b.ignoresNull = true;
  FIELDS(Event, hasSwappedQuests, questSlot);
  b.Field("HasSwappedQuests", &Event::hasSwappedQuests);
  b.Field("QuestSlot", &Event::questSlot);
  b.Field("CollectedTimeStamp", &Event::collectedTimeStamp);
  b.Property("FirstUnlockTimeStamp", &Event::FirstUnlockText, &Event::SetFirstUnlockText);
  b.Property("QuestEvent", &Event::Definition, &Event::SetDefinition);
  b.Field("PlayerState", &Event::playerState);
  b.Field("PlayerQuests", &Event::playerQuests);
}

Data PlayerQuestEvent::Definition() const {
  const Data whole = ToData(questEvent);
  Data data;
  for (const auto& [name, member] : whole.Fields()) {
    data.Add(name, name == "quests" ? Data() : name == "end" ? Data(TextOf(questEvent.end, endText)) : member);
  }
  return data;
}

void PlayerQuestEvent::SetDefinition(const Data& data) {
  questEvent = FromData<QuestEvent>(data);
  if (const Data* end = data.FindAnyCase("end")) endText = end->Text();
}

void PlayerQuestEvent::SetFirstUnlockText(const std::string& text) {
  firstUnlockTimeStamp = DateTime::Parse(text);
  firstUnlockText = text;
}

std::string PlayerQuestEvent::TextOf(const DateTime& date, const std::string& text) {
  return DateTime::TryParse(text) == date ? text : date.ToText();
}

void PlayerQuestEventStorageRecord::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("PlayerQuestEvents", &PlayerQuestEventStorageRecord::playerQuestEvents);
}

// --- When. An event's dates are compared by what they show, whatever clock they name.

DateTime PlayerQuestEvent::Now() {
  return DateTime(SecureTime::UtcNow()).ToLocal().WithKind(DateTime::Kind::Unspecified);
}

bool PlayerQuestEvent::IsRunning() const { return questEvent.start < Now() && Now() < questEvent.end; }

bool PlayerQuestEvent::IsExpired() const { return !SecureTime::IsSecure() || questEvent.end <= Now(); }

bool PlayerQuestEvent::IsActive() const {
  return QuestEventManager::IsUnlockedByPlayer() && !CollectedAllRewards() && IsRunning();
}

// In a new player's first levels, in which nothing opens by itself, only an event that they have found.
bool PlayerQuestEvent::IsKnown() const {
  return playerState == State::Opened ||
         RemoteConfigUnaskedWindows().MostAt(Game::Instance().LocalPlayer()->Level()) != 0;
}

void PlayerQuestEvent::ForceComplete(bool completeQuestWithProgress) {
  for (const auto& quest : playerQuests) {
    if (!completeQuestWithProgress || quest->Progress() < 1) continue;
    quest->SetProgress(quest->quest.target);
    quest->progressBeforeLastMatch = quest->Progress();
  }
  questEvent.end = DateTime(SecureTime::UtcNow()).ToLocal();
}

// --- How far

int PlayerQuestEvent::CompletedCount() const {
  return static_cast<int>(std::ranges::count_if(
      playerQuests, [](const auto& quest) { return quest->QuestState() != PlayerQuest::State::InProgress; }));
}

float PlayerQuestEvent::PercentageCompleted() const {
  return static_cast<float>(CompletedCount()) / static_cast<float>(playerQuests.size());
}

bool PlayerQuestEvent::CollectedAllRewards() const {
  return collectedTimeStamp != 0 &&
         std::ranges::all_of(playerQuests, [](const auto& quest) { return quest->collectedTimeStamp > 0; });
}

int PlayerQuestEvent::ClaimAbleCount() const {
  const auto waiting = std::ranges::count_if(playerQuests, [](const auto& quest) {
    return quest->QuestState() == PlayerQuest::State::Completed && quest->progressBeforeLastMatch == quest->Progress();
  });
  return static_cast<int>(waiting) + BigPrizeIsWaiting();
}

bool PlayerQuestEvent::HasRewardsToClaim() const {
  return BigPrizeIsWaiting() || std::ranges::any_of(playerQuests, [](const auto& quest) {
           return quest->QuestState() == PlayerQuest::State::Completed;
         });
}

bool PlayerQuestEvent::HasMadeSomeProgress() const {
  return PercentageCompleted() > 0 ||
         std::ranges::any_of(playerQuests, [](const auto& quest) { return quest->Progress() >= 1; });
}

void PlayerQuestEvent::SortPlayerQuests() {
  constexpr int kPlaces[] = {1, 0, 2};  // by the quest's state
  std::ranges::stable_sort(playerQuests, {},
                           [&](const auto& quest) { return kPlaces[static_cast<int>(quest->QuestState())]; });
}

// --- Its monitors

void PlayerQuestEvent::StartMonitor() {
  for (const auto& quest : playerQuests) {
    quest->StartMonitor([&] { return QuestMonitorFactory::GetQuestMonitor(*quest, *this); });
    if (quest->Monitor()) quest->Monitor()->Attach(*this);
  }
}

void PlayerQuestEvent::StopMonitor() {
  for (const auto& quest : playerQuests) quest->StopMonitor();
}

std::vector<QuestPendingProgressData> PlayerQuestEvent::GetQuestsWithPendingProgress() const {
  std::vector<QuestPendingProgressData> list;
  for (const auto& quest : playerQuests) QuestPendingProgressData::AddTo(list, *quest);
  return list;
}

void PlayerQuestEvent::OnProgressChanged(PlayerQuest& quest, bool saveNow, PlayerQuestEvent* event) {
  observers.Raise(&IQuestMonitorObserver::OnProgressChanged, std::ref(quest), saveNow, event);
}

// --- The same or another

bool PlayerQuestEvent::QuestListEquals(const PlayerQuestEvent& other) const {
  const auto otherHas = [&](const auto& quest) {
    return std::ranges::any_of(other.playerQuests, [&](const auto& one) { return *one == *quest; });
  };
  return playerQuests.size() == other.playerQuests.size() && std::ranges::all_of(playerQuests, otherHas);
}

bool PlayerQuestEvent::operator==(const PlayerQuestEvent& other) const {
  return QuestListEquals(other) && questEvent == other.questEvent;
}

}  // namespace Corvana::Casual
