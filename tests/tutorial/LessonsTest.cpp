// Every lesson that is shipped, in the real game.
#include <gtest/gtest.h>

#include <random>
#include <set>

#include "config/RemoteConfigTutorial.h"
#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/ui/Canvas.h"
#include "foundation/Game.h"
#include "level/boosters/simple/ButtonSimpleBoosterBehaviour.h"
#include "level/effects/Hand.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "tests/level/TestGame.h"
#include "tests/tutorial/TestLessons.h"

namespace Corvana::Casual {
namespace {

class LessonsTest : public testing::Test {
 protected:
  // Asks the configuration about every position from 1 to 999, so a lesson added there is tested
  // without a change here.
  static std::set<int> Positions() {
    const auto lessons = RemoteConfigTutorial("Production-new-oyster");
    std::set<int> positions;
    for (int position = 1; position < 1000; ++position) {
      if (lessons.CheckIfHasTutorial(position, 0)) positions.insert(position);
    }
    return positions;
  }

  // Starts a lesson afresh with a random board. The seed has to be set before Initialize receives
  // the challenge. A failed ASSERT leaves only this method, so callers wrap it in
  // ASSERT_NO_FATAL_FAILURE to stop as well.
  void Begin(int position) {
    Game::Instance().LocalPlayer()->Lives().Reset();
    auto challenge = Lessons::Prepare(Lessons::LevelAt(position), position);
    challenge->seed = 1 + static_cast<int32_t>(dice() % 1'000'000);
    Level().Initialize(challenge);
    ASSERT_TRUE(Await([&] { return Level().IsPlaying(); }));
    ASSERT_FALSE(Level().Tutorials().empty());
  }

  // Runs up to 1500 frames and stops as soon as the condition holds; if it holds already, no frame
  // passes. The last check decides the result.
  bool Await(const std::function<bool()>& condition) {
    for (int i = 0; i < 1500 && !condition(); ++i) game.Frames(1);
    return condition();
  }

  // The bright cubes are the whole group, and no more.
  void ExpectOneGroup(const Tutorial& step, Vec2 hand) {
    // Goes from the pixel under the hand to its square, and from there to what a tap would strike.
    const auto hit = Level().Board().FindTapCubesHit(*Level().BoardView().GetSquarePosition(hand));
    ASSERT_TRUE(hit && (hit->IsGroupOfCubes() || hit->IsSpecial())) << game.Board();
    for (const Hit::Struck& struck : hit->Pieces())
      EXPECT_TRUE(step.IsTutorialPosition(struck.position)) << game.Board();
    if (hit->IsCube()) {
      // All struck pieces are bright by now. Equal counts then show that no bright cube lies
      // outside the group.
      EXPECT_EQ(hit->Count(), std::ranges::count(step.Positions(), "S", &TutorialPosition::type)) << game.Board();
    }
  }

  // Shows that a finished lesson has let go of the game: no step is left, the hand is hidden, and
  // board, boosters and settings answer to taps.
  void ExpectFreePlay() {
    ASSERT_TRUE(Level().Tutorials().empty()) << game.Board();
    ASSERT_TRUE(Await([&] { return RunningLevel::IsSettled() && Level().TakesTaps(); })) << game.Board();
    EXPECT_EQ(game.Problems(), "");
    EXPECT_FALSE(Level().hand->SceneNode()->IsActive());

    // Gives the player one booster of the kind whose button is tapped below.
    Game::Instance().SimpleBoosterCollection()->AddBooster(1, 1);
    game.Frames(40);  // the footer comes
    const IngameFooterBehaviour& footer = *Level().FooterSinglePlayer();
    game.TapAt(Canvas::PixelsOf(footer.ButtonOf(1)->Owner()));
    EXPECT_TRUE(Level().boosters.IsAnyRunning()) << "a booster is aimed";
    // Leaves the aiming before the next button is tried.
    PressBack();
    game.TapAt(Canvas::PixelsOf(*footer.Owner().FindBelow("settingsButton")));
    EXPECT_TRUE(Game::Instance().ModalIsVisible()) << "the settings are open";
    PressBack();
    EXPECT_TRUE(Level().TakesTaps());
  }

