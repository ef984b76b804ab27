#include <benchmark/benchmark.h>

#include "tests/hits/TestHits.h"

namespace Corvana::Casual {
namespace {

// The busiest moments that there are: two lightnings strike half of a full board. Told as the time of one frame.
void TwoLightningsOnAFullBoard(benchmark::State& state) {
  constexpr int kFrames = 150;  // three seconds: all rays, the bursts and the falls
  TestContent content;
  std::string board = "specialLightning1 3 3 3 3 3 3 3 specialLightning2,";
  for (int row = 0; row < 8; ++row) board += row % 2 == 0 ? "1 2 4 1 2 5 1 2 4," : "2 1 5 2 1 4 2 1 5,";
  for (auto _ : state) {
    state.PauseTiming();
    HitsLevel level(board);
    level.BoardView().Draw();
    level.Tap({8, 0});
    level.BoardProcessor().OnMove(Hit(*level.Board().GetPiece({8, 8})));
    state.ResumeTiming();
    level.Step(kFrames);
    state.PauseTiming();
    level.Settle();
    state.ResumeTiming();
  }
  state.counters["frame"] =
      benchmark::Counter(kFrames, benchmark::Counter::kIsIterationInvariantRate | benchmark::Counter::kInvert);
}
BENCHMARK(TwoLightningsOnAFullBoard)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Corvana::Casual
