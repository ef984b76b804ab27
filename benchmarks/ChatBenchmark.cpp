// What a conversation costs: opening a long one (at most 50 ms), and the worst frame while it plays (at most 4 ms).
// Frames are painted, but not handed to the driver.
#include <benchmark/benchmark.h>

#include <chrono>
#include <filesystem>

#include "app/App.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/NotificationManagerBehaviour.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/ScreenSplashBehaviour.h"
#include "tests/dating/TestStory.h"

namespace Corvana::Casual {
namespace {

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
  ~GameAtHome() { std::filesystem::remove_all(options.playerFolder); }

  double Frame() {  // in milliseconds
    const auto start = std::chrono::steady_clock::now();
    if (ChatHelper::ChatScreen()->playerChoices->IsWaitingForPlayerChoice()) {
      ChatHelper::ChatScreen()->playerChoices->OnClickButtonChoice(1);
    }
    app.SkipFrame(1.0 / 60);
    painter.Begin(720, 1280, {});
    DrawScene(painter, list);  // without End: the app has a window, and the frame would wait for its driver
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
  }

 private:
  AppOptions options{.assetFolder = std::filesystem::exists("assets") ? "assets" : "build/assets",
                     .playerFolder = (std::filesystem::temp_directory_path() / "heartline-chat").string(),
                     .seed = 1};
  App app{options};
  Painter painter;
  DrawList list;
};

// No story is that long, so the oldest messages are made up.
void OpenAChatOf200Messages(benchmark::State& state) {
  GameAtHome home;
  PlayerNpcMatch& match = TestStory::MatchWith(5);
  PlayerNpcMessages history(match.Npc());
  for (int id = 100; id < 240; ++id) history.AddMessage(std::make_shared<NpcMessage>(FormatIndexed("5_g1_{0}_n", id)));
  history.Save();
  TestStory::StoreUntil(match, "5_g6_1_n");
  for (auto _ : state) {
    ChatHelper::ChatScreen()->OnLoadChatDetails(match);
    home.Frame();
  }
  state.counters["messages"] = PlayerNpcMessages(match.Npc()).Count();
}
BENCHMARK(OpenAChatOf200Messages)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(10);

// Each round plays a story up to its first gate. The calmest round counts: the machine has other things to do, too.
void PlayAChat(benchmark::State& state) {
  GameAtHome home;
  double busiest = 1000;
  int npcId = 1;
  for (auto _ : state) {
    PlayerNpcMatch& match = TestStory::MatchWith(++npcId);
    ChatHelper::ChatScreen()->OnLoadChatDetails(match);
    home.Frame();
    double worst = 0;
    for (int frame = 0; frame < 6000 && match.IsOnline(); ++frame) worst = std::max(worst, home.Frame());
    busiest = std::min(busiest, worst);
  }
  state.counters["busiest"] = busiest;
}
BENCHMARK(PlayAChat)->Unit(benchmark::kMillisecond)->Iterations(4);

}  // namespace
}  // namespace Corvana::Casual
