// Boxes, eaters, hearts and bunnies, in the real game. KindTrialsTest.cpp has what all kinds must stand.
#include <gtest/gtest.h>

#include "board/WhorlBoard.h"
#include "foundation/Game.h"
#include "hits/Strikes.h"
#include "level/screens/ScreenOutOfMovesBehaviour.h"
#include "level/states/StateLevelFinishExecuteSpecials.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class ActingBlockersTest : public testing::Test, public ILevelPlayObserver {
 protected:
  ActingBlockersTest() { game.Level().Attach(*this); }
  void OnGameFinished(bool isWon) override { ends += isWon ? "won " : "lost "; }

  // Rows with "," between them; a letter stands for a long tag. Three rows of cubes lie on top.
  void Play(const std::string& settings, const std::string& rows) {
    const std::map<char, std::string> tags{{'B', "chocolateBox"},
                                           {'o', "chocolateBox_chocolate"},
                                           {'H', "breakableHeart"},
                                           {'>', "bunnyMechanic_Right"},
                                           {'<', "bunnyMechanic_Left"},
                                           {'}', "batteryBunnyMechanic_Right"},
                                           {'W', "choco-3"},
                                           {'a', "chocolateEater-1"},
                                           {'b', "chocolateEater-2"},
                                           {'c', "chocolateEater-3"},
                                           {'d', "chocolateEater-4"},
                                           {',', "\n"}};
    // The width comes from the first row. "B11B4" has no comma, so find gives npos and min falls
    // back on the size, 5.
    const std::string cubes = std::string(std::min(rows.find(','), rows.size()), '.') + ",";
    std::string text = "refill 2 3 4\nstars 1 90000 90001\n" + settings + "\nboard\n";
    // The top row is written first, so the added cubes don't shift the rows of a test: its last
    // row stays row 0, and in "ooooo,B.ab.,..cd." the chocolates lie in row 2.
    for (const char letter : cubes + cubes + cubes + rows) {
      text += letter == ',' ? "\n" : "  " + (tags.contains(letter) ? tags.at(letter) : std::string(1, letter));
    }
    game.Play(text + "\n");
  }
  // Strikes within one frame, each with an id of its own, as if by separate specials. A cell may
  // be named twice; its piece is looked up anew each time.
  void StrikeCells(std::initializer_list<BoardPosition> cells) {
    for (const BoardPosition cell : cells) Strike(*Board().GetPiece(cell), ++specialId);
    game.Level().BoardProcessor().ResumeBoardProcessing();
  }
  void Rest() {
    game.Frames(300);
    ASSERT_EQ(game.Problems(), "") << game.Board();
  }
  WhorlBoard& Board() const { return game.Level().Board(); }
  int Count(std::string_view tag) const { return static_cast<int>(Board().GetPiecesOfTag(tag).size()); }
  int Remaining() const { return game.Level().LevelVersion()->LevelTarget()->Targets().at(0).remaining; }
  // Goes by the ending of the tag, so battery bunnies show as well. Each cell of the row must hold
  // a piece, so call it on a board at rest.
  std::string BunniesInRow(int row) const {
    std::string letters;
    for (int column = 0; column < Board().Columns(); ++column) {
      const std::string& tag = Board().GetPiece({row, column})->Tag();
      letters += tag.ends_with("_Right") ? '>' : tag.ends_with("_Left") ? '<' : '.';
    }
    return letters;
  }

  std::string ends;
  int specialId = 500;
  // Declared last, so it is destroyed first: ends is still there if the level reports a result
  // while it goes down.
  TestGame game;
};

TEST_F(ActingBlockersTest, BoxesThrowOntoCubesThatStayWhereTheyAre) {
  Play("moves 30\ntarget chocolateGenerator 5", "B11B4");
  // Columns 1 and 2 lie between the boxes, so one tap hits both and two chocolates come.
  game.Tap({0, 1});
  EXPECT_FALSE(game.Level().TakesTaps());
  Rest();
  ASSERT_EQ(Count("chocolateBox_chocolate"), 2);
  for (const PieceWhorl* chocolate : Board().GetPiecesOfTag("chocolateBox_chocolate")) {
    EXPECT_TRUE(chocolate->Column() != 1 && chocolate->Column() != 2);
  }
  StrikeCells({{0, 0}, {0, 0}});
  EXPECT_FALSE(Board().IsLocked()) << "after a special it waits for the board to settle, and owes one";
  Rest();
  EXPECT_EQ(Count("chocolateBox_chocolate"), 3);
}

