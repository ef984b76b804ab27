// A flick through 500 cells of the season pass, and of the treasure's chain: the number of cells that exist stays the
// same, and no frame should take 4 ms. Frames are not drawn here.
#include <benchmark/benchmark.h>

#include <algorithm>
#include <ctime>

#include "app/App.h"
#include "benchmarks/TemporaryFolder.h"
#include "engine/base/Files.h"
#include "events/treasure/ModalSizzleTreasure.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "pass/ScreenSizzlePassBehaviour.h"
#include "platform/analytics/RemoteConfigClient.h"

namespace Corvana::Casual {
namespace {

// Stays below the 510 levels of the season that follows; raise both together.
constexpr int kCellsFlicked = 500;

// The entries refer to each other by key: the main entry lists "always", and that event lists
// "offer". A key renamed in one place must be renamed in the other. The dates span 2020 to 2999,
// so that season and event are running whenever this is measured.
const RemoteConfigClient::Values kEndlessEvents = {
    {"sizzlepassSeasons",
     R"({"currentSeason": {"seasonID": 1, "startDate": "2020-01-01", "endDate": "2999-01-01", "levelsCount": 510}})"},
    {"sizzlepassTierRewards", R"({"sizzlepassAll": {"free": {}, "sizzle": {"sc": 0, "hc": 20}}})"},
    {"sizzleTreasureMain", R"({"featureEnabled": true, "events": ["always"]})"},
    {"always",
     R"({"id": "cove", "spriteSheet": "cove", "start": "2020-01-01", "end": "2999-01-01", "offers": ["offer"]})"},
    {"offer", R"({"rewards": {"hc": 5, "sc": 100, "energy": 900, "bomb": 1}})"}};

// Time that this thread spends waiting, or that other threads work, doesn't count.
double MillisecondsOfThisThread() {
  timespec time{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
  return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
}

Node& OpenThePass() {
  ScreenSizzlePassBehaviour::Open();
  return Game::Instance().Menu()->screenSizzlePassBehaviour->Owner();
}

Node& OpenTheTreasure() {
  Game& game = Game::Instance();
  // The device's own clock serves as the answer about the time, and has to be in place before the
  // manager is asked whether to show the treasure.
  SecureTime::TakeAnswer(DeviceClock::UtcNow());
  game.SizzleTreasureManager()->ShowDailySizzleTreasureIfNeeded();
  InternetConnectionCheckerBehavior& probe = *game.InternetConnectionCheckerBehavior();
  const auto modal = game.Menu()->sizzleTreasureModal;
  probe.OnConnectionAvailable.Raise();
  // Nobody answers it here, and the list would disappear in its flick.
  probe.OnConnectionUnavailable.Remove(modal.Get());
  return modal->Owner();
}

void Flick(benchmark::State& state, Node& (*open)()) {
  const TemporaryFolder player("events");
  // Written before the app is made, so that the events are in the player's folder when it starts.
  Files::Write(player.path + "/" + std::string(RemoteConfigClient::kFile), ToJson(kEndlessEvents));
  App app({.assetFolder = "assets", .playerFolder = player.path, .seed = 1});
  // Both conditions must be met: at least 600 frames, ten seconds of game time, and then as many
  // more as the bundle needs.
  for (int frame = 0; frame < 600 || !AssetBundleManager::IsReady("ingame"); ++frame) app.SkipFrame(1.0 / 60);
  RecyclingList& list = *open().GetBelow<RecyclingList>(true);
  for (int frame = 0; frame < 60; ++frame) app.SkipFrame(1.0 / 60);  // until it has appeared
  std::vector<double> milliseconds;
  for (auto _ : state) {
    bool hasArrived = false;
    // Back to the first cell, so that a further round would flick the same way.
    list.RefillCells(0);
    // The callback writes to a local of this round, which is sound because the loop below doesn't
    // leave the round before the list has arrived. The list must therefore stay alive until then.
    list.ScrollToCell(kCellsFlicked, 12000, [&] { hasArrived = true; });
    while (!hasArrived) {
      const double before = MillisecondsOfThisThread();
      app.SkipFrame(1.0 / 60);
      // Frames are timed one by one, since a single slow one would vanish in the average.
      // Refilling the list and starting the scroll lie outside these times.
      milliseconds.push_back(MillisecondsOfThisThread() - before);
    }
  }
  state.counters["frames"] = static_cast<double>(milliseconds.size());
  state.counters["longestFrameMs"] = std::ranges::max(milliseconds);
  state.counters["liveCells"] = list.LiveCellCount();
}
BENCHMARK_CAPTURE(Flick, pass, OpenThePass)->Unit(benchmark::kMillisecond)->Iterations(1);
BENCHMARK_CAPTURE(Flick, treasure, OpenTheTreasure)->Unit(benchmark::kMillisecond)->Iterations(1);

}  // namespace
}  // namespace Corvana::Casual
