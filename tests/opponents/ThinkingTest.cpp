// What the computer player makes of a board.
#include <set>

#include "data/database/DataAdapter.h"
#include "foundation/Game.h"
#include "opponents/MoveSearch.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class ThinkingTest : public testing::Test {
 protected:
  // Takes the rows in one line, from top to bottom, with commas between them: "1 2, 3 4" becomes "
  // 1 2\n  3 4". Positions are {row, column} and count rows from the bottom, so {0, 0} is the 3
  // here.
  void Play(const std::string& rows, int moves = 4) {
    std::string board = "  ";
    for (const char c : rows) board += c == ',' ? std::string("\n ") : std::string(1, c);
    game.Play("moves " + std::to_string(moves) + "\nrefill 5\nstars 100000 200000 300000\nboard\n" + board + "\n");
    before = game.Board();
  }
  // The tapped piece must be a special or part of a group, as the result of the search is used
  // without a check.
  MoveMessage Move(BoardPosition tap) {
    MoveMessage move{.hit = *game.Level().Board().FindTapCubesHit(tap)};
    move.hit.SetTapPosition(tap);
    return move;
  }
  std::vector<MoveMessage> Moves() { return game.Level().MoveFinder().GetAvailableMoves(); }
  // Choosing tries moves on the real board. The text of Problems is appended, so it has to be
  // empty as well.
  void ExpectUntouched() { EXPECT_EQ(game.Board() + game.Problems(), before); }

  TestGame game;
  std::string before;
};

TEST_F(ThinkingTest, SeesWhatAMoveLeavesBehind) {
  const struct {
    std::string board;
    BoardPosition tap;
    MoveResult result;
  } cases[] = {
      {"1 2 3, 4 4 2", {0, 0}, MoveResult::ExecuteMatch},
      {"1 2 3 1 2, 4 4 4 4 4", {0, 4}, MoveResult::ExecuteLongMatch},
      {"1 1 2 3 2, 4 4 1 1 1", {0, 0}, MoveResult::CreateLongMatch},
      {"2 2 3 3 3 3 3, 1 1 2 2 2 4 4", {0, 0}, MoveResult::CreateLongMatch},
      {"specialBomb 2 3, 4 1 2", {1, 0}, MoveResult::ExecuteSpecialMatch},
  };
  // One object serves all the cases, so nothing of one board may linger into the next. In the
  // third case, for example, the fours at the bottom left go, the two ones above them fall beside
  // three others, and five ones lie in a row.
  MoveTrials trials;
  for (const auto& [board, tap, result] : cases) {
    Play(board);
    const MoveSelection seen = trials.GetMoveSelection(Move(tap), tap);
    EXPECT_EQ(seen.result, result) << board << "\n" << seen.ToString();
    ExpectUntouched();
  }
}

TEST_F(ThinkingTest, CountsEachSpecialOnce) {
  Play("specialBlastHorizontal 1 specialBlastHorizontal 2, 3 4 3 4");
  constexpr int kCubes = 2;
  // The tapped rocket counts 1 and the two cubes in its row, and the other rocket that it hits
  // counts the same, which makes 6. The second also reaches the first again, but that adds
  // nothing.
  EXPECT_EQ(MoveTrials().GetMoveImpact(Move({1, 0})), 1 + kCubes + 1 + kCubes) << "two rockets, and no third";
  ExpectUntouched();
}

TEST_F(ThinkingTest, KnowsWhichMovesDisturbEachOther) {
  Play("1 1 2 2, 3 4 3 4, 4 4 1 1");
  // Left is the pair of fours in the bottom row, right the pair of ones beside it, and above the
  // pair of ones in the top row over the fours.
  const Hit left = Move({0, 0}).hit, right = Move({0, 2}).hit, above = Move({2, 0}).hit;
  EXPECT_TRUE(Match1RemovesMatch2(left, above));
  EXPECT_FALSE(Match1RemovesMatch2(above, left)) << "what lies below stays";
  EXPECT_FALSE(Match1RemovesMatch2(right, above));
  // One piece below it is removed, so it falls by one row, from 2 to 1.
  EXPECT_EQ(GetPostMatchCubePosition(*game.Level().Board().GetPiece({2, 0}), left), (BoardPosition{1, 0}));
}

// The pair at the left brings five ones together; the three at the right are worth more at once.
constexpr const char* kPreparesLongMatch = "1 1 3 4 3 4, 2 2 1 1 1 3, 3 4 3 4 5 5";

