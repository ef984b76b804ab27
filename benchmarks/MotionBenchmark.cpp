// What a frame of animators and particles costs.
#include <benchmark/benchmark.h>

#include "engine/Frame.h"
#include "engine/motion/Animator.h"
#include "engine/motion/ParticleSystem.h"
#include "engine/scene/Scene.h"

namespace Corvana::Engine {
namespace {

void IdleAnimators(benchmark::State& state) {
  Frame::Clear();
  // Read once and shared by the 300 animators, so parsing stays out of the measurement. Both parts
  // loop over 1.2 seconds.
  const auto idle = AnimatorSet::Read("idle", R"(<animator><state name="Idle" loop="true">
    <part scaleX="0:1 0.6:1.02:in-out-sine 1.2:1:in-out-sine" scaleY="0:1 0.6:0.98:in-out-sine 1.2:1:in-out-sine"/>
    <part node="face" y="0:0 0.6:2:in-out-sine 1.2:0:in-out-sine" turn="0:0 0.3:3 0.9:-3 1.2:0"/>
  </state></animator>)");
  for (int i = 0; i < 300; ++i) {
    Node& node = Node::Make("piece");
    // The name must match node="face" in the states above, or the second part would have nothing
    // to move.
    Node::Make("face", &node);
    node.Add<Animator>().SetStates(idle);
  }
  for (auto _ : state) Frame::Run(1.0 / 60);
  Frame::Clear();
}
BENCHMARK(IdleAnimators)->Unit(benchmark::kMicrosecond);

void ManyParticles(benchmark::State& state) {
  Frame::Clear();
  const auto sprite = std::make_shared<Sprite>();
  sprite->size = {10, 10};
  for (int i = 0; i < 10; ++i) {
    ParticleSystem& system = Node::Make("confetti").Add<ParticleSystem>();
    system.most = 300;
    system.sprites = {sprite};
    // A million seconds: no particle dies while this runs, so every frame moves the same 10 x 300
    // = 3,000.
    system.life = {1e6f, 1e6f};
    system.speed = {100, 300};
    system.gravity = -500;
    system.spin = {-90, 90};
    system.sizeOverLife = Curve::Parse("0:0 0.1:1 0.9:1 1:0");
    system.Burst(300);
  }
  Painter painter;
  for (auto _ : state) {
    Frame::Run(1.0 / 60);
    // With argument 0 the round ends here. The difference between the two results is therefore
    // what drawing costs.
    if (!state.range(0)) continue;
    painter.Begin(720, 1280, {});
    // The systems are drawn directly, without collecting and sorting the scene, which would blur
    // the result.
    Scene::Root().Each<ParticleSystem>([&](const ParticleSystem& system) { system.Draw(painter, 1); });
    painter.End();
  }
  Frame::Clear();
}
BENCHMARK(ManyParticles)->Arg(0)->Arg(1)->ArgName("drawn")->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace Corvana::Engine
