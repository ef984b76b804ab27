/*
 * Checks what loading a level sets up and what it clears away. The tests start one level after
 * another in the same game, then look at nodes, open pop-ups, stars, seconds and the running
 * challenge to see what belongs to the new level and what was left by the old one. One test looks
 * only at the camera and a gauge, without playing.
 */
#include <gtest/gtest.h>

#include "board/GameWorldMaskBehavior.h"
#include "data/database/DataAdapter.h"
#include "foundation/Game.h"
#include "foundation/PopUp.h"
#include "foundation/animation/LoadingGauge.h"
#include "level/loading/StateLevelSetup.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class LevelLoaderTest : public testing::Test {
 protected:
  TestGame game;
};

TEST_F(LevelLoaderTest, AFeaturesStepRunsForEachLevelAndWhatItMadeEndsWithIt) {
  LevelPlay& level = game.Level();
  std::vector<Ref<Node>> made;
  // Added once but run for each load, so two levels make two nodes. The first goes with its
  // level's container and its Ref turns empty.
  level.Loader().AddStep(LevelLoadStage::Board, [&] {
    EXPECT_GT(level.Board().Rows(), 0) << "after the stage's own steps";
    made.emplace_back(&Node::Make("footer", &level.Loader().ContainerUI2()));
  });
  game.Play(kTwoPairs);
  game.Play(kTwoPairs);
  ASSERT_EQ(made.size(), 2u);
  EXPECT_FALSE(made[0]);
  EXPECT_TRUE(made[1]);
  EXPECT_TRUE(level.maskWorld->GetSquareMask({0, 0}));
}

TEST_F(LevelLoaderTest, PopUpsLeftOpenAtHomeDoNotCountInTheLevel) {
  PopUp forgotten(Node::Make("forgotten").Add<StepletExecuterBehaviour>());
  forgotten.Show();
  game.Play(kTwoPairs);
  EXPECT_EQ(Game::Instance().VisibleModalCount(), 0);
}

TEST_F(LevelLoaderTest, TheGamesOwnCameraIsFittedAndABarCanStandInItsWorld) {
  const CameraUtil& camera = Game::Instance().CameraUtil();
  // The lower edge lies at -6.4 and the view is 12.8 high, so the world's origin is at half the
  // height.
  EXPECT_FLOAT_EQ(camera.ScreenBounderyLowerRight().y, -6.4f);
  EXPECT_NEAR(camera.PerspectiveCamera()->Edges().height, 12.8, 1e-2);

  Node& container = Node::Make("container");
  LoadingGauge gauge(0, 10, container, false);
  gauge.SetValue(5, false);
  // 5 on a scale from 0 to 10 fills half of the bar.
  EXPECT_EQ(container.FindBelow("Fill")->Scale().x, 0.5f);
}

TEST_F(LevelLoaderTest, SecondsAndStarsBeginAnewWithEachLevel) {
  game.Play(kTwoPairs);
  game.Frames(140);
  EXPECT_EQ(game.Level().GetSecondsSinceStartGame(), 3);
  game.Level().ForceCompleteLevel();
  game.Level().EndGame();
  EXPECT_EQ(game.Level().StarsWon(), 3);
  game.Play(kTwoPairs);
  EXPECT_EQ(game.Level().StarsWon(), 0);
  EXPECT_EQ(game.Level().GetSecondsSinceStartGame(), 0);
}

TEST_F(LevelLoaderTest, ALevelReadFromTheStoreTakesTheRunningOnesPlace) {
  game.Play(kTwoPairs);
  // Only the GUID is kept; the level itself has to come back through the store's callback. Its 7
  // moves show that it has really replaced the running one.
  const std::string other = RunningLevel::Store("moves 7\nrefill 4\nstars 1 2 3\nboard\n  1 1\n")->levelVersionGUID;
  auto store = Game::Instance().DataAdapter()->LevelVersionStore();
  store.Load(Guid::Parse(other), StateLevelSetup::LoadLevelVersionCallBack);
  EXPECT_EQ(game.Level().Challenge().levelVersionGUID, other);
  EXPECT_EQ(game.Level().MovesRemainingInTurn(), 7);
  store.Load(Guid(), StateLevelSetup::LoadLevelVersionCallBack);
  EXPECT_EQ(game.Level().Challenge().levelVersionGUID, other) << "there is no such level";
}

}  // namespace
}  // namespace Corvana::Casual