TEST_F(ThinkingTest, LooksAheadForAsLongAsItsTurnLasts) {
  // Builds the board anew for each choice and returns the colour of the chosen move. The search
  // needs the lists of moves before it starts, and has no move to give until it has looked.
  const auto choose = [&](int moves, float foreSight, bool hasForeSight) {
    Play(kPreparesLongMatch, moves);
    MoveStrategy strategy(foreSight);
    MoveSearch search(strategy);
    strategy.BuildAvailableMoveTypeLists(Moves());
    // Set by hand and not by RollForeSight, so that the choice doesn't depend on a roll.
    strategy.hasForeSight = hasForeSight;
    EXPECT_FALSE(search.ChooseDeepMove()) << "it hasn't looked yet";
    search.Start();
    while (!search.IsCompleted()) search.ProcessFor(1);
    search.ProcessNextAvailableMove();  // there is none
    ExpectUntouched();
    return search.ChooseDeepMove()->hit.PieceColor();
  };
  // Without the twos, the two ones above them fall into the row of the three ones and make five.
  EXPECT_EQ(choose(4, 10, true), 2);
  EXPECT_EQ(choose(1, 10, true), 1) << "with the last move, what it brings at once counts";
  EXPECT_EQ(choose(4, 8, false), 1) << "it doesn't see what a move prepares";
}

TEST_F(ThinkingTest, EveryStrategyHasAMoveOnEveryBoard) {
  for (const int lesson : {1, 2}) Game::Instance().DataAdapter()->PlayerStore().SetCompletedTutorial(lesson);
  for (const std::string board : {"1 1", "specialBomb 2", "specialBomb specialBlastVertical 1, 1 1 1",
                                  "1 1 1 1 1 2, 2 2 2 2 2 1, 3 3 4 4 5 5", "1 1 2 2, 2 1 1 2, 1 2 2 1"}) {
    Play(board);
    for (int foreSight = 1; foreSight <= 10; ++foreSight) {
      MoveStrategy strategy(static_cast<float>(foreSight));
      for (const bool isLesson : {false, true}) {
        // The lists are built again before each choice, so a choice doesn't depend on the one
        // before.
        strategy.BuildAvailableMoveTypeLists(Moves());
        strategy.RollForeSight();
        const MoveMessage move = isLesson ? strategy.ChooseTutorialMove() : strategy.ChooseMove();
        // A move is only playable if the tapped place belongs to its own group.
        EXPECT_TRUE(move.hit.Contains(move.hit.TapPosition())) << board;
      }
    }
    ExpectUntouched();
  }
}

// Or somebody who doesn't think, either, could never win.
TEST_F(ThinkingTest, WhoHasNoForesightPlaysAnything) {
  Play("1 1 1 1 1 2, 3 3 4 4 3 2");
  const auto colours = [&](float foreSight) {
    MoveStrategy strategy(foreSight);
    std::set<int> chosen;
    // There are four groups, one of each colour. If all are equally likely, a hundred draws
    // practically never miss one of them.
    for (int i = 0; i < 100; ++i) {
      strategy.BuildAvailableMoveTypeLists(Moves());
      strategy.RollForeSight();
      chosen.insert(strategy.ChooseMove().hit.PieceColor());
    }
    return chosen;
  };
  EXPECT_EQ(colours(1), std::set<int>{1}) << "the group that makes a special";
  EXPECT_EQ(colours(0), (std::set<int>{1, 2, 3, 4}));
}

TEST_F(ThinkingTest, ItsForesightFollowsTheStrengthThatIsWanted) {
  // The computer's score is set against a local score of 1000 after one full turn of four moves.
  // With 1.2 it is meant to be ahead, with 0.9 a little behind.
  const auto adjusted = [](float foreSight, float wanted, int score) {
    MoveStrategy strategy(foreSight);
    const DuelStanding duel{.movesPerTurn = 4,
                            .movesMade = 4,
                            .score = score,
                            .localTurnsPlayed = 1,
                            .localScore = 1000,
                            .strengthMultiplier = wanted};
    // Asks four times with the same standing, yet the foresight moves by one step at most: 5
    // becomes 6 and not 9.
    for (int move = 0; move < 4; ++move) strategy.AdjustForeSight(duel);
    return strategy.ForeSight();
  };
  EXPECT_EQ(adjusted(5, 1.2f, 900), 6) << "it should win, and loses";
  EXPECT_EQ(adjusted(5, 0.9f, 600), 5) << "it should lose";
  EXPECT_EQ(adjusted(5, 0.9f, 1300), 4);
  // 10 is the upper limit, even for one who loses and should win.
  EXPECT_EQ(adjusted(10, 1.2f, 900), 10);
  EXPECT_EQ(adjusted(0, 0.6f, 200), 1) << "it was taken for too weak";
}

}  // namespace
}  // namespace Corvana::Casual
