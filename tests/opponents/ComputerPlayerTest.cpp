/*
 * Lets a computer player move in a running level and checks when it moves, what it picks and what
 * it leaves behind. Where a player is needed, the test installs its factory in the level before it
 * plays a board. It then runs frames until a move is counted or a limit is reached, and reads the
 * outcome from the level or from an attached observer. The last two tests use HiddenBoardProcessor
 * directly, which tries moves on the board and takes them back.
 */
#include <set>

#include "engine/Frame.h"
#include "engine/base/Callback.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "opponents/MoveGeneratorAI.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {

class ComputerPlayerTest : public testing::Test {
 protected:
  // The factory is called later, so it captures foreSight by value. It ignores the player it is
  // given and makes the same trainer each time.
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
  // At 60 frames a second this is 2 seconds. The 30 frames below make it 2.5, and then the first
  // move is due.
  game.Frames(120);
  EXPECT_EQ(game.Level().TurnMoveCount(), 0) << "2.5 seconds haven't passed";
  game.Tap({0, 0});
  EXPECT_EQ(game.Level().TurnMoveCount(), 0) << "it isn't the finger's turn";
  game.Frames(30);
  EXPECT_EQ(game.Level().TurnMoveCount(), 1);
  // The limit keeps a player that stops moving from hanging the test.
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
  // The listener ends with this function but the game lives on in the fixture, so it has to be
  // detached before.
  game.Level().Detach(listener);
  game.Frames(200);
}

// Only the two ones form a group, so the first move is known in advance.
constexpr std::string_view kOnePair = "moves 5\nrefill 4\nstars 100000 200000 300000\nboard\n  1 1 2\n";

TEST_F(ComputerPlayerTest, TheLevelWaitsUntilItsMoveIsRegistered) {
  struct Listener : ILevelPlayObserver {
    std::string heard;
    void OnBeforeTurnEnded() override { heard += "settled "; }
    void OnMove(const Hit&) override { heard += "move "; }
  };
  // Static because it stays attached: the game is a fixture member and outlives the locals of a
  // test.
  static Listener listener;
  LetItPlay();
  game.Play(kOnePair);
  game.Level().Attach(listener);
  while (game.Level().TurnMoveCount() == 0) game.Frames(1);
  // If the end of the turn were announced before the move, this would read "settled move ".
  EXPECT_EQ(listener.heard, "move ");
}

// Who meets one, since the game server can't be asked, has never been measured, and couldn't win.
TEST_F(ComputerPlayerTest, AGuestPlaysAnythingWhereOthersThink) {
  // The settings outlive the test, so its last line switches this off again.
  AppSettings::AddInstalled(Data::Members{{"opponentsByStrength", true}});
  struct Listener : ILevelPlayObserver {
    std::set<int> colours;
    void OnMove(const Hit& hit) override { colours.insert(hit.PieceColor()); }
  };
  for (const bool isGuest : {false, true}) {
    game.Level().makeMoveGenerator = [isGuest](const GameSparksPlayer&) {
      GameSparksPlayer player("AIFalse");
      player.SetForeSight(10);
      player.SetPlaysAnything(isGuest);
      return std::make_unique<MoveGeneratorAI>(player);
    };
    Listener listener;
    // There are four groups to tap, one of each colour from 1 to 4. Ten random picks will hardly
    // all have the same colour, while the thinking player must choose the same one in all ten
    // games.
    for (int time = 0; time < 10; ++time) {
      game.Play("moves 1\nrefill 5\nstars 100000 200000 300000\nboard\n  1 1 1 1 1 2\n  3 3 4 4 3 2\n");
      game.Level().Attach(listener);
      while (game.Level().TurnMoveCount() == 0) game.Frames(1);
      game.Level().Detach(listener);
    }
    EXPECT_EQ(listener.colours.size() > 1, isGuest);
  }
  AppSettings::AddInstalled(Data::Members{{"opponentsByStrength", false}});
}

