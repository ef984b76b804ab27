/*
 * Checks the rules of the board itself: how positions are written, what a tap takes, who hears of
 * a hit, which special a group makes and where, how a shuffle works and how the board is first
 * filled. No test here lets a frame pass; each sets up a board from text, calls it directly and
 * looks at the result. The text begins with the top row, while positions count rows from the
 * bottom.
 */
#include <gtest/gtest.h>

#include "board/PieceSharedBehavior.h"
#include "board/Placeholders.h"
#include "engine/base/Errors.h"
#include "foundation/AppSettings.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Casual {

class BoardTest : public EngineTest {};
using HitTest = BoardTest;

// --- Positions ------------------------------------------------------------------------------------------------------

TEST(BoardPositionTest, KeysAreReadWithAndWithoutQuotesAndRefusedWhenTheyAreNone) {
  EXPECT_EQ(BoardPosition::FromKey("4.7"), (BoardPosition{4, 7}));
  EXPECT_EQ(BoardPosition::FromKey("\"4.12\""), (BoardPosition{4, 12}));
  EXPECT_EQ((BoardPosition{3, 5}.Key()), "3.5");
  // The last one has a row beyond 2147483647, the most a 32-bit number holds. It must be refused,
  // not wrapped round to some other cell.
  for (const char* wrong : {"", "4", "4.", ".7", "4.7.1", "a.b", "4.7x", "99999999999.1"}) {
    EXPECT_THROW(BoardPosition::FromKey(wrong), FormatError) << wrong;
  }
}

TEST(BoardPositionTest, ATilesNameTellsItsPlace) {
  EXPECT_EQ(Square::GetName({2, 4}), "square2:4");
  EXPECT_EQ(Square::GetPositionFromName("square3:12"), (BoardPosition{3, 12}));
  for (const char* wrong : {"Board", "square", "square3", "square3:", "square:4", "circle3:4"}) {
    // Unlike a key, a wrong name is no error here: the answer is just that there is no position.
    EXPECT_EQ(Square::GetPositionFromName(wrong), std::nullopt) << wrong;
  }
}

TEST_F(BoardTest, RefusesCellsAndSizesThatItDoesNotHave) {
  EXPECT_THROW(Board(0, 9), ArgumentError);
  EXPECT_THROW(Board(9, -1), ArgumentError);
  // Would be 10000000000 cells, more than a 32-bit product can hold, so the size has to be checked
  // before it is used.
  EXPECT_THROW(Board(100000, 100000), ArgumentError);
  TestLevel level("1 2, 3 4");
  PieceWhorl& piece = *level.Board().GetPiece({0, 0});
  // Reading outside the board gives null, while placing a piece there throws. The piece must then
  // still know its old cell, so the check comes before any change.
  EXPECT_EQ(level.Board().GetPiece({2, 0}), nullptr);
  EXPECT_THROW(level.Board().SetPiece(piece, {0, 2}), ArgumentError);
  EXPECT_EQ(piece.Position(), (BoardPosition{0, 0}));
}

TEST_F(BoardTest, LiesWhereTheScreenExpectsIt) {
  TestLevel level("1");
  WhorlBoard board(9, 9);
  WhorlBoardView view(board, level.ContainerWorld());
  view.squareSize = 0.77f;
  view.yPositionAdjustment = 0;
  // The nine columns lie evenly around 0, so the first is at -4 * 0.77 = -3.08. The rows lie half
  // a square lower, at -4.5 * 0.77 = -3.465.
  EXPECT_NEAR(view.GetDefaultSquarePosition({0, 0}).x, -3.08, 1e-4);
  EXPECT_NEAR(view.GetDefaultSquarePosition({8, 8}).x, 3.08, 1e-4);
  EXPECT_NEAR(view.GetDefaultSquarePosition({0, 0}).y, -3.465, 1e-4);
  EXPECT_GT(view.GetDefaultPiecePosition({1, 0}).z, view.GetDefaultPiecePosition({0, 0}).z);
}

