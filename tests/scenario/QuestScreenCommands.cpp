// The commands about the quests' screens.
#include "foundation/Game.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/QuestEventBanners.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void OpenFirstQuestEvent(Run& run, const Line&) {
  OpenQuestEvent(Game::Instance().QuestEventManager()->GetActiveEvent());
  run.Seconds(0.6);
}

// "advance quest 2 5" or "... silently": the second quest gains five, as if its monitor had counted them.
void AdvanceQuest(Run&, const Line& line) {
  QuestEventManager& manager = *Game::Instance().QuestEventManager();
  PlayerQuestEvent* event = manager.GetActiveEvent();
  PlayerQuest& quest = *event->playerQuests.at(static_cast<size_t>(ToInt(Word(line, 2)) - 1));
  quest.SetProgress(quest.Progress() + ToInt(Word(line, 3)));
  if (line.words.size() > 4) {
    quest.progressBeforeLastMatch = quest.Progress();
  } else {
    manager.RaiseOnProgressChanged(quest, event, 0.2);
  }
  manager.Save();
}

const bool kQuestScreenCommands[] = {
    Register("open quest event", OpenFirstQuestEvent),
    Register("advance quest", AdvanceQuest),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
