// What opens on the home side, and how long the player waits for it: the worst frame (at most 8 ms) from the press until
// it stands there, without the driver's drawing.
#include <benchmark/benchmark.h>

#include "benchmarks/GameAtHome.h"
#include "engine/ui/Button.h"
#include "menus/MainUIBehaviour.h"

namespace Corvana::Casual {
namespace {

void Open(benchmark::State& state, const char* button) {
  for (auto _ : state) {
    GameAtHome home;
    for (int frame = 0; frame < 120; ++frame) home.Frame([] {});
    Node& main = Game::Instance().Menu()->mainUIBehaviour->Owner();
    double busiest = home.Frame([&] { main.FindBelow(button)->Get<Button>()->Press(); });
    for (int frame = 0; frame < 60; ++frame) busiest = std::max(busiest, home.Frame([] {}));
    state.counters["busiest"] = busiest;
  }
}
BENCHMARK_CAPTURE(Open, album, "tabAlbum")->Unit(benchmark::kMillisecond)->Iterations(1);
BENCHMARK_CAPTURE(Open, shop, "tabShop")->Unit(benchmark::kMillisecond)->Iterations(1);
BENCHMARK_CAPTURE(Open, settings, "settings")->Unit(benchmark::kMillisecond)->Iterations(1);
BENCHMARK_CAPTURE(Open, profile, "profile")->Unit(benchmark::kMillisecond)->Iterations(1);
BENCHMARK_CAPTURE(Open, nextLevel, "playLevel")->Unit(benchmark::kMillisecond)->Iterations(1);

}  // namespace
}  // namespace Corvana::Casual