  void PressBack() {
    Input::FeedBack();
    game.Frames(40);
  }

  LevelPlay& Level() { return game.Level(); }

  TestGame game;
  // The seed comes from GoogleTest, so a run with the same seed rolls the same boards.
  std::mt19937 dice{static_cast<uint32_t>(testing::UnitTest::GetInstance()->random_seed())};
};

// For many boards: --gtest_shuffle --gtest_repeat=50
TEST_F(LessonsTest, EachShowsAllItsStepsAndEndsByItsHandsHints) {
  for (const int position : Positions()) {
    SCOPED_TRACE(Lessons::LevelAt(position));
    ASSERT_NO_FATAL_FAILURE(Begin(position));
    // Walks over a copy, because the level's own list gets shorter as steps are done.
    for (const Tutorial& step : std::vector(Level().Tutorials())) {
      for (int tap = 0; tap < (step.IsBoosterTutorial() ? 2 : 1); ++tap) {  // its button, then its target
        ASSERT_TRUE(Await([] { return Lessons::HandPixels().has_value(); })) << game.Board();
        // The step in progress is at the front. A step that was skipped or did not end shows up
        // here.
        ASSERT_EQ(Level().Tutorials().front().ID(), step.ID());
        if (!step.IsBoosterTutorial()) ExpectOneGroup(step, *Lessons::HandPixels());
        game.Frames(20);
        // Asks for the hand again, since it may have moved during the 20 frames.
        game.TapAt(*Lessons::HandPixels());
      }
    }
    // The result may be ignored: ExpectFreePlay checks first that the list is empty.
    Await([&] { return Level().Tutorials().empty(); });
    ExpectFreePlay();
  }
}

// A special is made where its group was tapped, and what falls in depends on it.
TEST_F(LessonsTest, TheSecondStepIsThereWhicheverBrightCubeWasTapped) {
  for (const int position : {7, 9, 26}) {
    ASSERT_NO_FATAL_FAILURE(Begin(position));
    // The first Begin only serves to learn the bright squares. They are copied because the level
    // is begun again for each of them.
    for (const TutorialPosition& entry : std::vector(Level().CurrentTutorial()->Positions())) {
      SCOPED_TRACE(Lessons::LevelAt(position) + " at " + entry.position.Key());
      ASSERT_NO_FATAL_FAILURE(Begin(position));
      ASSERT_TRUE(Await([] { return Lessons::HandPixels().has_value(); }));
      game.Tap(entry.position);
      ASSERT_TRUE(Await([] { return Lessons::HandPixels().has_value(); })) << game.Board();
      for (const TutorialPosition& next : Level().CurrentTutorial()->Positions()) {
        // A bright square of the second step must not hold a plain group, whichever cube was
        // tapped in the first.
        EXPECT_FALSE(Level().Board().FindTapCubesHit(next.position)->IsGroupOfCubes()) << game.Board();
      }
    }
  }
}

TEST_F(LessonsTest, EachEndsByRandomTaps) {
  const auto anywhere = [&](float size) { return std::uniform_real_distribution<float>(0, size)(dice); };
  for (const int position : Positions()) {
    SCOPED_TRACE(Lessons::LevelAt(position));
    ASSERT_NO_FATAL_FAILURE(Begin(position));
    // The limit turns a lesson that can't be finished into a failure instead of an endless loop.
    // Taps fall anywhere on the screen, not just on the board.
    for (int taps = 0; taps < 20'000 && !Level().Tutorials().empty(); ++taps) {
      game.TapAt({anywhere(Screen::Size().x), anywhere(Screen::Size().y)});
    }
    ExpectFreePlay();
  }
}

}  // namespace
}  // namespace Corvana::Casual
