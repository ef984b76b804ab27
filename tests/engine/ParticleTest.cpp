/*
 * Runs particle systems for a counted number of frames and checks how many sparks there are and
 * where they lie. Make builds the node switched off, sets the system up and only then switches it
 * on, so that a test's values are in place when the system starts.
 */
#include "engine/base/Chance.h"
#include "engine/motion/ParticleSystem.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Engine {
namespace {

class ParticleTest : public EngineTest {
 protected:
  ParticleSystem& Make(auto&& setUp) {
    Node& node = Node::Make("sparks");
    node.SetActive(false);
    ParticleSystem& made = node.Add<ParticleSystem>();
    setUp(made);
    node.SetActive(true);
    return made;
  }
};

TEST_F(ParticleTest, EmitsByRateAndBurstsAndEnds) {
  ParticleSystem& system = Make([](ParticleSystem& s) {
    s.rate = 10;
    s.bursts = Curve::Parse("0:5 0.5:7");
    s.life = {10, 10};
  });
  // Five sparks come at once, seven more at half a second, and the rate adds 10 within the one
  // second it lasts: 22 in all. A life of 10 seconds keeps them from dying meanwhile. One more or
  // less is accepted, depending on where a frame falls.
  Frames(1, 0.1);
  EXPECT_EQ(system.Particles().size(), 5u);
  Frames(4, 0.1);
  EXPECT_NEAR(system.Particles().size(), 9, 1);
  Frames(20, 0.1);
  EXPECT_NEAR(system.Particles().size(), 22, 1);
  system.Burst(3);
  EXPECT_NEAR(system.Particles().size(), 25, 1);
  for (Particle& particle : system.Particles()) particle.age = particle.life;
  Frames(1);
  EXPECT_FALSE(system.IsPlaying());
  EXPECT_EQ(Movers::Count(), 0);
}

TEST_F(ParticleTest, BeginsAnewFromThePoolAndAllocatesNothing) {
  ParticleSystem& system = Make([](ParticleSystem& s) {
    s.bursts = Curve::Parse("0:50");
    s.most = 40;
    s.inWorld = true;
  });
  Frames(3);
  const Particle* memory = system.Particles().data();
  system.Owner().SetActive(false);
  EXPECT_TRUE(system.Particles().empty());
  system.Owner().SetActive(true);
  system.Owner().SetPosition({7, 0});
  Frames(1);
  ASSERT_EQ(system.Particles().size(), 40u);
  EXPECT_EQ(system.Particles().data(), memory);
  system.Owner().SetPosition({9, 0});
  Frames(1);
  EXPECT_EQ(system.Particles()[0].place, Vec3(7, 0));  // it was left behind
}

TEST_F(ParticleTest, TheSameSeedGivesTheSameSparks) {
  const auto sum = [this](uint32_t seed) {
    Chance::Seed(seed);
    ParticleSystem& system = Make([](ParticleSystem& s) {
      s.rate = 100;
      s.loop = s.prewarm = true;
      s.speed = {50, 100};
    });
    Frames(1);
    // Without the warming up, one frame at this rate would bring about two sparks.
    EXPECT_GT(system.Particles().size(), 80u);  // warmed up
    Vec3 all;
    for (const Particle& particle : system.Particles()) all += particle.place;
    system.Owner().Destroy();
    return all;
  };
  const Vec3 first = sum(4);
  EXPECT_EQ(sum(4), first);
  EXPECT_NE(sum(5), first);
}

}  // namespace
}  // namespace Corvana::Engine
