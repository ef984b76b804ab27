// What the interface costs a frame: hidden screens, which the game has by the dozen, should cost next to nothing.
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/scene/Node.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/FitContent.h"
#include "engine/ui/Image.h"
#include "engine/ui/Pointers.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Stack.h"

namespace Corvana::Engine {
namespace {

// A screen of 40 controls: a list of ten rows with two buttons each, and their texts.
void MakeScreen(Node& canvas, bool isHidden) {
  Node& screen = Node::Make("screen", &canvas);
  screen.SetBox({});
  screen.Add<CanvasGroup>().alpha = isHidden ? 0 : 1;
  screen.Add<ScrollView>();
  Node& list = Node::Make("list", &screen);
  list.SetBox({});
  list.Add<Column>();
  list.Add<FitContent>();
  screen.Get<ScrollView>()->content = &list;
  for (int row = 0; row < 10; ++row) {
    Node& line = Node::Make("row", &list);
    line.SetBox({});
    line.Add<Row>();
    for (int i = 0; i < 2; ++i) {
      Node& button = Node::Make("button", &line);
      button.SetBox({});
      button.Add<Image>();
      button.Add<Button>();
      Node& text = Node::Make("text", &button);
      text.SetBox({});
      text.Add<Label>().text = "Play";
    }
  }
}

void Screens(benchmark::State& state) {
  Frame::Clear();
  Node::Make("camera").Add<Camera>();
  Node& canvas = Node::Make("Canvas0");
  canvas.Add<Canvas>();
  for (int i = 0; i < state.range(0); ++i) MakeScreen(canvas, true);
  for (int i = 0; i < state.range(1); ++i) MakeScreen(canvas, false);
  DrawList list;
  Surroundings all;
  for (auto _ : state) {
    Frame::Run(1.0 / 60);
    list.Collect(canvas, all);
  }
  state.counters["drawn"] = static_cast<double>(list.Count());
  Frame::Clear();
}
BENCHMARK(Screens)
    ->ArgNames({"hidden", "shown"})
    ->Args({0, 0})
    ->Args({60, 0})
    ->Args({0, 1})
    ->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Engine