// --- Taps and groups ------------------------------------------------------------------------------------------------

TEST_F(BoardTest, ATapTakesEverythingOfItsColourThatHangsTogether) {
  TestLevel level("1 1 2, 2 1 2, 1 2 2");
  EXPECT_EQ(level.Board().FindTapCubesHit({2, 0})->Count(), 3);
  EXPECT_EQ(level.Board().FindTapCubesHit({0, 0})->Count(), 1);  // corners don't touch
  EXPECT_EQ(level.Board().FindTapCubesHit({0, 1})->Count(), 4);
  // The covered cube was the only link between the tapped 2 and the two others in the right
  // column, so the group of four shrinks to one.
  level.Board().GetSquare({0, 2})->SetCanCollectPiece(false);
  EXPECT_EQ(level.Board().FindTapCubesHit({0, 1})->Count(), 1);
  // A covered cell and one outside the board both give no hit at all, which is something else than
  // a hit with one piece.
  EXPECT_EQ(level.Board().FindTapCubesHit({0, 2}), std::nullopt);
  EXPECT_EQ(level.Board().FindTapCubesHit({7, 7}), std::nullopt);
}

TEST_F(BoardTest, OfManyTouchingSpecialsATapFiresTwo) {
  TestLevel level("1 specialBlastVertical 1, specialBomb specialBomb specialLightning1, 1 2 1");
  const Hit hit = *level.Board().FindTapCubesHit({1, 1});
  ASSERT_EQ(hit.Pieces().size(), 2u);
  EXPECT_EQ(hit.Pieces()[0].position, (BoardPosition{1, 1}));
  EXPECT_EQ(hit.Pieces()[1].position, (BoardPosition{2, 1}));  // below, above, left, right: the first that is special
  // Count tells all four specials that touch, while the pieces and the counts by kind hold only
  // the two that fire. That is why the lightning is 0 and the second bomb is not counted.
  EXPECT_EQ(hit.Count(), 4);
  EXPECT_EQ(hit.BombCount(), 1);
  EXPECT_EQ(hit.BlastCount(), 1);
  EXPECT_EQ(hit.LightningCount(), 0);
}

// Writes down what it hears.
struct PieceListener : IPieceObserver {
  PieceListener(std::string name, std::string& heard) : name(std::move(name)), heard(heard) {}
  void OnHit(const Hit&, float) override { heard += "hit " + name + " "; }
  void OnAdjacentHit(const Hit&, float) override { heard += "near " + name + " "; }
  std::string name;
  // One text shared by all listeners, so that it also shows the order in which they were told.
  std::string& heard;
};

TEST_F(BoardTest, NeighboursHearOfAHitFirstAndOnlyOnce) {
  TestLevel level("1 2 3 4, 5 6 6 1, 2 3 4 5");
  std::string heard;
  std::vector<std::unique_ptr<PieceListener>> listeners;
  for (int row = 0; row < 3; ++row) {
    for (int column = 0; column < 4; ++column) {
      const BoardPosition position{row, column};
      // Each listener has its own allocation because the board keeps a reference to it, which must
      // stay good when the vector grows.
      listeners.push_back(std::make_unique<PieceListener>(position.Key(), heard));
      level.Board().GetPiece(position)->Attach(*listeners.back());
    }
  }
  const Hit pair = *level.Board().FindTapCubesHit({1, 1});
  level.Board().RaiseOnHit(pair, true);
  // For each struck piece the neighbours come first, in the order above, below, left, right, and
  // then the piece itself. The two struck pieces are not told that they are near each other.
  EXPECT_EQ(heard, "near 2.1 near 0.1 near 1.0 hit 1.1 near 2.2 near 0.2 near 1.3 hit 1.2 ");

  heard.clear();
  level.Board().GetSquare({1, 1})->SetCanCollectPiece(false);  // covered: it neither hears nor tells
  level.Board().RaiseOnHit(pair, true);
  // The whole first half is gone: with the covered piece its neighbours 2.1, 0.1 and 1.0 are left
  // out too. It is not told as a neighbour of 1.2 either.
  EXPECT_EQ(heard, "near 2.2 near 0.2 near 1.3 hit 1.2 ");
}

