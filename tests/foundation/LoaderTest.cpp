/*
 * Checks that Loader divides its steps among calls by a time budget, and that GameStateMachine
 * survives states that change it from within their own calls. Both kinds of test read a log of
 * letters that the steps or states write as they are called. Loader's time comes from a clock that
 * moves only when a step does a slice, so the results do not depend on the speed of the machine.
 */
#include <gtest/gtest.h>

#include "foundation/GameStateMachine.h"
#include "foundation/Loader.h"

namespace Corvana::Casual {

// The clock shows how many slices were done, a millisecond each.
class LoaderTest : public testing::Test {
 protected:
  struct Step : ILoadStep {
    Step(LoaderTest& test, char name, int slices) : test(test), name(name), slices(slices) {}
    bool Load() override {
      test.log += name;
      ++test.milliseconds;
      // The count is not restored by Unload. When loaded again, b is done after one slice instead
      // of three.
      return --slices <= 0;
    }
    bool Unload(bool) override {
      test.log += name;
      ++test.milliseconds;
      return true;
    }
    LoaderTest& test;
    char name;
    int slices;
  };

  LoaderTest() {
    Stopwatch::SetClock([this] { return milliseconds; });
  }
  // The clock refers to this fixture and must not outlive it.
  ~LoaderTest() override { Stopwatch::SetClock(nullptr); }
  void Fill(Loader& loader) {
    loader.AddStep(std::make_unique<Step>(*this, 'a', 1));
    loader.AddStep(std::make_unique<Step>(*this, 'b', 3));
    loader.AddStep(std::make_unique<Step>(*this, 'c', 1));
  }
  // Empties the log as well, so each check sees only what the last call did.
  std::string Log() { return std::exchange(log, ""); }

  int64_t milliseconds = 0;
  std::string log;
};

TEST_F(LoaderTest, ACallDoesAsMuchAsItsTimeAllowsAndTheNextGoesOn) {
  Loader loader(3);
  Fill(loader);
  EXPECT_FALSE(loader.Load());
  // a and two slices of b use up the 3 ms. The next call resumes b at its third slice.
  EXPECT_EQ(Log(), "abb");
  EXPECT_TRUE(loader.Load());
  EXPECT_EQ(Log(), "bc");
  EXPECT_TRUE(loader.Unload(false));
  // Steps are unloaded in reverse order. The budget is just used up here, but as nothing is left
  // the call reports that it is done.
  EXPECT_EQ(Log(), "cba");
  EXPECT_TRUE(loader.Load());  // from the start again
  EXPECT_EQ(Log(), "abc");
}

TEST_F(LoaderTest, WithoutTimeItStillGoesOnAndWithoutStepsItIsDone) {
  Loader hasty(0);
  EXPECT_TRUE(hasty.Load());
  EXPECT_TRUE(hasty.Unload(true));
  Fill(hasty);
  // Even with no time each call does one slice, or loading would never end: 1 + 3 + 1 make 5
  // calls. Counting starts at 1 for the last call, which ends the loop.
  int calls = 1;
  while (!hasty.Load()) ++calls;
  EXPECT_EQ(calls, 5);
}

// --- States

struct TestState : IState {
  TestState(std::string& log, char name) : log(log), name(name) {}
  // In the log, + stands for entered, x for left and - for destroyed.
  ~TestState() override { log += std::string("-") + name; }
  void Enter(IStateMachine& machine) override {
    log += std::string("+") + name;
    // Changes the machine while it is still inside Enter, and gives away its own hold on the next
    // state.
    if (next) machine.ChangeState(std::move(next));
  }
  void UpdateState(IStateMachine& machine) override { machine.ChangeState(nullptr); }
  void Exit() override { log += std::string("x") + name; }
  std::string& log;
  char name;
  std::shared_ptr<IState> next;
};

TEST(GameStateMachineTest, AStateMayGoOnToAnotherWhileItIsEntered) {
  // Declared before the machine, so that it is still there when the states the machine holds are
  // destroyed.
  std::string log;
  GameStateMachine machine;
  auto first = std::make_shared<TestState>(log, 'a');
  const auto second = std::make_shared<TestState>(log, 'b');
  first->next = second;
  machine.ChangeState(std::move(first));
  EXPECT_EQ(machine.GetCurrentState(), second.get());
  // a is left and b entered while the Enter of a is still running, and a is destroyed only after
  // that. There is no -b, as the test holds b too.
  EXPECT_EQ(log, "+axa+b-a");
  machine.ChangeState(second);
  // Changing to the current state leaves it and enters it again.
  EXPECT_EQ(log, "+axa+b-axb+b");
}

TEST(GameStateMachineTest, AStateMayEndItselfInItsUpdate) {
  std::string log;
  GameStateMachine machine;
  machine.ChangeState(std::make_shared<TestState>(log, 'a'));
  machine.Update();
  EXPECT_EQ(machine.GetCurrentState(), nullptr);
  EXPECT_EQ(log, "+axa-a");
  // Without a state an update does nothing.
  machine.Update();
}

}  // namespace Corvana::Casual
