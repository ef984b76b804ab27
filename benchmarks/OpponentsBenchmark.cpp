// What the computer player's thinking costs: a whole choice, and the longest that it holds a frame.
#include <benchmark/benchmark.h>

#include <chrono>

#include "opponents/MoveSearch.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

void LookAheadOnAFullBoard(benchmark::State& state) {
  constexpr int kBoards = 10;
  TestGame game;
  std::string refill, squares;
  // The argument is the number of colours: 3 gives "refill 1 2 3". Fewer colours make larger
  // groups and other moves to search.
  for (int color = 1; color <= state.range(0); ++color) refill += " " + std::to_string(color);
  for (int row = 0; row < 9; ++row) squares += "\n  . . . . . . . . .";
  int seed = 0;
  double longestFrame = 0;
  MoveStrategy strategy(10);
  MoveSearch search(strategy);
  for (auto _ : state) {
    state.PauseTiming();
    // The seed runs 2, 3, up to 10 and then 1, so the ten iterations play ten different seeds, and
    // each number of colours gets the same ones.
    game.Play("moves 4\nstars 100000 200000 300000\nrefill" + refill + "\nsquares" + squares, ++seed % kBoards + 1);
    // The search needs the moves of this board, so they are listed before it starts, while the
    // clock is paused.
    strategy.BuildAvailableMoveTypeLists(game.Level().MoveFinder().GetAvailableMoves());
    strategy.hasForeSight = true;
    state.ResumeTiming();
    search.Start();
    while (!search.IsCompleted()) {
      const auto start = std::chrono::steady_clock::now();
      // One call is the share of one frame, so the longest call over all rounds is the longest
      // that a frame is held.
      search.ProcessFor(MoveSearch::kSimulationsInAFrame);
      const std::chrono::duration<double, std::milli> took = std::chrono::steady_clock::now() - start;
      longestFrame = std::max(longestFrame, took.count());
    }
    benchmark::DoNotOptimize(search.ChooseDeepMove());
  }
  state.counters["longest frame"] = longestFrame;
}
BENCHMARK(LookAheadOnAFullBoard)->Arg(5)->Arg(4)->Arg(3)->Unit(benchmark::kMillisecond)->Iterations(10);

}  // namespace
}  // namespace Corvana::Casual
