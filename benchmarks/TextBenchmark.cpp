// Texts that change in each frame (timers, counters) and texts that don't. Without a window: no picture reaches a
// graphics card.
#include <benchmark/benchmark.h>

#include <chrono>

#include "engine/base/Files.h"
#include "engine/text/GlyphStore.h"
#include "engine/text/TextLayout.h"

namespace Corvana::Engine {
namespace {

TextLayout Counter() {
  Files::SetFolders("assets", "player");
  TextStyle style;
  style.weight = FontWeight::Bold;
  style.look.rim = 4;
  TextLayout layout;
  layout.SetStyle(style);
  layout.SetBox({300, 60});
  return layout;
}

void ChangedNumber(benchmark::State& state) {
  TextLayout layout = Counter();
  char text[16];
  int number = 10000;
  for (auto _ : state) {
    snprintf(text, sizeof text, "%d", number = number < 99999 ? number + 1 : 10000);
    layout.SetText(text);
    benchmark::DoNotOptimize(layout.Quads());
  }
}
BENCHMARK(ChangedNumber);

void UnchangedText(benchmark::State& state) {
  TextLayout layout = Counter();
  for (auto _ : state) {
    layout.SetText("Congratulations, you won 12,000 coins");
    benchmark::DoNotOptimize(layout.Quads());
  }
}
BENCHMARK(UnchangedText);

void NewParagraph(benchmark::State& state) {
  TextLayout layout = Counter();
  bool other = false;
  for (auto _ : state) {
    other = !other;
    layout.SetText(other ? "I had <b>such</b> a lovely evening with you. Shall we take a walk along the river tomorrow?"
                         : "Only if you bring <color=red>the dog</color>, and we get ice cream on our way back home!");
    benchmark::DoNotOptimize(layout.SizeWithin(400));
    benchmark::DoNotOptimize(layout.Quads());
  }
}
BENCHMARK(NewParagraph);

// The letters of a screen that opens for the first time: with a rim and a shadow, each is three pictures. "plain" says
// how much the same letters take without them.
void NewLetters(benchmark::State& state) {
  const auto draw = [](float rim, float softness) {
    TextLayout layout = Counter();
    TextStyle style = layout.Style();
    style.look.rim = rim;
    style.look.shadowSoftness = softness;
    style.look.shadowColour.a = softness > 0 ? 1 : 0;
    layout.SetStyle(style);
    layout.SetText("The quick brown fox jumps over 13 lazy dogs");
    GlyphStore::Forget();
    benchmark::DoNotOptimize(layout.Quads());
  };
  const auto seconds = [](auto work) {
    const auto start = std::chrono::steady_clock::now();
    for (int i = 0; i < 20; ++i) work();
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
  };
  for (auto _ : state) draw(4, 3);
  state.counters["plain"] = seconds([&] { draw(0, 0); }) / seconds([&] { draw(4, 3); });
}
BENCHMARK(NewLetters)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Engine
