// What a loose picture of 768 x 1024 costs the main thread, at the width shown.
#include <benchmark/benchmark.h>

#include <thread>

#include "benchmarks/TemporaryFolder.h"
#include "engine/Frame.h"
#include "engine/assets/Pictures.h"
#include "engine/base/Files.h"
#include "engine/draw/Window.h"
#include "tests/engine/TestPictures.h"

namespace Corvana::Engine {
namespace {

// The column CPU is the main thread's share, the column Time is how long the player waits.
void LoadPicture(benchmark::State& state, bool isOnWorker) {
  const Casual::TemporaryFolder folder("pictures");
  Files::SetFolders(folder.path, folder.path);
  Files::Write(Files::AssetPath("pictures/story.webp"), TwoColourWebP(768, 1024));
  const Window window("benchmark", 64, 64);
  Pictures::SetSynchronous(!isOnWorker);
  for (auto _ : state) {
    Pictures::Clear();
    while (!Pictures::Request("story", static_cast<float>(state.range(0)))) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      Pictures::Advance();
    }
  }
  state.counters["kilobytes"] = static_cast<double>(Pictures::BytesInUse()) / 1024;
  Frame::Clear();
}
BENCHMARK_CAPTURE(LoadPicture, OnMainThread, false)->Arg(768)->Iterations(50)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(LoadPicture, OnWorker, true)->Arg(768)->Arg(192)->Iterations(50)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace Corvana::Engine
