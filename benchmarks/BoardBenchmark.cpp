// What the board costs in every step: looking for gaps, and for the groups that its cubes show.
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "tests/board/TestLevel.h"

namespace Corvana::Casual {
namespace {

constexpr const char* kFullBoard = R"(
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .)";

void GravityPassOfAFullBoard(benchmark::State& state) {
  Frame::Clear();
  TestLevel level(kFullBoard, {.refill = {1, 2, 3, 4}});
  level.Fill();
  for (auto _ : state) level.BoardProcessor().StartPieceMoves();
}
BENCHMARK(GravityPassOfAFullBoard);

void GroupsOfAFullBoard(benchmark::State& state) {
  Frame::Clear();
  const int colors = static_cast<int>(state.range(0));
  TestLevel level(kFullBoard, {.refill = colors == 1 ? std::vector{1} : std::vector{1, 2, 3, 4}});
  level.Fill();
  for (auto _ : state) benchmark::DoNotOptimize(level.Board().GetGroupsByType(1));
}
BENCHMARK(GroupsOfAFullBoard)->Arg(4)->Arg(1);

// From the tap to the settled board, with every fall, frame by frame.
void OneTapUntilItSettles(benchmark::State& state) {
  Frame::Clear();
  TestLevel level(kFullBoard, {.refill = {1, 2, 3}});
  level.Fill();
  FastRandom finger(1);
  for (auto _ : state) {
    while (!level.Tap({finger.Next(9), finger.Next(9)})) {
      if (!level.Board().HasMove()) level.Shuffle();
    }
    level.Settle();
  }
}
BENCHMARK(OneTapUntilItSettles);

}  // namespace
}  // namespace Corvana::Casual
