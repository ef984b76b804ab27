// What a frame of the engine costs, nothing drawn.
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Node.h"
#include "engine/scene/Scene.h"

namespace Corvana::Engine {
namespace {

// 2,000 sprites, each on a repeating way and breathing, beside 60 hidden screens of 40 nodes.
void BusyFrame(benchmark::State& state) {
  Frame::Clear();
  for (int i = 0; i < 60; ++i) {
    Node& screen = Node::Make("screen");
    for (int k = 0; k < 39; ++k) Node::Make("part", &screen);
  }
  for (int i = 0; i < 2000; ++i) {
    Node& sprite = Node::Make("sprite");
    Tween::MoveLocal(sprite, {1, 1}, 0.5f).By(Ease::InOutSine).PingPong();
    Tween::Scale(sprite, 1.2f, 0.3f).By(Ease::OutQuad).PingPong();
  }
  for (auto _ : state) Frame::Run(1.0 / 60);
  Frame::Clear();
}
BENCHMARK(BusyFrame)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Engine
