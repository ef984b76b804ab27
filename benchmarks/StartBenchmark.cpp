// What the player waits for: the start of the game, a screen that opens, an effect that comes out of its pool.
#include <benchmark/benchmark.h>

#include <optional>

#include "app/App.h"
#include "benchmarks/TemporaryFolder.h"
#include "engine/assets/Resources.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Template.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "menus/Menu.h"

namespace Corvana::Casual {
namespace {

class Start {
 public:
  void Frames(int count) {
    for (int i = 0; i < count; ++i) app.RunFrame(1.0 / 60);
  }

 private:
  // The order of these three matters: the options take the folder's path and the app takes the
  // options. They are destroyed in reverse, so the folder outlives the app that uses it.
  const TemporaryFolder player{"start"};
  AppOptions options{.assetFolder = "assets", .playerFolder = player.path, .seed = 1};
  App app{options};
};

void ReachTheSplashScreen(benchmark::State& state) {
  // Optional, so that the game can be torn down by hand while the clock is paused. Making it,
  // folder included, is timed.
  std::optional<Start> start;
  for (auto _ : state) {
    start.emplace();
    while (!Scene::Find("playButton")) start->Frames(1);
    state.PauseTiming();
    start.reset();
    state.ResumeTiming();
  }
}
BENCHMARK(ReachTheSplashScreen)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(3);

// All that the menu makes and destroys around a level. At most 0.3 s.
void TheWayHome(benchmark::State& state) {
  // One game serves all rounds; its own start isn't timed.
  Start start;
  while (!Scene::Find("playButton")) start.Frames(1);
  Menu& menu = *Game::Instance().Menu();
  int slices = 0;
  for (auto _ : state) {
    menu.Reset();
    // Carries out the pending destruction here, so that its cost counts towards the way home and
    // the old nodes are gone before the menu loads again.
    Scene::FlushDestroyed();
    menu.Load();
    // Loading is spread over calls of Update. The count starts anew in each round, so the label
    // tells the slices of the last one.
    for (slices = 0; !menu.IsReady(); ++slices) menu.Update();
  }
  state.SetLabel(std::to_string(slices) + " slices");
}
BENCHMARK(TheWayHome)->Unit(benchmark::kMillisecond)->Iterations(10);

void MakeTheLargestScreen(benchmark::State& state) {
  Start start;
  while (!AssetBundleManager::GetLoadedAssetBundle("ingame")) start.Frames(1);
  std::shared_ptr<const Template> largest;
  int most = 0;
  for (const char* bundle : {"global", "ingame"}) {
    for (const auto& each : AssetBundleManager::GetLoadedAssetBundle(bundle)->LoadAllAssets<Template>()) {
      int nodes = 0;
      // Size is measured in components, whatever the counter is called, over the whole tree of the
      // template.
      each->Original().Each<Component>([&](Component&) { ++nodes; });
      // On a tie the first one found stays.
      if (nodes <= most) continue;
      most = nodes;
      largest = each;
    }
  }
  for (auto _ : state) {
    Node& made = largest->Make();
    state.PauseTiming();
    made.Destroy();
    // Without this the copies would pile up from round to round and slow down the later ones.
    Scene::FlushDestroyed();
    state.ResumeTiming();
  }
  state.SetLabel(largest->Name() + ", " + std::to_string(most) + " components");
}
BENCHMARK(MakeTheLargestScreen)->Unit(benchmark::kMicrosecond);

void SpawnAndRecycle(benchmark::State& state) {
  Start start;
  start.Frames(1);
  SceneNodeFactory::CreatePool(Resources::Load<Template>("Screens/screenLoading"), "benchmark", 2);
  // The node goes back before the next is spawned, so at most one is out at a time. All three
  // calls must name the same pool.
  for (auto _ : state) SceneNodeFactory::Recycle(SceneNodeFactory::Spawn("benchmark"), "benchmark");
}
BENCHMARK(SpawnAndRecycle)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Casual