TEST_F(ActingBlockersTest, InATutorialTwoBoxesDoNotThrowOntoOneCell) {
  Play("moves 30\ntarget chocolateGenerator 5\ntutorial\n  step S 0.1 0.2\n  step S 0.6 0.5", "B11B455");
  ASSERT_TRUE(game.Level().IsTutorial());
  // The tap lies beside both boxes, as in the test above, but here just one chocolate comes of it.
  game.Tap({0, 1});
  Rest();
  EXPECT_EQ(Count("chocolateBox_chocolate"), 1);
  EXPECT_EQ(Board().GetPiece({0, 4})->Tag(), "chocolateBox_chocolate");
}

TEST_F(ActingBlockersTest, AnEaterTakesFiveAndTheSixthIsCounted) {
  Play("moves 30\ntarget chocolateGenerator 3\ntarget chocolateEater", "oooooo,B.ab..,..cd..");
  // Six chocolates are struck in row 2, and two parts of the eater with them. Five go into the
  // eater; the sixth lowers the target that is named first, which Remaining reads, from 3 to 2.
  StrikeCells({{2, 0}, {2, 1}, {2, 2}, {2, 3}, {2, 4}, {2, 5}, {1, 2}, {0, 3}});
  game.Frames(55);
  const auto pause = game.Level().Pause();
  game.Frames(100);
  EXPECT_EQ(Count("chocolateEater-1"), 1) << "a pause holds it";
  EXPECT_EQ(Remaining(), 2);
}

TEST_F(ActingBlockersTest, AFullEaterScoresOnceAndLeavesItsCells) {
  Play("moves 30\ntarget chocolateEater\ntarget chocolateGenerator 9", "ooooo,B.ab.,..cd.");
  StrikeCells({{2, 0}, {2, 1}, {2, 2}, {2, 3}, {2, 4}});
  Rest();
  EXPECT_EQ(game.Level().GetLevelTarget("chocolateEater", false)->Remaining(), 0);
  EXPECT_EQ(game.Level().LocalPlayer().Score(), 1000);
  EXPECT_EQ(Count("chocolateEater-part"), 0);
}

TEST_F(ActingBlockersTest, AnEaterThatIsFilledWhileTheNextLevelComesDoesNotLockIt) {
  Play("moves 30\ntarget chocolateEater", "ooooo,B.ab.,..cd.");
  StrikeCells({{2, 0}, {2, 1}, {2, 2}, {2, 3}, {2, 4}});
  // After 44 frames the eater isn't done yet, and Play replaces the level under it. Rest then
  // checks that nothing of it troubles the new one.
  game.Frames(44);
  Play("moves 30\ntarget 1 9", "11345");
  Rest();
}

TEST_F(ActingBlockersTest, AHeartBreaksOnceHoweverOftenItIsHit) {
  Play("moves 30\ntarget breakableHeart", "11H45");
  game.Tap({0, 0});
  game.Frames(10);
  // The group beside the heart hit it 10 frames earlier, so this strike comes on top of that one.
  // Still only two halves may come of it.
  StrikeCells({{0, 2}});
  Rest();
  EXPECT_EQ(Count("breakableHeart"), 0);
  ASSERT_EQ(Count("breakableHeart_halfHeart"), 2);
  EXPECT_TRUE(game.Level().TakesTaps());
  StrikeCells({Board().FindFirstPieceWithTag("breakableHeart_halfHeart")->Position()});
  Rest();
  EXPECT_EQ(Remaining(), 1);
}

TEST_F(ActingBlockersTest, BunniesTakeTurns) {
  // In ">>234" the bunny in column 1 moves to 2, and only then the one behind it to 1. In "<<234"
  // the first leaves at the edge and the second takes column 0.
  const std::pair<std::string, std::string> cases[] = {
      {"2><34", ".<>.."},  // they change places once
      {"2>3<4", ".><.."},  // the second to hear takes the piece between
      {">>234", ".>>.."},  // the one behind waits
      {"2>>W4", ".>>.."},  // in place at the wall; the other then hops over it
      {"<<234", "<...."},  // one leaves
  };
  for (const auto& [row, after] : cases) {
    Play("moves 30\ntarget bunny", row);
    for (int column = 0; column < 5; ++column) {
      // Struck from left to right with no frame between, so the right-hand bunny is the second to
      // hear: in "2>3<4" the one in column 3, which hops to 2.
      if (row[column] == '<' || row[column] == '>') StrikeCells({{0, column}});
    }
    Rest();
    EXPECT_EQ(BunniesInRow(0), after) << row;
  }
}

