#include "events/list/EventListManager.h"

#include <algorithm>

#include "events/competitions/CompetitionStanding.h"
#include "foundation/Game.h"
#include "quests/QuestEventManager.h"

namespace Corvana::Casual {

namespace {

EventData RowOf(std::shared_ptr<PlayerQuestEvent> event, bool isCurrent) {
  const DateTime start = event->questEvent.start;
  return {EventItemType::QuestEvent, std::move(event), isCurrent, start};
}
EventData RowOf(const CompetitionEventData& competition, bool isCurrent) {
  return {EventItemType::Competition, competition, isCurrent, competition.startEvent};
}
EventData RowOf(const FlashEventData& flash, bool isCurrent) {
  return {EventItemType::FlashEvent, flash, isCurrent, flash.event.start};
}

// By what their dates say, whatever clock they go by.
void SortByStart(std::vector<EventData>& events) {
  std::ranges::stable_sort(events, {}, [](const EventData& event) { return event.startDate.Ticks(); });
}

}  // namespace

bool EventListManager::CheckEvents() {
  currentEvents.clear();
  futureEvents.clear();
  totalEventsForUI.clear();
  const bool isThereSomethingToCollect = AddCurrentEvents();
  const bool listsFuture = config.showEventsInPopup && !config.showOnlyOngoingEvents;
  if (listsFuture) AddFutureEvents();

  const auto add = [this](const std::vector<EventData>& events) {
    totalEventsForUI.insert(totalEventsForUI.end(), events.begin(), events.end());
  };
  if (config.showEventsInPopup && !currentEvents.empty()) add({{EventItemType::OngoingHeader}});
  add(currentEvents);
  if (listsFuture) add({{EventItemType::UpcomingHeader}});
  add(futureEvents);
  return isThereSomethingToCollect;
}

bool EventListManager::AddCurrentEvents() {
  bool isThereSomethingToCollect = false;
  for (const auto& event : Game::Instance().QuestEventManager()->PlayerQuestEvents()) {
    if (!event->IsActive()) continue;
    currentEvents.push_back(RowOf(event, true));
    isThereSomethingToCollect |= event->ClaimAbleCount() > 0;
  }
  CompetitionManager& competition = TheCompetition();
  const auto race = competition.GetActiveEvent();
  if (race && competition.IsFeatureEnabled() && competition.IsFeatureUnlocked()) {
    currentEvents.push_back(RowOf(*race, true));
    isThereSomethingToCollect |= competition.HasPendingResults();
  }
  const auto flash = TheFlashEvents().GetActiveEvent();
  if (flash && TheFlashEvents().IsFeatureEnabledAndUnlocked()) currentEvents.push_back(RowOf(*flash, true));
  SortByStart(currentEvents);
  return isThereSomethingToCollect;
}

void EventListManager::AddFutureEvents() {
  for (const CompetitionEventData& event : TheCompetition().GetNextEvents())
    futureEvents.push_back(RowOf(event, false));
  for (const auto& event : Game::Instance().QuestEventManager()->GetNextEvents())
    futureEvents.push_back(RowOf(event, false));
  for (const FlashEventData& event : TheFlashEvents().GetNextEvents()) futureEvents.push_back(RowOf(event, false));
  SortByStart(futureEvents);
}

}  // namespace Corvana::Casual
