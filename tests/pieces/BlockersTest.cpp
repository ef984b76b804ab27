// What blockers do on small boards, with the game's own hits.
#include <gtest/gtest.h>

#include "pieces/PieceBlocker.h"
#include "pieces/SquareCovers.h"
#include "tests/hits/TestHits.h"

namespace Corvana::Casual {
namespace {

// The name becomes part of the test's name, so gtest needs it unique and without spaces. Boards
// are written with the top row first, while a tap counts its row from the bottom.
struct Case {
  std::string name;
  std::string board;
  std::vector<BoardPosition> taps;  // each after the board has settled
  std::string after;                // a blocker of several layers is written with their number: "chocolateBlocker:2"
  int points;
  std::string squares = {};
};

// level.Text() gives tags without layers, so the number is put in behind the tag. With two such
// blockers of one tag, find would stop at the first each time and both numbers would land there.
std::string TextOf(const TestLevel& level, WhorlBoard& board) {
  std::string text = level.Text();
  for (int row = board.Rows() - 1; row >= 0; --row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const auto* blocker = dynamic_cast<PieceBlocker*>(board.GetPiece({row, column}));
      if (!blocker || blocker->Layers() < 2) continue;
      const size_t at = text.find(blocker->Tag());  // tests put one such kind on a board
      text.insert(at + blocker->Tag().size(), ":" + std::to_string(blocker->Layers()));
    }
  }
  return text;
}

class BlockersTest : public testing::TestWithParam<Case> {
  TestContent content;
};

TEST_P(BlockersTest, PlayTheirPart) {
  const Case& c = GetParam();
  TestParts parts;
  parts.squares = c.squares;
  HitsLevel level(c.board, parts);
  level.Fill();
  for (const BoardPosition tap : c.taps) {
    ASSERT_TRUE(level.Tap(tap));
    level.Settle();
    // These steps give time to what starts only after the board has come to rest; the second
    // Settle sees it through before the next tap or the checks.
    level.Step(60);
    level.Settle();
  }
  EXPECT_EQ(TextOf(level, level.Board()), Lines(c.after));
  EXPECT_EQ(level.points, c.points);
  EXPECT_EQ(level.Problems(), "");
}

// What drops in has the colour 6, and a cube brings 90 points. WallBreaksAtLast is two pairs and
// the last layer, 180 + 180 + 900; the layer before it pays nothing. In OneLayerForAWholeLightning
// three cubes of colour 1 lie around the wall, which still goes only from 3 to 2. TeddyGoesHome
// lands in row 1 with one cube under it and pays 3000; in TeddyIsNotThereYet it stops in row 2
// over two cubes and stays.
INSTANTIATE_TEST_SUITE_P(
    , BlockersTest,
    testing::Values(Case{"CrateBesideCubes", "1 1 crateBlocker", {{0, 0}}, "6 6 6", 180},
                    Case{"CrateBesideNothing", "1 1 2 crateBlocker", {{0, 0}}, "6 6 2 crateBlocker", 180},
                    Case{"CrateAndRocket", "crateBlocker specialBlastHorizontal", {{0, 1}}, "6 6", 0},
                    Case{"WallLosesALayer", "1 1 choco-3", {{0, 0}}, "6 6 chocolateBlocker:2", 180},
                    Case{"WallBreaksAtLast", "1 1 choco-2", {{0, 0}, {0, 0}}, "6 6 6", 180 + 180 + 900},
                    Case{"ColouredWallAndOthers", "1 1 choco-1-2", {{0, 0}}, "6 6 chocolateBlocker", 180},
                    Case{"ColouredWallAndItsCubes", "2 2 choco-1-2", {{0, 0}}, "6 6 6", 180 + 900},
                    Case{"ColouredWallAndRocket", "choco-1-2 specialBlastHorizontal", {{0, 1}}, "6 6", 900},
                    Case{"OneLayerForAWholeLightning",
                         "specialLightning1 1 2, 1 choco-3 1",
                         {{1, 0}},
                         "6 6 6, 6 chocolateBlocker:2 2",
                         3 * 90},
                    Case{"IceFreesItsBomb", "iceCube-1-bomb 4, 1 1", {{0, 0}}, "6 6, specialBomb 4", 180 + 900},
                    Case{"IceWithALightningYieldsToAnyColour",
                         "iceCube-1-lightning-3 4, 1 1",
                         {{0, 0}},
                         "6 6, specialLightning3 4",
                         180 + 900},
                    Case{"IceFalls", "iceCube-2-empty 4, 1 1", {{0, 0}}, "6 6, iceCube 4", 180},
                    Case{"EmptyIce", "iceCube-1-empty 4, 1 1", {{0, 0}}, "6 6, 6 4", 180 + 900},
                    Case{"BalloonPops", "singleBalloon-1 4, 1 1", {{0, 0}}, "6 6, 6 4", 180 + 1200},
                    Case{"BalloonOfAnotherColour", "singleBalloon-2 4, 1 1", {{0, 0}}, "6 6, singleBalloon 4", 180},
                    Case{"BulbIsSwitchedOnThenBreaks", "1 1 lightBulb-0", {{0, 0}, {0, 0}}, "6 6 6", 180 + 180 + 1200},
                    Case{"TeddyGoesHome", "teddy 2, 1 3, 1 2, 4 5", {{1, 0}}, "6 2, 6 3, 6 2, 4 5", 180 + 3000},
                    Case{"TeddyIsNotThereYet",
                         "teddy 2, 1 3, 1 4, 2 5, 3 4",
                         {{2, 0}},
                         "6 2, 6 3, teddyBearBlocker 4, 2 5, 3 4",
                         180},
                    Case{"TeddyWasPutAtHome", "1 1 teddy", {{0, 0}}, "6 6 teddyBearBlocker", 180},
                    Case{"TeddyAndRocket", "teddy specialBlastHorizontal 2", {{0, 1}}, "teddyBearBlocker 6 6", 90}),
    [](const auto& info) { return info.param.name; });

// Boards of everything at once, tapped at random and without patience.
TEST(Blockers, AHundredTapsLeaveASoundBoard) {
  const TestContent content;
  for (const int seed : {1, 2, 3}) {
    TestParts parts;
    // One seed feeds both the level and the taps, so that a failing run can be repeated.
    parts.seed = seed;
    parts.refill = {1, 2, 3};
    // What holds its cell lies at the bottom: below it, nothing would ever fill a gap.
    parts.squares = ". bubble2 . . . ., . . . . . ., . . bubble . . ., . . . . . ., . . cloud thunderCloud . gift";
    HitsLevel level(
        "teddy 1 3 2 iceCube-2-bomb 3, 1 1 2 1 3 3, iceCube-1-lightning-2 2 2 1 1 teddy,"
        "1 2 iceCube-2-blast-vertical 3 2 1, crateBlocker choco-3-1 2 1 choco-2 3",
        parts);
    level.Fill();
    FastRandom random(seed);
    for (int tap = 0; tap < 100; ++tap) {
      // Braces are evaluated from left to right, so the row is drawn before the column in each
      // run. Whether the tap found anything is ignored, and few or no steps after it let the next
      // one come while pieces still move.
      level.Tap({random.Next(5), random.Next(6)});
      level.Step(random.Next(25));
    }
    level.Settle();
    level.Step(200);
    level.Settle();
    EXPECT_EQ(level.Problems(), "") << level.Text();
    EXPECT_EQ(level.locks, 0);
  }
}

TEST(Covers, ABubbleBurstsWithItsCubesLayerByLayer) {
  const TestContent content;
  TestParts parts;
  parts.squares = "bubble2 . .";
  HitsLevel level("1 1 2", parts);
  // The square stays while its pieces change, so the reference holds through both taps. The cast
  // is unchecked and relies on "bubble2" being first in squares.
  const auto& bubble = static_cast<SquareBubble&>(*level.Board().GetSquare({0, 0}));
  level.Tap({0, 0});
  level.Settle();
  EXPECT_EQ(bubble.Layers(), 1);
  // The two cubes that dropped in are both 6, so they make a group again.
  level.Tap({0, 0});
  level.Settle();
  EXPECT_EQ(bubble.Layers(), 0);
  EXPECT_EQ(level.Text(), Lines("6 6 2"));
}

TEST(Covers, CloudsHoldTheirPieceUntilSomethingStrikesBeside) {
  const TestContent content;
  for (const char* lid : {"cloud", "gift", "thunderCloud"}) {
    TestParts parts;
    parts.squares = std::string(". . ") + lid;
    // There are three cubes of colour 1, but the lid keeps the third out of the group. It is still
    // there at the end, and the hit beside it has only opened the lid.
    HitsLevel level("1 1 1", parts);
    const SquareWhorl& square = *level.Board().GetSquare({0, 2});
    EXPECT_FALSE(square.CanMovePiece() || square.CanCollectPiece()) << lid;
    EXPECT_FALSE(level.Tap({0, 2})) << lid;
    ASSERT_TRUE(level.Tap({0, 0})) << lid;
    level.Settle();
    EXPECT_EQ(level.Text(), Lines("6 6 1")) << lid;
    EXPECT_TRUE(square.CanMovePiece() && square.CanCollectPiece()) << lid;
    EXPECT_FALSE(square.IsBlocking() || square.IsInvisible()) << lid;
    EXPECT_EQ(level.Problems(), "") << lid;
  }
}

TEST(Covers, PassWhatHappensToThemOnToTheirObservers) {
  const TestContent content;
  // Stands before the level, so it outlives the squares that it is attached to. The squares share
  // one string, which puts the order among them to the test as well.
  struct Observer : ISquareObserver {
    std::string heard;
    void OnHit(const Hit&, float) override { heard += "hit "; }
    void OnAdjacentHit(const Hit&, float) override { heard += "beside "; }
    void OnPieceRemoved(PieceWhorl*) override { heard += "removed "; }
  } observer;
  TestParts parts;
  parts.squares = ". bubble . cloud";
  HitsLevel level("2 1 1 2", parts);
  // Column 2 belongs to the tapped group but has no observer, so what its square passes on is
  // missing from heard. Nothing is stepped or settled after the tap: the four notices come within
  // it.
  for (const int column : {0, 1, 3}) level.Board().GetSquare({0, column})->Attach(observer);
  level.Tap({0, 1});
  EXPECT_EQ(observer.heard, "beside hit hit removed ");
}

TEST(Covers, WhatHeldThePieceBesideTheCloudHoldsItOn) {
  const TestContent content;
  SquareCloud cloud;
  HitsLevel level("1");
  // A second hold beside the cloud's own. The hit opens the cloud but must not lift this one; the
  // piece is free only when it is given back.
  cloud.SetCanMovePiece(false);
  cloud.OnAdjacentHit(Hit(), 0);
  EXPECT_FALSE(cloud.CanMovePiece());
  cloud.SetCanMovePiece(true);
  EXPECT_TRUE(cloud.CanMovePiece());
}

// --- Targets --------------------------------------------------------------------------------------------------------

class CountedTarget : public ILevelTarget {
 public:
  explicit CountedTarget(Node& place) : place(place) {}
  int ID() const override { return 1; }
  // With at most 2 counted in these tests it stays at 97 or more, so the target is never
  // fulfilled.
  int Remaining() const override { return 99 - count; }
  Node* SceneNode() const override { return &place; }
  void Increase() override { ++count; }
  void Decrease() override { --count; }
  int count = 0;

