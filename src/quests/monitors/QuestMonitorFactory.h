#pragma once

#include <memory>

#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual::QuestMonitorFactory {

// By the quest's type. None for one that the game doesn't know.
std::unique_ptr<IQuestMonitor> GetQuestMonitor(PlayerQuest& quest, PlayerQuestEvent& event);
bool Knows(std::string_view type);

}  // namespace Corvana::Casual::QuestMonitorFactory
