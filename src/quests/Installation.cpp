#include "quests/Installation.h"

#include "foundation/Game.h"
#include "menus/Menu.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/QuestScreens.h"

namespace Corvana::Casual {

void InstallQuests(Game& game) {
  game.QuestEventManager.Install({.make = [] { return std::make_shared<QuestEventManager>(); },
                                  .start = &QuestEventManager::Start,
                                  .update = &QuestEventManager::Update});
  Menu& menu = *game.Menu();
  menu.AddStart(MenuStart::QuestEventManager, [&game] { game.QuestEventManager(); });
  menu.AddPopUp(FirstLoadPopUp::QuestEvent, [&game] { game.QuestEventManager()->ShowQuestEventModalIfNeeded(true); });
  menu.AddPopUp(AfterLevelPopUp::QuestEvent, [&game] { game.QuestEventManager()->ShowQuestEventModalIfNeeded(false); });
  InstallQuestScreens(game);
}

}  // namespace Corvana::Casual
