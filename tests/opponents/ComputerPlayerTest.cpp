#include "opponents/MoveGeneratorAI.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {

class ComputerPlayerTest : public testing::Test {
 protected:
  void LetItPlay(float foreSight = 10) {
    game.Level().makeMoveGenerator = [foreSight](const GameSparksPlayer&) {
      GameSparksPlayer trainer("AI");
      trainer.SetForeSight(foreSight);
      return std::make_unique<MoveGeneratorAI>(trainer);
    };
  }
  TestGame game;
};

TEST_F(ComputerPlayerTest, LooksForAMomentAndThenPlaysItsMovesToTheEnd) {
  LetItPlay();
  game.Play(R"(
moves 8
refill 1 2 3
stars 100000 200000 300000
squares
  . . . . .
  . . . . .
  . . . . .
  . . . . .
  . . . . .
)");
  game.Frames(120);
  EXPECT_EQ(game.Level().TurnMoveCount(), 0) << "2.5 seconds haven't passed";
  game.Tap({0, 0});
  EXPECT_EQ(game.Level().TurnMoveCount(), 0) << "it isn't the finger's turn";
  game.Frames(30);
  EXPECT_EQ(game.Level().TurnMoveCount(), 1);
  for (int i = 0; i < 5000 && game.Level().IsPlaying(); ++i) game.Frames(1);
  EXPECT_EQ(game.Level().TurnMoveCount(), 8);
}

// The first one is tapped, the second one is beside it; the third one stays.
TEST_F(ComputerPlayerTest, FiresTwoOfManyTouchingSpecialsAsAFingerDoes) {
  LetItPlay();
  game.Play(R"(
moves 1
refill 4 5
stars 100000 200000 300000
board
  4           5           4
  5           4           5
  specialBomb specialBomb specialBomb
)");
  int combos = 0;
  struct Listener : ILevelPlayObserver {
    int* combos = nullptr;
    void OnMove(const Hit& hit) override { *combos = hit.BombCount(); }
  } listener;
  listener.combos = &combos;
  game.Level().Attach(listener);
  for (int i = 0; i < 300 && combos == 0; ++i) game.Frames(1);
  EXPECT_EQ(combos, 2);
  game.Frames(1);
  game.Level().Detach(listener);
  game.Frames(200);
}

TEST_F(ComputerPlayerTest, TriedMovesLeaveTheBoardAsItWas) {
  game.Play(R"(
moves 20
refill 1 2 3
stars 100000 200000 300000
board
  1 2 3            1            2
  1 1 crateBlocker 3            2
  1 . 1            crateBlocker 3
  2 1 1            3            3
squares
  . . . . .
  . . . . .
  . h . . .
  . . . . .
)");
  HiddenBoardProcessor hidden;
  const std::string before = game.Board();
  const auto tryFirstGroup = [&] {
    Hit group = game.Level().Board().GetGroupsByType(2).at(0);
    group.SetTapPosition(group.Pieces().back().position);
    return hidden.RemoveMatchUpdateBoard({.hit = group});
  };
  ASSERT_TRUE(tryFirstGroup());
  EXPECT_NE(game.Board(), before);
  ASSERT_TRUE(tryFirstGroup());
  EXPECT_FALSE(hidden.RollbackMatch()) << "one is left";
  EXPECT_TRUE(hidden.RollbackMatch());
  EXPECT_EQ(game.Board(), before);
  EXPECT_EQ(game.Problems(), "");
}

}  // namespace Corvana::Casual
