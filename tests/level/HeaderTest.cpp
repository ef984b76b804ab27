#include <gtest/gtest.h>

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

}  // namespace Corvana::Casual