// It detaches from the level's move finder as it goes, so that must still be there.
TEST_F(ComputerPlayerTest, TheGameCanBeClosedWhileItPlays) {
  struct WatchedPlayer : MoveGeneratorAI {
    using MoveGeneratorAI::MoveGeneratorAI;
    // Members still exist while the destructor's body runs, so the callback can be called here. An
    // empty std::function would throw, so the factory sets it before it hands the player over.
    ~WatchedPlayer() override { onDestroyed(); }
    std::function<void()> onDestroyed;
  };
  bool wentBeforeTheMoveFinder = false;
  game.Level().makeMoveGenerator = [&](const GameSparksPlayer& player) {
    auto watched = std::make_unique<WatchedPlayer>(player);
    // The callback is tied to the move finder: if that goes first, the flag stays false and the
    // test fails.
    watched->onDestroyed = WhileAlive(&game.Level().MoveFinder(), [&] { wentBeforeTheMoveFinder = true; });
    return watched;
  };
  game.Play(kOnePair);
  while (game.Level().TurnMoveCount() == 0) game.Frames(1);
  Frame::Clear();
  Game::Reset();
  EXPECT_TRUE(wentBeforeTheMoveFinder);
}

TEST_F(ComputerPlayerTest, FindsAnotherMoveWhenItsPieceIsGone) {
  LetItPlay();
  game.Play(kOnePair);
  while (!game.Level().IsLocked()) game.Frames(1);
  // Both ones are struck away before the player's move is counted. Fours refill their places, and
  // 4 4 2 has a pair to tap again.
  RunningLevel::Strike({0, 0});
  RunningLevel::Strike({0, 1});
  game.Frames(200);
  EXPECT_GT(game.Level().TurnMoveCount(), 0);
}

TEST_F(ComputerPlayerTest, KnowsWhatAMoveIsWorth) {
  // In a sum like 1 + 1 + 6, the first 1 is the tapped cube, the second is the special in its
  // group, and the rest is what that special hits: for the horizontal blast, the six twos in its
  // row.
  const struct {
    std::string board;
    int impact;
  } cases[] = {{"1 1 2", 2},
               {"1 1 1 1 1 2", 5},  // the tapped one stays, and counts
               {"1 3 3 3 3 3 3\n  piece1-blast-horizontal 2 2 2 2 2 2", 1 + 1 + 6},
               {"2 2 2 3\n  2 piece1-bomb 2 3\n  2 1 crateBlocker 3", 1 + 1 + 6},
               {"1 2 1\n  3 piece1-superCooled 2\n  3 1 2", 1 + 1 + 2},
               {"alienBlocker 2\n  alienBlocker 3\n  1 2\n  1 3", 2 + (4 - 2) * 3}};
  AppSettings::Current().onlyUnCubedSpecials = false;
  for (const auto& c : cases) {
    game.Play("moves 5\nrefill 4\nstars 100000 200000 300000\nboard\n  " + c.board + "\n");
    const WhorlBoard& board = game.Level().Board();
    const BoardPosition tap = board.GetPiecesOfColor(1).at(0)->Position();
    MoveMessage move{.hit = *board.FindTapCubesHit(tap)};
    move.hit.SetTapPosition(tap);
    const std::string before = game.Board();
    EXPECT_EQ(HiddenBoardProcessor().GetMoveImpact(move), c.impact) << c.board;
    // The move was only tried, so each piece must be back. Problems is appended so that anything
    // it reports breaks the comparison, too.
    EXPECT_EQ(game.Board() + game.Problems(), before);
  }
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
  // The group is looked up anew in each call, so the second try starts from the board that the
  // first one left.
  const auto tryFirstGroup = [&] {
    Hit group = game.Level().Board().GetGroupsByType(2).at(0);
    group.SetTapPosition(group.Pieces().back().position);
    return hidden.RemoveMatchUpdateBoard({.hit = group});
  };
  const RemoveMatchResult* first = tryFirstGroup();
  ASSERT_TRUE(first);
  EXPECT_EQ(first->points, 2) << "two crates";
  EXPECT_NE(game.Board(), before);
  ASSERT_TRUE(tryFirstGroup());
  // Two moves were tried, so it takes two rollbacks. The result is true only when the board is
  // back at its start.
  EXPECT_FALSE(hidden.RollbackMatch()) << "one is left";
  EXPECT_TRUE(hidden.RollbackMatch());
  EXPECT_EQ(game.Board(), before);
  EXPECT_EQ(game.Problems(), "");
}

}  // namespace Corvana::Casual