TEST_F(BoardTest, APieceKnowsEachSpecialThatStruckItInThisMove) {
  TestLevel level("1 2");
  PieceWhorl& piece = *level.Board().GetPiece({0, 0});
  for (const int source : {7, 8}) {
    Hit strike(*level.Board().GetPiece({0, 1}));
    strike.SetSpecialSourceID(source);
    piece.RegisterHit(strike);
  }
  // Both sources must be known, so a later strike may not replace the earlier one.
  EXPECT_TRUE(piece.HasProcessedSpecial(7));
  EXPECT_TRUE(piece.HasProcessedSpecial(8));
  // A new move forgets the strikes, so that the same special may count again.
  piece.OnMove(Hit());
  EXPECT_FALSE(piece.HasProcessedSpecial(7));
}

// --- What a group makes ---------------------------------------------------------------------------------------------

TEST_F(HitTest, TheSizeOfAGroupDecidesItsSpecial) {
  TestLevel level("1");
  const auto expect = [](int size, int color, CubeSymbol symbol) {
    EXPECT_EQ(SymbolOfGroup(size, color), symbol) << size << " cubes of colour " << color;
  };
  expect(4, 1, CubeSymbol::Default);
  expect(5, 1, CubeSymbol::Blast);
  expect(7, 1, CubeSymbol::Bomb);
  expect(9, 1, CubeSymbol::Lightning);
  expect(9, 6, CubeSymbol::Bomb);  // no lightning has the sixth colour
  AppSettings::Current().groupMinimumLightning = AppSettings::kGroupMinumumDisabled;
  // A special that is switched off gives way to the next smaller one instead of to none: nine
  // cubes now make a bomb.
  expect(9, 1, CubeSymbol::Bomb);
  AppSettings::Current().groupMinimumBlast = AppSettings::kGroupMinumumDisabled;
  expect(5, 1, CubeSymbol::Default);
}

TEST_F(HitTest, ALargeGroupGathersInThePlainCubeNextToTheTap) {
  const auto gathersAt = [](const char* board) {
    TestLevel level(board);
    Hit hit;
    for (int row = 0; row < level.Board().Rows(); ++row) {
      // Every piece of the board goes into the hit, so only the kind of the pieces and their
      // distance from the tap decide.
      for (int column = 0; column < level.Board().Columns(); ++column) hit.Add(level.Board().GetPiece({row, column}));
    }
    hit.SetTapPosition({1, 1});
    const auto position = hit.ConsolidationPosition();
    return position ? position->Key() : "nowhere";
  };
  EXPECT_EQ(gathersAt("1 1 1, 1 1 1, 1 1 1"), "1.1");
  // Above is tried first. All four neighbours are plain here and 2.1 wins; on the next board the
  // one above is not plain, and 0.1 below wins over 1.0 on the left.
  EXPECT_EQ(gathersAt("1 1 1, 1 c 1, 1 1 1"), "2.1");
  EXPECT_EQ(gathersAt("1 c 1, 1 c c, 1 1 1"), "0.1");
  EXPECT_EQ(gathersAt("c c 1, c c c, 1 c c"), "2.2");  // one ring farther out
  // The search must go on to the edge of the board: the only plain cube is three columns from the
  // tap.
  EXPECT_EQ(gathersAt("c c c c c, c c c c 1"), "0.4");
  EXPECT_EQ(gathersAt("c c c, c c c, c c c"), "nowhere");
}

// --- Shuffling ------------------------------------------------------------------------------------------------------

