// All live events in one list: the quest events, the competition and the flash event that run, and perhaps those to
// come. Screens call CheckEvents right before they show it.
#pragma once

#include <memory>
#include <variant>
#include <vector>

#include "config/RemoteConfigEventsList.h"
#include "events/competitions/CompetitionManager.h"
#include "events/flash/FlashEventManager.h"
#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

enum class EventItemType { None, QuestEvent, Competition, UpcomingHeader, OngoingHeader, FlashEvent };

// One row.
struct EventData {
  EventItemType type = EventItemType::None;
  std::variant<std::monostate, std::shared_ptr<PlayerQuestEvent>, CompetitionEventData, FlashEventData> data =
      {};                  // none for headers
  bool isCurrent = false;  // it runs; else it is still to come, or a header
  DateTime startDate = {};
};

class EventListManager : public StagioBase {
 public:
  void Init() { config = RemoteConfigEventsList(); }  // at each load of the menu

  bool CheckEvents();  // lists them anew, and answers whether there is something to collect
  const std::vector<EventData>& CurrentEvents() const { return currentEvents; }
  const std::vector<EventData>& FutureEvents() const { return futureEvents; }
  const std::vector<EventData>& TotalEventsForUI() const { return totalEventsForUI; }  // with their headers
  bool ShowUpcomingBg() const { return config.showUpcomingBg; }
  bool ShowEventsInPopup() const { return config.showEventsInPopup; }

 private:
  bool AddCurrentEvents();
  void AddFutureEvents();

  RemoteConfigEventsList config;
  std::vector<EventData> currentEvents, futureEvents, totalEventsForUI;  // the earliest start first
};

}  // namespace Corvana::Casual
