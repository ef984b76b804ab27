// What a frame's pictures cost before the graphics card's driver sees them.
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/SpriteRenderer.h"
#include "engine/scene/Node.h"

namespace Corvana::Engine {
namespace {

// 2,000 sprites of four textures, collected, sorted and batched.
void DrawSprites(benchmark::State& state) {
  Frame::Clear();
  Node::Make("camera").Add<Camera>();
  std::shared_ptr<Sprite> sprites[4];
  for (auto& sprite : sprites) {
    sprite = std::make_shared<Sprite>();
    sprite->texture = Texture::Make(64, 64);
    sprite->size = {64, 64};
  }
  for (int i = 0; i < 2000; ++i) {
    Node& node = Node::Make("sprite");
    node.SetPosition({static_cast<float>(i % 40), static_cast<float>(i / 40), static_cast<float>(i * 7 % 5)});
    SpriteRenderer& renderer = node.Add<SpriteRenderer>();
    renderer.sprite = sprites[i % 4];
    renderer.sortingOrder = i % 4;
  }
  Painter painter;
  DrawList list;
  for (auto _ : state) {
    painter.Begin(720, 1280, {});
    DrawScene(painter, list);
    painter.End();
  }
  state.counters["calls"] = painter.Calls();
  Frame::Clear();
}
BENCHMARK(DrawSprites)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Engine
