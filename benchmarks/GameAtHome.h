// The whole game on its home side, with a player who has come some way.
#pragma once

#include <ctime>

#include "app/App.h"
#include "benchmarks/TemporaryFolder.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/ScreenSplashBehaviour.h"
#include "dating/chat/NotificationManagerBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

class GameAtHome {
 public:
  GameAtHome() {
    Game& game = Game::Instance();
    while (!game.Menu() || !game.Menu()->screenSplash) app.SkipFrame(1.0 / 60);
    game.Menu()->screenSplash->Owner().Destroy();
    game.LocalPlayer()->SetLevel(5);
    game.LocalPlayer()->SetSoftCurrency(100000);
    game.NotificationManager()->Enable();
  }

  // What it costs in milliseconds, with what the player does in it.
  template <class Deed>
  double Frame(Deed deed) {
    const double start = BusyMilliseconds();
    deed();
    app.SkipFrame(1.0 / 60);
    painter.Begin(720, 1280, {});
    DrawScene(painter, list);  // without End: the app has a window, and the frame would wait for its driver
    return BusyMilliseconds() - start;
  }

 private:
  // Of this thread alone: the machine has other things to do, too.
  static double BusyMilliseconds() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
  }

  const TemporaryFolder player{"at-home"};
  AppOptions options{.assetFolder = "assets", .playerFolder = player.path, .seed = 1};
  App app{options};
  Painter painter;
  DrawList list;
};

}  // namespace Corvana::Casual
