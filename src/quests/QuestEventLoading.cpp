// How the player's record is brought into agreement with the remote slots, once in a run.
#include <algorithm>

#include "dating/PlayerNpcDeck.h"
#include "dating/PlayerNpcMatches.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "quests/QuestEventManager.h"
#include "quests/QuestFeasibility.h"

namespace Corvana::Casual {

namespace {

bool HasDatesOf(const PlayerQuestEvent& event, const QuestEvent& other) {
  return event.questEvent.start == other.start && event.questEvent.end == other.end;
}

bool CanBeShown(const QuestEvent& event) {
  return !Game::Instance().LocalizationEngine()->Find("questEvent-" + event.id).empty();
}

}  // namespace

// The checks ask for the art, for the cards that are left and for the stories. What isn't there yet would count as
// missing, and cost the player the event.
bool QuestEventManager::CanLoad() const {
  Game& game = Game::Instance();
  return record.IsLoaded() && SecureTime::IsSecure() && AssetBundleManager::IsReady("home") &&
         game.PlayerNpcDeck()->IsReady() && game.PlayerNpcVipDeck()->IsReady() && game.PlayerNpcMatches()->IsReady();
}

void QuestEventManager::Load() {
  bool eventsUpdated = false;
  for (size_t slot = 0; slot < config.questSlotLists.size(); ++slot) {
    std::vector<std::string> addedIds;
    for (const QuestEvent& event : config.questSlotLists[slot].questEvents) {
      eventsUpdated |= AddOrValidate(event, static_cast<int>(slot), addedIds);
    }
  }
  if (!config.questSlotLists.empty()) {
    eventsUpdated |= CheckForMissingAssets();
    eventsUpdated |= RetrieveUserCondition();
    if (eventsUpdated) Save();
  }
  isReady = true;
}

bool QuestEventManager::AddOrValidate(const QuestEvent& remoteEvent, int slot, std::vector<std::string>& addedIds) {
  const bool wasAdded = std::ranges::count(addedIds, remoteEvent.id) > 0;
  bool slotIsTaken = false;
  for (size_t i = 0; i < PlayerQuestEvents().size(); ++i) {
    const PlayerQuestEvent& stored = *PlayerQuestEvents()[i];
    if (stored.questSlot != slot) continue;
    const bool hasSameDates = HasDatesOf(stored, remoteEvent);
    if (!wasAdded && (hasSameDates || stored.questEvent.id == remoteEvent.id)) {
      return TryValidateExistingEvent(remoteEvent, i, hasSameDates);
    }
    slotIsTaken |= stored.IsRunning();
  }
  const auto event = std::make_shared<PlayerQuestEvent>(remoteEvent, slot);
  if (slotIsTaken || !event->IsRunning()) return false;
  record->playerQuestEvents.push_back(event);
  addedIds.push_back(remoteEvent.id);
  return true;
}

// An event that was changed is replaced while it is untouched. Else it ends, and gives the player what was begun; the
// default event takes its place for the days that are left.
bool QuestEventManager::TryValidateExistingEvent(const QuestEvent& remoteEvent, size_t index, bool hasSameDates) {
  Events& events = record->playerQuestEvents;
  PlayerQuestEvent& stored = *events[index];
  if (!stored.IsActive() || !hasSameDates) return false;
  if (stored.questEvent.id == remoteEvent.id && stored.hasSwappedQuests) return false;
  if (config.defaultQuestEvent && config.defaultQuestEvent->id == stored.questEvent.id &&
      stored.QuestListEquals(PlayerQuestEvent(*config.defaultQuestEvent, stored.questSlot))) {
    return false;
  }
  const auto fresh = std::make_shared<PlayerQuestEvent>(remoteEvent, stored.questSlot);
  if (!stored.HasMadeSomeProgress()) {
    events[index] = fresh;
    return true;
  }
  const auto substitute = config.SetupDefaultForRemainingDays(remoteEvent);
  if (stored == *fresh || !substitute) return false;
  stored.ForceComplete(true);
  events.insert(events.begin() + static_cast<std::ptrdiff_t>(index) + 1,
                std::make_shared<PlayerQuestEvent>(*substitute, stored.questSlot));
  return true;
}

// An event without its art or its title can't be shown. An untouched one makes place for the default event; with
// progress it stays, and only looks like the default event.
bool QuestEventManager::CheckForMissingAssets() {
  bool eventsUpdated = false;
  for (std::shared_ptr<PlayerQuestEvent>& event : record->playerQuestEvents) {
    const bool isDefault = config.defaultQuestEvent && config.defaultQuestEvent->id == event->questEvent.id;
    if (isDefault || !event->IsRunning() || event->HasMadeSomeProgress() || CanBeShown(event->questEvent)) continue;
    const auto substitute = config.SetupDefaultForRemainingDays(event->questEvent);
    if (!substitute) continue;
    event = std::make_shared<PlayerQuestEvent>(*substitute, event->questSlot);
    eventsUpdated = true;
  }
  return eventsUpdated;
}

bool QuestEventManager::RetrieveUserCondition() {
  for (PlayerQuestEvent* event : GetAllActiveEvents()) {
    if (!event->HasMadeSomeProgress()) return QuestFeasibility(config.substituteQuests).TrySwapQuestsIfNeeded(*event);
  }
  return false;
}

}  // namespace Corvana::Casual
