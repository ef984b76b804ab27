#include "quests/ui/QuestScreens.h"

#include "characters/CarouselMenuManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/ModalQuestEventBehavior.h"
#include "quests/ui/QuestEventBanners.h"
#include "quests/ui/QuestProgressPanelBehavior.h"
#include "quests/ui/daily/ModalQuestsBehaviour.h"
#include "quests/ui/daily/QuestsOnHomeBehaviour.h"

namespace Corvana::Casual {

namespace {

QuestEventManager& TheQuestEvents() { return *Game::Instance().QuestEventManager(); }

std::optional<CarouselIconState> QuestEventIcon() {
  const PlayerQuestEvent* event = TheQuestEvents().GetActiveEvent();
  if (!event) return std::nullopt;
  return CarouselIconState{.wantsAttention = event->ClaimAbleCount() > 0,
                           .end = event->questEvent.end.WithKind(DateTime::Kind::Local),
                           .eventId = event->questEvent.id,
                           .npcId = event->questEvent.npc};
}

struct QuestEventIconObserver : IQuestEventManagerObserver {
  void OnCollectableCountChanged(int, PlayerQuestEvent*) override { Refresh(); }
  void OnMonitoringStarted(PlayerQuestEvent&) override { Refresh(); }
  void OnMonitoringStopped(PlayerQuestEvent&) override { Refresh(); }
  static void Refresh() { Game::Instance().CarouselMenuManager()->RefreshIconBehaviours(); }
};

void AddDailyQuests(Menu& menu) {
  const auto isNeeded = [] { return Game::Instance().QuestManager() != nullptr; };
  const auto screen = [&](const char* name, int canvas) {
    return MenuScreen{.bundle = "home", .blueprint = name, .canvas = canvas, .isNeeded = isNeeded};
  };
  menu.AddScreen(MenuStep::QuestEvent, menu.buttonQuestsBehaviour, screen("buttonQuests", 0));
  menu.AddScreen(MenuStep::QuestEvent, menu.modalQuestsBehaviour, screen("modalQuests", 1));
  menu.AddScreen(MenuStep::QuestEvent, menu.questsOnHomeBehaviour, screen("questsOnHome", 1));
  menu.AddPopUp(AfterLevelPopUp::QuestProgress, [&menu] {
    if (menu.questsOnHomeBehaviour) menu.questsOnHomeBehaviour->Show();
  });
}

}  // namespace

void InstallQuestScreens(Game& game) {
  Menu& menu = *game.Menu();
  AddDailyQuests(menu);
  menu.AddScreen(MenuStep::QuestEvent, menu.modalQuestEventBehavior, {"home", "modalQuestEvent", 1});
  menu.AddScreen(MenuStep::QuestEvent, menu.questProgressPanelBehavior, {"home", "questProgressPanel", 1});
  const auto showProgress = [&menu] {
    if (menu.questProgressPanelBehavior) menu.questProgressPanelBehavior->StartShowProgress();
  };
  menu.AddPopUp(FirstLoadPopUp::QuestProgress, showProgress);
  menu.AddPopUp(AfterLevelPopUp::QuestProgress, showProgress);
  menu.AddStart(MenuStart::CarouselMenuManager, [&game] {
    game.CarouselMenuManager()->AddIcon(ECarouselIconType::LiveOps,
                                        {QuestEventIcon, [] { OpenQuestEvent(TheQuestEvents().GetActiveEvent()); }});
    TheQuestEvents().Attach(game.Owned<QuestEventIconObserver>());
  });
}

}  // namespace Corvana::Casual
