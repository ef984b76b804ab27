// What a level costs: a busy frame with everything but the driver's drawing, and a whole level played by a script.
#include <benchmark/benchmark.h>

#include <chrono>

#include "engine/Frame.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Painter.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

std::string Rows(const std::string& cell) {
  std::string row = " ";
  for (int i = 0; i < 9; ++i) row += " " + cell;
  std::string rows;
  for (int i = 0; i < 9; ++i) rows += row + "\n";
  return rows;
}

// Two lightnings combine on a full board: everything on it is struck, collected and falls.
void TwoLightnings(benchmark::State& state) {
  TestGame game;
  Painter painter;
  DrawList list;
  std::string board = Rows(".");
  board.replace(0, 19, "  specialLightning1 specialLightning2 . . . . . . .");
  int frames = 0;
  double worst = 0, busiest = 1000;
  for (auto _ : state) {
    if (frames == 0) {
      state.PauseTiming();
      if (worst > 0) busiest = std::min(busiest, worst);  // what the machine did besides doesn't count
      worst = 0;
      game.Play("moves 99\nrefill 1 2 3 4 5\nstars 1000000 2000000 3000000\nboard\n" + board);
      game.Tap({8, 0});
      game.Frames(60);  // the two have met
      frames = 100;
      state.ResumeTiming();
    }
    --frames;
    const auto start = std::chrono::steady_clock::now();
    Frame::Run(1.0 / 60);
    painter.Begin(720, 1280, {});
    DrawScene(painter, list);
    painter.End();
    const std::chrono::duration<double, std::milli> took = std::chrono::steady_clock::now() - start;
    worst = std::max(worst, took.count());
  }
  state.counters["busiest"] = busiest;
}
BENCHMARK(TwoLightnings)->Unit(benchmark::kMillisecond);

// Thirty moves with every view and timing, nothing drawn.
void ThirtyMoves(benchmark::State& state) {
  TestGame game;
  for (auto _ : state) {
    state.PauseTiming();
    game.Play("moves 30\nrefill 1 2 3 4\nstars 1000000 2000000 3000000\nsquares\n" + Rows("."));
    state.ResumeTiming();
    while (game.Level().MovesRemainingInTurn() > 0) {
      const auto& moves = game.Level().MoveFinder().FoundMoves();
      if (moves.empty()) {
        game.Frames(1);  // it looks for them a few frames after the board has settled
        continue;
      }
      game.Tap(moves.back().hit.Pieces().front().position);
      game.Settle();
    }
  }
}
BENCHMARK(ThirtyMoves)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Corvana::Casual
