#include "quests/monitors/QuestMonitorFactory.h"

namespace Corvana::Casual {

std::unique_ptr<IQuestMonitor> QuestMonitorFactory::GetQuestMonitor(PlayerQuest&, PlayerQuestEvent&) { return nullptr; }

}  // namespace Corvana::Casual
