#include <gtest/gtest.h>

#include "data/levels/LevelVersion.h"
#include "engine/assets/Library.h"
#include "engine/input/Input.h"
#include "foundation/SceneNodeFactory.h"
#include "level/effects/MultiplierMessageBehaviour.h"
#include "level/effects/PointTrailBehaviour.h"
#include "level/effects/ScoreMessageBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {

TEST(LevelTargetTest, ATargetCountsItsPiecesOnTheBoard) {
  TestGame game;
  const auto remaining = [&](const std::string& target) {
    game.Play("moves 9\nrefill 3 4\nstars 1 2 3\ntarget " + target +
              "\nboard\n  1 2 choco-1 choco-2-4\nsquares\n  gift gift . .");
    return game.Level().LevelVersion()->LevelTarget()->Targets()[0].remaining;
  };
  EXPECT_EQ(remaining("3 7"), 7) << "of a colour, as many as the level says";
  EXPECT_EQ(remaining("chocolate 0"), 2);
  EXPECT_EQ(remaining("gift 9"), 2);
}

TEST(LevelTargetTest, WallsAreShownInTheColourThatAllOfThemHave) {
  TestGame game;
  const std::pair<std::string, std::string> kCases[] = {{"choco-1 choco-3", "target-brickwall-neutral"},
                                                        {"choco-1-4 choco-2-4", "target-brickwall-4"},
                                                        {"choco-1-2 choco-1-3", "target-brickwall-colored"},
                                                        {"choco-1 choco-1-3", "target-brickwall-colored"}};
  for (const auto& [walls, icon] : kCases) {
    game.Play("moves 9\nrefill 3 4\nstars 1 2 3\ntarget chocolate\nboard\n  1 2 " + walls);
    const LevelVersion& version = *game.Level().LevelVersion();
    EXPECT_EQ(LevelTargetBehaviour::GetTargetSprite(version.LevelTarget()->Targets()[0], version),
              Library::Require<Sprite>(icon))
        << walls;
  }
}

TEST(IngameHeaderTest, TheGaugeLightsEveryStarThatTheScorePasses) {
  TestGame game;
  game.Play("moves 9\nrefill 3 4\nstars 100 200 300\ntarget 1 99\nboard\n  1 2 1 2\n  3 4 3 4");
  const Node& header = game.Level().HeaderSinglePlayer()->Owner();
  const auto isLit = [&](const char* star) { return header.FindBelow(star)->Get<Animator>()->CurrentState() == "On"; };
  game.Level().AddPoints(true, 210);
  game.Frames(30);
  EXPECT_TRUE(isLit("star1") && isLit("star2"));
  EXPECT_FALSE(isLit("star3"));
  EXPECT_NEAR(header.FindBelow("fill")->Get<Image>()->fillAmount, 210 / 350.4, 0.001);
}

TEST(IngameHeaderTest, StarsOfNearScoresStandApartAndAreReachedAllTheSame) {
  TestGame game;
  game.Play("moves 9\nrefill 3 4\nstars 280 290 300\ntarget 1 99\nboard\n  1 2 1 2\n  3 4 3 4");
  const Node& header = game.Level().HeaderSinglePlayer()->Owner();
  const auto placeOf = [&](const char* star) { return header.FindBelow(star)->GetBox()->place.x; };
  EXPECT_GE(placeOf("star3") - placeOf("star2"), 60);
  EXPECT_GE(placeOf("star2") - placeOf("star1"), 60);
  game.Level().AddPoints(true, 290);
  game.Frames(30);
  const Node& fill = *header.FindBelow("fill");
  EXPECT_NEAR(fill.Get<Image>()->fillAmount * fill.Size().x, placeOf("star2"), 3);
}

TEST(IngameHeaderTest, WhereTheFriendTakesHeightTheSidesTakeTheWidth) {
  TestGame game;
  game.Play("moves 9\nrefill 3 4\nfriend\nstars 1 2 3\nboard\n  1 1 2");
  const Node& room = *game.Level().HeaderSinglePlayer()->Owner().FindBelow("room");
  const Node &left = *room.FindBelow("left"), &gauge = *room.FindBelow("gauge");
  EXPECT_LT(room.Scale().x, 0.8f);
  EXPECT_GT(left.Scale().x * room.Scale().x, 0.9f);
  EXPECT_LE(left.Scale().x * left.Size().x, (room.Size().x - gauge.Size().x) / 2 + 1) << "and leave it to the gauge";
}