TEST_F(ActingBlockersTest, ABunnyWaitsUntilABrokenHeartIsGone) {
  Play("moves 30\ntarget bunny\ntarget breakableHeart", "34115,2>H34");
  // No frame passes between strike and tap, so the heart below the tapped cubes still blocks the
  // way. The bunny must hop to column 2 once that cell is free.
  StrikeCells({{0, 1}});
  game.Tap({1, 2});
  Rest();
  EXPECT_EQ(BunniesInRow(0), "..>..");
  EXPECT_EQ(Count("breakableHeart"), 0);
}

TEST_F(ActingBlockersTest, ABatteryBunnyHopsOnceForThreeHitsAndMore) {
  Play("moves 30\ntarget batteryBunny", "}2342");
  StrikeCells({{0, 0}, {0, 0}});
  Rest();
  EXPECT_EQ(BunniesInRow(0), ">....");
  // That makes four hits, one more than a hop takes. If the fourth were kept, the next two would
  // make three and the bunny would hop again.
  StrikeCells({{0, 0}, {0, 0}});
  Rest();
  EXPECT_EQ(BunniesInRow(0), ".>...");
  StrikeCells({{0, 1}, {0, 1}});
  Rest();
  EXPECT_EQ(BunniesInRow(0), ".>...") << "the hop emptied its battery";
}

TEST_F(ActingBlockersTest, TheLastMoveEndsTheLevelOnceAndAfterTheFlight) {
  // Each tap clears columns 1 and 2 and so hits the blocker in column 0. The bunny leaves at the
  // edge and wins; breaking the heart or making a chocolate doesn't fulfil the target, so those
  // two lose.
  const std::tuple<std::string, std::string, std::string> cases[] = {
      {"bunny", "<1145", "won "}, {"breakableHeart", "H1145", "lost "}, {"chocolateGenerator 1", "B1145", "lost "}};
  for (const auto& [target, row, end] : cases) {
    Play("moves 1\ntarget " + target, row);
    ends.clear();
    game.Tap({0, 1});
    game.Frames(50);
    EXPECT_EQ(game.Level().Phase(), LevelPhase::Turn) << row;
    game.Frames(600);
    game.Level().screens.outOfMovesNew->OnClickButtonGiveUp();  // if more moves are offered
    game.Frames(100);
    EXPECT_EQ(ends, end) << row;
    EXPECT_FALSE(Board().IsLocked() || game.Level().IsLocked()) << row;
  }
}

TEST_F(ActingBlockersTest, TheChocolateOfTheLastMoveStillFillsItsEater) {
  Play("moves 1\ntarget chocolateEater", "oooo5,WWWWW,11oab,WWWcd");
  // Four of the five chocolates go in before the only move is made. The tap then hits the fifth,
  // at {1, 2}, and the level may not be lost while that one flies.
  StrikeCells({{3, 0}, {3, 1}, {3, 2}, {3, 3}});
  Rest();
  game.Tap({1, 0});  // nothing falls, so the board has settled long before the chocolate arrives
  game.Frames(600);
  EXPECT_EQ(ends, "won ");
}

TEST_F(ActingBlockersTest, TheBonusWaitsForTheEaterThatItFills) {
  Play("moves 1\ntarget 1 2", "11345,WWWWW,ooooo,WWWab,WWWcd");
  game.Tap({4, 0});
  while (game.Level().Phase() != LevelPhase::WinBonus) game.Frames(1);
  // The level is already won by its two cubes. The chocolates that fill the eater are struck only
  // in this state of the bonus, and the level must still end once and unlocked.
  while (!dynamic_cast<StateLevelFinishExecuteSpecials*>(Game::Instance().StateMachine().GetCurrentState())) {
    game.Frames(1);
  }
  StrikeCells({{2, 0}, {2, 1}, {2, 2}, {2, 3}, {2, 4}});
  game.Frames(600);
  EXPECT_EQ(ends, "won ");
  EXPECT_EQ(Count("chocolateEater-1"), 0);
  EXPECT_FALSE(game.Level().IsLocked());
}

}  // namespace
}  // namespace Corvana::Casual
