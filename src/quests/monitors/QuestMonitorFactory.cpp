#include "quests/monitors/QuestMonitorFactory.h"

#include "quests/monitors/QuestMonitorBase.h"

namespace Corvana::Casual {

std::unique_ptr<IQuestMonitor> QuestMonitorFactory::GetQuestMonitor(PlayerQuest& quest, PlayerQuestEvent& event) {
  auto monitor = MakeLevelMonitor(quest, event);
  return monitor ? std::move(monitor) : MakeStoryMonitor(quest, event);
}

}  // namespace Corvana::Casual