TEST(IngameHeaderTest, ThreeQuickTapsBesideTheBoardSkipTheLevel) {
  TestGame game;
  game.Play("moves 9\nrefill 3 4\nstars 100 200 300\ntarget 1 99\nboard\n  1 1 2");
  const auto tapThrice = [&](int framesApart) {
    for (int i = 0; i < 3; ++i) {
      Input::FeedDown({360, 1100});
      game.Frames(1);
      game.Level().HeaderSinglePlayer()->SkipGameplay();
      Input::FeedUp({360, 1100});
      game.Frames(framesApart - 1);
    }
  };
  tapThrice(25);
  EXPECT_FALSE(game.Level().LevelGoalIsReached());
  tapThrice(10);
  EXPECT_TRUE(game.Level().LevelGoalIsReached());
}

// A win's moves become rockets, and a lightning makes many specials: their numbers must not hide what they do.
TEST(BoardEffectsTest, NumbersOfQuickShotsLeaveTheBoardInSight) {
  TestGame game;
  constexpr const char* kFarAway = "900000 900001 900002";
  const struct {
    std::string pair, stars;
    float most;  // in numbers of full size
  } kCases[] = {{"specialBomb 1", "1 2 3", 3},
                {"specialLightning1 specialBlastVertical", kFarAway, 8},
                {"specialLightning1 specialBomb", kFarAway, 8}};
  for (const auto& [pair, stars, most] : kCases) {
    game.Play("moves 20\nrefill 1 2 3 4 5\nstars " + stars +
              "\nboard\n  1 2 3 1 2 3 1 2 3\n  2 3 1 2 3 1 2 3 1\n  3 1 2 3 1 2 3 1 2\n  1 2 3 1 2 3 1 2 3\n  2 3 1 " +
              pair + " 1 2 3 1\n  3 1 2 3 1 2 3 1 2\n  1 2 3 1 2 3 1 2 3\n  2 3 1 2 3 1 2 3 1\n");
    game.Tap({3, 3});
    float seen = 0;
    for (int i = 0; i < 800; ++i) {
      game.Frames(1);
      float now = 0;
      game.Level().ContainerWorld().Each<ScoreMessageBehaviour>(
          [&](const ScoreMessageBehaviour& number) { now += number.Owner().Scale().x * number.Owner().Scale().x; });
      seen = std::max(seen, now);
    }
    EXPECT_LT(seen, most) << pair;
  }
}

TEST(BoardEffectsTest, APointTrailHoldsTheTurnUntilItsPointsHaveArrived) {
  TestGame game;
  game.Play("moves 9\nrefill 3 4\nstars 100 200 300\nboard\n  1 1 2");
  PieceWhorl& cube = *game.Level().Board().GetPiece({0, 0});
  cube.SetMultiplier(2);
  SceneNodeFactory::Spawn("PointTrailMultiplier").Get<PointTrailBehaviour>()->DeliverPoint(cube);
  Node& message = SceneNodeFactory::Spawn("multiplierMessage");
  Hit hit = *game.Level().Board().FindTapCubesHit({0, 0});
  hit.ForceMultiplier(2);
  message.Get<MultiplierMessageBehaviour>()->ShowHide(hit, false);
  game.Frames(30);
  EXPECT_EQ(message.GetBelow<Label>()->text, "X2");
  EXPECT_TRUE(game.Level().IsLocked());
  game.Frames(70);
  EXPECT_EQ(game.Level().LocalPlayer().Score(), 2);
  EXPECT_FALSE(game.Level().IsLocked());
  EXPECT_EQ(SceneNodeFactory::PoolSize("PointTrailMultiplier"), 32);
  EXPECT_EQ(SceneNodeFactory::PoolSize("multiplierMessage"), 5);
}

}  // namespace Corvana::Casual
