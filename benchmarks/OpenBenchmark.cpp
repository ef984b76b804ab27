// The tabs of the home side, opened for the first time: the worst frame (at most 8 ms), without the driver's drawing.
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

}  // namespace
}  // namespace Corvana::Casual