 private:
  Node& place;
};

TEST(Targets, CountWhatIsClearedOnce) {
  const TestContent content;
  const std::pair<std::string, std::string> cases[] = {{"1 1 2", "1"},
                                                       {"1 1 choco-1", "chocolateBlocker"},
                                                       {"1 1 iceCube-1-bomb", "iceCube"},
                                                       {"teddy 3, 1 4, 1 5, 3 4", "teddy"}};
  for (const auto& [board, tag] : cases) {
    HitsLevel level(board);
    CountedTarget target(Node::Make("target"));
    // Only the tag of the case finds the target, so a piece that asked under another one would
    // leave the count at 0 and fail the test.
    level.findTarget = [&](std::string_view asked) { return asked == tag ? &target : nullptr; };
    // Boards of one row are tapped in row 0; the teddy's has its pair of 1s in rows 1 and 2, right
    // below the teddy.
    level.Tap({level.Board().Rows() > 1 ? 1 : 0, 0});
    level.Settle();
    level.Step(120);
    EXPECT_EQ(target.count, tag == "1" ? 2 : 1) << tag;
    EXPECT_EQ(level.locks, 0) << tag;
  }
}

// --- The computer player's what-if ----------------------------------------------------------------------------------

TEST(Covers, OnlyThoughtOfACrateOpensItsCellAndClosesItAgain) {
  const TestContent content;
  HitsLevel level("1 1 crateBlocker");
  level.Fill();
  PieceWhorl& crate = *level.Board().GetPiece({0, 2});
  const SquareWhorl& cell = *level.Board().GetSquare({0, 2});
  // Only finds the hit that a tap would make; no cube is cleared. The rollback gets the same hit
  // and has to close the cell that the thought has opened.
  const Hit cubes = *level.Board().FindTapCubesHit({0, 0});
  const auto result = crate.OnHiddenAdjacentHit(cubes);
  ASSERT_TRUE(result);
  EXPECT_TRUE(result->removeFromBoard);
  EXPECT_TRUE(cell.CanMovePiece());
  crate.OnRollbackHiddenAdjacentHit(cubes);
  EXPECT_FALSE(cell.CanMovePiece());
}

}  // namespace
}  // namespace Corvana::Casual
