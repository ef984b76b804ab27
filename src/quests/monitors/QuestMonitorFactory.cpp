/*
 * Finds the maker for a quest's type in the monitor tables and calls it.
 */
#include "quests/monitors/QuestMonitorFactory.h"

#include "quests/monitors/QuestMonitorBase.h"

namespace Corvana::Casual {

namespace {

MonitorMaker FindMaker(std::string_view type) {
  // The level table is searched first, so it wins if both have the type.
  for (const MonitorMakers* makers : {&LevelMonitors(), &StoryMonitors()}) {
    if (const auto found = makers->find(type); found != makers->end()) return found->second;
  }
  return nullptr;
}

}  // namespace

std::unique_ptr<IQuestMonitor> QuestMonitorFactory::GetQuestMonitor(PlayerQuest& quest, PlayerQuestEvent& event) {
  const MonitorMaker make = FindMaker(quest.quest.type);
  // An unknown type gives no monitor, which callers must expect.
  return make ? make(quest, event) : nullptr;
}

bool QuestMonitorFactory::Knows(std::string_view type) { return FindMaker(type) != nullptr; }

}  // namespace Corvana::Casual