TEST_F(BoardTest, AShuffleKeepsThePiecesAndLeavesAMove) {
  for (int seed = 1; seed < 20; ++seed) {
    TestLevel level("1 2 1 2, 2 1 2 #, 1 2 1 2", {.seed = seed});
    ASSERT_FALSE(level.Board().HasMove());
    EXPECT_TRUE(level.Board().Shuffle());
    EXPECT_TRUE(level.Board().HasBeenShuffled());
    EXPECT_TRUE(level.Board().HasMove());
    const std::string text = level.Text();
    // Eleven of the twelve cells hold a cube, the other is a hole. None may be lost or doubled.
    EXPECT_EQ(std::count(text.begin(), text.end(), '1') + std::count(text.begin(), text.end(), '2'), 11);
    for (int column = 0; column < 4; ++column) {
      // The board and the piece each keep the place; the shuffle has to change both.
      EXPECT_EQ(level.Board().GetPiece({0, column})->Position(), (BoardPosition{0, column}));
    }
  }
}

TEST_F(BoardTest, WhenNoDealHasAMoveACubeChangesItsColour) {
  // Five cubes of five colours: however they are dealt, no two alike can touch. The 1 and the 2
  // lie side by side, so one changed colour is enough for a move.
  TestLevel level("1 2 # 3, # # # #, 4 # 5 x");
  EXPECT_TRUE(level.Board().Shuffle());
  EXPECT_TRUE(level.Board().HasMove()) << level.Text();
}

TEST_F(BoardTest, AShuffleThatCannotHelpChangesNothing) {
  // On the first board no two cells touch, on the second there is only one cube and on the third
  // none. New colours would not help on any of them.
  for (const char* hopeless : {"1 # 2, # 3 #, 4 # 5", "x x 1, x x x", "x y, y x"}) {
    TestLevel level(hopeless);
    const std::string before = level.Text();
    EXPECT_FALSE(level.Board().Shuffle());
    EXPECT_FALSE(level.Board().HasBeenShuffled());
    EXPECT_EQ(level.Text(), before);
  }
  // A special alone would otherwise be a move, with no partner needed.
  TestLevel covered("specialBomb # 2");
  covered.Board().GetSquare({0, 0})->SetCanCollectPiece(false);
  EXPECT_FALSE(covered.Board().HasMove()) << "nobody can tap a special under a cloud";
}

// --- Where things are -----------------------------------------------------------------------------------------------

TEST_F(BoardTest, AGapBelongsToTheBoardWhenItsRowGoesOnAtBothSides) {
  TestLevel level("1 # 2 # #");
  const WhorlBoard& board = level.Board();
  // The row has cells on both sides of column 1, but none to the right of column 3, which
  // therefore lies outside like column 5.
  EXPECT_TRUE(board.IsPositionOnBoard({0, 1}));
  EXPECT_FALSE(board.IsPositionOnBoard({0, 3}));
  EXPECT_FALSE(board.IsPositionOnBoard({0, 5}));
}

TEST_F(BoardTest, ARandomCellWithACubeIsOneOrNone) {
  TestLevel level("x x x, x 1 x, x x x");
  FastRandom random(5);
  EXPECT_EQ(level.Board().GetRandomPosition(true, random), (BoardPosition{1, 1}));
  level.Board().RemovePiece({1, 1});
  // With no cube left the search has to end with nothing instead of trying on for ever.
  EXPECT_EQ(level.Board().GetRandomPosition(true, random), std::nullopt);
}

TEST_F(BoardTest, TheSetUpFillsEmptyCellsAndFreesTheOnesKeptFree) {
  TestLevel level(". 1 #, pieceEmpty . .");
  level.Board().SetupBoard();
  // pieceEmpty holds its cell while the others are filled and is then taken away itself, so just
  // that cell ends up empty. The 1 that was already there stays, and the hole gets nothing.
  EXPECT_EQ(level.Text(), Lines("6 1 #, . 6 6"));
}

}  // namespace Corvana::Casual
