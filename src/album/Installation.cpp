#include "album/Installation.h"

#include "album/animated/AnimatedCgManager.h"
#include "album/animated/AnimatedInstallation.h"
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "album/puzzle/PrizeEvents.h"
#include "album/screen/ScreenAlbumBehaviour.h"
#include "album/viewer/ScreenLargeImageBehaviourCarousel.h"
#include "album/voices/VoicesInstallation.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "quests/QuestEventManager.h"

namespace Corvana::Casual {

namespace {

struct PicturesOfNewEvents : IQuestEventManagerObserver {
  void OnMonitoringStarted(PlayerQuestEvent&) override {
    Game::Instance().PlayerPuzzleCgs()->AddMissingPictures();
    Game::Instance().AnimatedCgManager()->AddMissingPictures();
  }
};

void StartPuzzles(PlayerPuzzleCgs& puzzles) {
  Game& game = Game::Instance();
  puzzles.runningPrizes = PrizeEvents::RunningPrizes;
  puzzles.pastPrizes = PrizeEvents::PastPrizes;
  if (QuestEventManager* events = game.QuestEventManager()) events->Attach(game.Owned<PicturesOfNewEvents>());
  puzzles.Load();  // after the events
}

}  // namespace

void InstallAlbum(Game& game) {
  game.PlayerPuzzleCgs.Install({.make = [] { return std::make_shared<PlayerPuzzleCgs>(); }, .start = StartPuzzles});
  Menu& menu = *game.Menu();
  menu.AddStart(MenuStart::PlayerPuzzleCgs, [&game] { game.PlayerPuzzleCgs(); });
  menu.AddScreen(MenuStep::ScreenAlbum, menu.screenAlbumBehaviour,
                 {.bundle = "home", .blueprint = "screenAlbum", .tab = ActiveTab::Album});
  menu.AddScreen(MenuStep::SwipeUI, menu.screenLargeImageBehaviourCarousel, {"global", "screenLargeImageCarousel", 1});
  InstallAnimatedPictures(game);
  InstallVoices(game);
}

}  // namespace Corvana::Casual
