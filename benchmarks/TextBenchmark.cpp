// Texts that change in each frame (timers, counters) and texts that don't. Without a window: no picture reaches a
// graphics card.
#include <SDL_filesystem.h>
#include <benchmark/benchmark.h>

#include "engine/base/Files.h"
#include "engine/text/TextLayout.h"

namespace Corvana::Engine {
namespace {

TextLayout Counter() {
  char* folder = SDL_GetBasePath();
  Files::SetFolders(std::string(folder) + "assets", std::string(folder) + "player");
  SDL_free(folder);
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

}  // namespace
}  // namespace Corvana::Engine
