// What a frame's pictures cost: before the graphics card's driver sees them, and on each screen with everything
// included.
#include <benchmark/benchmark.h>

#include <ctime>
#include <functional>

#include "app/App.h"
#include "benchmarks/TemporaryFolder.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/Frame.h"
#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/SpriteRenderer.h"
#include "engine/scene/Node.h"
#include "engine/scene/Scene.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "tests/level/TestGame.h"

namespace Corvana::Engine {
namespace {

// 2,000 sprites of four textures, collected, sorted and batched.
void DrawSprites(benchmark::State& state) {
  Frame::Clear();
  Node::Make("camera").Add<Camera>();
  std::shared_ptr<Sprite> sprites[4];
  for (auto& sprite : sprites) {
    sprite = std::make_shared<Sprite>();
    sprite->texture = Texture::Make(64, 64);
    sprite->size = {64, 64};
  }
  for (int i = 0; i < 2000; ++i) {
    Node& node = Node::Make("sprite");
    // The sprites fill 40 columns and 50 rows, while the depth runs through 0, 2, 4, 1, 3, so that
    // neighbours in the list differ in depth and the sorting has work to do. Sprite 83 lands at x
    // 3, y 2 and depth 581 % 5 = 1.
    node.SetPosition({static_cast<float>(i % 40), static_cast<float>(i / 40), static_cast<float>(i * 7 % 5)});
    SpriteRenderer& renderer = node.Add<SpriteRenderer>();
    renderer.sprite = sprites[i % 4];
    // The same remainder picks the sprite and the order, so sprites that share a texture share a
    // sorting order too. With an order that cuts across the textures, the count of calls would
    // measure something else.
    renderer.sortingOrder = i % 4;
  }
  Painter painter;
  DrawList list;
  for (auto _ : state) {
    painter.Begin(720, 1280, {});
    DrawScene(painter, list);
    painter.End();
  }
  state.counters["calls"] = painter.Calls();
  Frame::Clear();
}
BENCHMARK(DrawSprites)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Engine

namespace Corvana::Casual {
namespace {

// Milliseconds of one core, of the driver's threads, too: without a graphics card they paint the pixels.
double BusyMilliseconds() {
  // The process clock adds up the CPU time of its threads and stands still while they sleep. Its
  // start means nothing here, so just the difference of two readings is of use.
  timespec time{};
  clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &time);
  return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
}

void DrawScreen(benchmark::State& state, const std::function<void()>& open) {
  const TemporaryFolder player("screens");
  const AppOptions options{.assetFolder = "assets", .playerFolder = player.path, .seed = 1};
  {
    App app(options);
    // Lets game time go by in steps of a sixtieth, without painting: pass(0.1) is about six
    // frames.
    const auto pass = [&](double seconds) {
      for (; seconds > 0; seconds -= 1.0 / 60) app.SkipFrame(1.0 / 60);
    };
    while (!Engine::Scene::Find("playButton")) pass(0.1);
    Game::Instance().LocalPlayer()->SetLevel(5);
    pass(1);
    open();
    pass(3);
    app.RunFrame(1.0 / 60);  // which reads the pictures
    // Read after the first painted frame, so that loading stays out of the average. Several
    // threads can be busy at once, so "busy" may exceed the real time that the benchmark reports.
    const double start = BusyMilliseconds();
    for (auto _ : state) app.RunFrame(1.0 / 60);
    state.counters["busy"] = (BusyMilliseconds() - start) / static_cast<double>(state.iterations());
    state.counters["fills"] = app.Fills();
    state.counters["calls"] = app.Calls();
  }
}

MainUIBehaviour& Home() {
  Menu& menu = *Game::Instance().Menu();
  // The splash screen may be gone already, hence the test. The "splash" entry below doesn't come
  // through here and so measures that screen itself.
  if (Node* splash = Engine::Scene::Find("screenSplash")) splash->Destroy();
  return *menu.mainUIBehaviour;
}

void PlayLevel() {
  // Called just to remove the splash screen; the menu it returns isn't needed.
  Home();
  Game::Instance().LevelPlay()->Initialize(RunningLevel::Store(kTwoPairs));
}

// Initializing this constant registers the screens before main runs. No game exists at that time,
// so the functions may touch Game only when their benchmark calls them.
const bool kScreensAreMeasured = [] {
  const std::pair<const char*, std::function<void()>> screens[] = {
      {"splash", [] {}},
      {"meet", [] { Home().OnClickButtonSwipUI(); }},
      {"chat", [] { Home().OnClickButtonHome(); }},
      {"album", [] { Home().OnClickButtonAlbum(); }},
      {"shop", [] { Home().OnClickButtonShop(); }},
      {"settings", [] { Home().OnClickButtonSettings(); }},
      {"level", PlayLevel},
  };
  for (const auto& [name, open] : screens) {
    // The library keeps its own copy of the function, which has to outlive the array above.
    benchmark::RegisterBenchmark((std::string("DrawScreen/") + name).c_str(), DrawScreen, open)
        ->Unit(benchmark::kMillisecond)
        ->UseRealTime()
        ->Iterations(60);
  }
  return true;
}();

}  // namespace
}  // namespace Corvana::Casual
