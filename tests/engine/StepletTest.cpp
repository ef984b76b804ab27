/*
 * Checks steplets, which are coroutines that run in pieces from frame to frame, and tweens, which
 * change a value over several frames. The Walker's steplets add a mark to one shared string at
 * each piece, so the string shows what ran and in which order. A steplet runs up to its first wait
 * inside StartSteplet, and the frames do the rest.
 */
#include "engine/motion/Tween.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Engine {
namespace {

std::string path;

class Walker : public Component {
 public:
  Steplet Wait() {
    path += "a";
    co_await NextFrame();
    path += "b";
    co_await Seconds(0.1);
    path += "c";
    co_await Until([this] { return open; });
    path += "d";
  }
  Steplet Twice(std::string mark) {
    for (int i = 0; i < 2; ++i) {
      path += mark;
      co_await NextFrame();
    }
  }
  Steplet Outer() {
    co_await Twice("x");
    path += "y";
    co_await Twice("z");
  }
  Steplet TwoFrameEnds() {
    co_await EndOfFrame();
    path += "1";
    co_await EndOfFrame();
    path += "2";
  }
  Steplet Inner() {
    co_await NextFrame();
    throw GameError("lost");
  }
  Steplet Catches() {
    try {
      // What the inner steplet throws a frame later comes out at this wait, so an ordinary catch
      // can take it.
      co_await Inner();
    } catch (const GameError& error) {
      path += error.what();
    }
  }
  Steplet EndsItsNode() {
    co_await NextFrame();
    // The running piece is not cut off: "gone" is still added, and only the wait after it never
    // returns.
    Owner().Destroy();
    path += "gone";
    co_await NextFrame();
    path += "back?";
  }
  // The parameter has no name but is kept in the coroutine's frame, so it is let go when the
  // steplet ends.
  Steplet Hold(std::shared_ptr<void>) { co_await NextFrame(); }
  bool open = false;
};

class StepletTest : public EngineTest {
 protected:
  StepletTest() : walker(Node::Make("walker").Add<Walker>()) { path.clear(); }
  Walker& walker;
};

TEST_F(StepletTest, WaitsForFramesSecondsAndConditions) {
  const StepletHandle handle = walker.StartSteplet(walker.Wait());
  EXPECT_EQ(path, "a") << "the first segment runs inside the call";
  Frames(1);
  EXPECT_EQ(path, "ab");
  // The wait of 0.1 seconds takes five frames of 0.02, so after four of them nothing has changed.
  Frames(4);
  EXPECT_EQ(path, "ab");
  Frames(1);
  EXPECT_EQ(path, "abc");
  Frames(5);
  walker.open = true;
  EXPECT_TRUE(handle.IsRunning());
  Frames(1);
  EXPECT_EQ(path, "abcd");
  EXPECT_FALSE(handle.IsRunning());
}

TEST_F(StepletTest, RunsOthersInside) {
  walker.StartSteplet(walker.Outer());
  Frames(4);
  // The second x comes in frame 1, y and the first z together in frame 2, and the last z in frame
  // 3.
  EXPECT_EQ(path, "xxyzz");
  path.clear();
  walker.StartSteplet(walker.Catches());
  Frames(2);
  EXPECT_EQ(path, "lost");
  EXPECT_EQ(Steplets::Count(), 0);
}

TEST_F(StepletTest, EndOfFrameAskedAtTheEndIsTheNextOne) {
  walker.StartSteplet(walker.TwoFrameEnds());
  Frames(1);
  EXPECT_EQ(path, "1");
  Frames(1);
  EXPECT_EQ(path, "12");
}

TEST_F(StepletTest, StopsForGoodWithItsNode) {
  StepletHandle handle = walker.StartSteplet(walker.Twice("t"));
  walker.Owner().SetActive(false);
  walker.Owner().SetActive(true);
  Frames(3);
  EXPECT_EQ(path, "t");
  handle.Stop();  // harmless
  walker.Owner().SetActive(false);
  walker.StartSteplet(walker.Twice("never"));
  EXPECT_EQ(path, "t") << "nothing starts on an inactive node";
  walker.Owner().SetActive(true);
  walker.StartSteplet(walker.EndsItsNode());
  Frames(3);
  EXPECT_EQ(path, "tgone");
}

TEST_F(StepletTest, WhatAStepletHoldsMayStopOthersAsItGoes) {
  StepletHandle other;
  // A shared pointer calls its deleter even when it holds null. It runs as the first steplet ends,
  // and so stops another one in the middle of a frame.
  walker.StartSteplet(walker.Hold(std::shared_ptr<void>(nullptr, [&](void*) { other.Stop(); })));
  other = walker.StartSteplet(walker.Twice("t"));
  Frames(1);
  EXPECT_FALSE(other.IsRunning());
  Frames(1);
  EXPECT_EQ(Steplets::Count(), 0);
}

TEST_F(StepletTest, TweensReadTheirStartWhenTheDelayIsOver) {
  Node& ball = Node::Make("ball");
  bool landed = false;
  Tween::Move(ball, {0, 1}, 0.1f);
  Tween::Move(ball, {10, 1}, 0.1f).After(0.1f).Then([&] { landed = true; });
  Frames(5);
  EXPECT_FLOAT_EQ(ball.Position().y, 1);
  Frames(3);
  // The second move found y at 1 when its delay was over. Had it read its start when it was made,
  // y would have begun again from 0.
  EXPECT_FLOAT_EQ(ball.Position().y, 1);
  EXPECT_GT(ball.Position().x, 5);
  Frames(2);
  EXPECT_TRUE(landed);
  EXPECT_EQ(ball.Position(), (Vec3{10, 1})) << "ends are exact";
}

TEST_F(StepletTest, TweensRepeatTurnBackAndDieWithTheirNode) {
  Node& ball = Node::Make("ball");
  float value = 0;
  Tween swing = Tween::Value(ball, 0, 1, 0.1f, [&](float v) { value = v; }).PingPong();
  Frames(8);
  // One way takes five frames: after eight it has come back by three, 1 - 3 * 0.2 = 0.4, and two
  // more bring it to 0.
  EXPECT_NEAR(value, 0.4, 1e-4);
  ball.SetActive(false);
  Frames(2);
  EXPECT_NEAR(value, 0, 1e-4) << "a sleeping node's tweens go on";
  bool told = false;
  Tween::Scale(ball, 2, 0.1f).Then([&] { told = true; });
  ball.Destroy();
  EXPECT_FALSE(swing.IsRunning());
  Frames(10);
  // Destroying the node ends its tweens without calling Then, so what follows a tween cannot be
  // counted on.
  EXPECT_FALSE(told);
  EXPECT_EQ(Tween::Count(), 0);
}

}  // namespace
}  // namespace Corvana::Engine
