// Blockers of two by two cells, and the loudspeaker, in the real game. KindTrialsTest.cpp has what all kinds must
// stand.
#include <gtest/gtest.h>

#include "board/WhorlBoard.h"
#include "hits/Strikes.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Plays small boards around two by two blockers and the loudspeaker, and checks how many strikes a
// block still needs, what it scores and when the level ends. Play spells a board out from single
// letters, Tap and StrikeAtOnce act on it and then let it rest, and StrikesLeft measures a block
// by destroying it. Because of that, the remaining target is read before StrikesLeft and again
// after it. Each Play starts a new level in the same game and clears the record of ends.
class LargeBlockersTest : public testing::Test, public ILevelPlayObserver {
 protected:
  LargeBlockersTest() { game.Level().Attach(*this); }
  void OnGameFinished(bool isWon) override { ends += isWon ? "won " : "lost "; }

  // Rows with "," between them. "ab,cd" is a block of the kind; a few more letters stand for long tags. What drops in
  // has the sixth colour, and so have two more columns at the right, which keep the board from being shuffled.
  void Play(const std::string& kind, const std::string& rows, const std::string& settings = "") {
    const std::map<char, std::string> tags{
        {'a', kind + "-1"},         {'b', kind + "-2"}, {'c', kind + "-3"},
        {'d', kind + "-4"},         {'g', "generator"}, {'-', "specialBlastHorizontal"},
        {'L', "specialLightning2"}, {'W', "choco-3"},   {',', "6 6\n"}};
    std::string text = "refill 6\n" + (settings.empty() ? Endless(kind) : settings) + "\nboard\n";
    // The added comma closes the last row as well: "ab,cd" becomes two rows of two parts, each
    // followed by two 6s.
    for (const char letter : rows + ",")
      text += " " + (tags.contains(letter) ? tags.at(letter) : std::string(1, letter));
    ends.clear();
    // The squares are empty unless a test sets them before it plays.
    game.Play(text + squares);
  }
  static std::string Endless(const std::string& target) {
    return "moves 30\nstars 90000 90001 90002\ntarget " + target;
  }
  // The first star needs one point, so meeting the target with the single move is enough to win.
  static std::string LastMove(const std::string& target) { return "moves 1\nstars 1 90001 90002\ntarget " + target; }

  void Rest() {
    game.Frames(200);
    // A failure here leaves Rest but not the test that called it, which goes on.
    ASSERT_EQ(game.Problems(), "") << game.Board();
  }
  void Tap(BoardPosition cell) {
    game.Tap(cell);
    Rest();
  }
  // No frame passes between the strikes. Each has a new id, because a special with the same id
  // counts once in a move.
  void StrikeAtOnce(BoardPosition cell, int times) {
    for (int i = 0; i < times; ++i) Strike(*Board().GetPiece(cell), ++specialId);
    Rest();
  }
  // How many more it takes to remove the block that covers the cell.
  int StrikesLeft(BoardPosition cell) {
    int strikes = 0;
    // Nine means that the block withstood them all. The cell must hold a piece at every turn, also
    // after the block has gone.
    for (; strikes < 9 && Board().GetPiece(cell)->IsComposedPiece(); ++strikes) StrikeAtOnce(cell, 1);
    return strikes;
  }
  WhorlBoard& Board() const { return game.Level().Board(); }
  int Remaining() const { return game.Level().LevelVersion()->LevelTarget()->Targets().at(0).remaining; }
  int Score() const { return game.Level().LocalPlayer().Score(); }

  std::string squares, ends;
  int specialId = 500;
  TestGame game;
};

TEST_F(LargeBlockersTest, WhatCountsAsAHit) {
  const std::string kinds[] = {"largeSafe", "largePlant", "fiveBalloons", "targetGallery"};
  // The first case gives the full strength: 3 for the safe and 5 for the others. In the second,
  // the 1s touch three cells of the block and still take just one. Two groups of one colour count
  // once for the balloons (4) and twice for plant and gallery (3), and the safe ignores groups
  // beside it. A rocket crosses two cells but takes one from each kind.
  const struct {
    const char *what, *rows;
    std::vector<BoardPosition> taps;
    std::array<int, 4> strikesLeft;  // of each kind
  } cases[] = {
      {"nothing", "343,ab4,cd3", {}, {3, 5, 5, 5}},
      {"a group beside three cells", "111,ab1,cd1", {{0, 2}}, {3, 4, 4, 4}},
      {"two groups of one colour", "113,ab1,cd1", {{2, 0}, {0, 2}}, {3, 3, 4, 3}},
      {"two groups of two colours", "113,ab5,cd5", {{2, 0}, {0, 2}}, {3, 3, 3, 3}},
      {"a group of the sixth colour", "343,ab6,cd6", {{0, 2}}, {3, 4, 5, 4}},
      {"a rocket through two cells", "343,ab4,cd-", {{0, 2}}, {2, 4, 4, 4}},
      {"a lightning beside two parts", "34L,ab2,cd2", {{2, 2}}, {3, 4, 5, 4}},
      {"a lightning beside the main piece", "24L,ab3,cd4", {{2, 2}}, {3, 4, 4, 4}},
  };
  for (const auto& each : cases) {
    for (size_t kind = 0; kind < std::size(kinds); ++kind) {
      SCOPED_TRACE(kinds[kind] + ": " + each.what);
      Play(kinds[kind], each.rows);
      for (const BoardPosition cell : each.taps) Tap(cell);
      EXPECT_EQ(Remaining(), 1);
      EXPECT_EQ(StrikesLeft({0, 1}), each.strikesLeft[kind]);
      EXPECT_EQ(Remaining(), 0);
    }
  }
}

TEST_F(LargeBlockersTest, HitsOfOneFrameAreTakenTogether) {
  // The safe needs 3. Two strikes at once leave 1, and the score of 2200 is 1100 for them together
  // and 1100 for the last one. Four at once score 1100 in all, and the surplus is lost. Three at
  // once cost the balloons just one of their 5, but the gallery three.
  const struct {
    const char* kind;
    int hits, strikesLeft, score;
  } cases[] = {{"largeSafe", 2, 1, 2200}, {"largeSafe", 4, 0, 1100},  {"largePlant", 2, 3, 0},
               {"largePlant", 6, 0, 0},   {"targetGallery", 3, 2, 0}, {"fiveBalloons", 3, 4, 0}};
  for (const auto& each : cases) {
    SCOPED_TRACE(each.kind);
    Play(each.kind, "ab,cd");
    StrikeAtOnce({1, 0}, each.hits);
    EXPECT_EQ(StrikesLeft({1, 0}), each.strikesLeft);
    EXPECT_EQ(Score(), each.score);
  }
}

TEST_F(LargeBlockersTest, ACoverOnOneCellSheltersAllAndASpecialTriesOnceInAMove) {
  // The cloud lies over the upper right cell, while the strikes of special 7 go to the main
  // piece's neighbour below.
  squares = "squares\n . cloud . .\n . . . .\n . . . .\n";
  Play("largeSafe", "ab,cd,34");
  Strike(*Board().GetPiece({1, 0}), 7);
  StrikeAtOnce({2, 1}, 1);  // the cloud takes it
  Strike(*Board().GetPiece({1, 0}), 7);
  Rest();
  EXPECT_EQ(Score(), 0);
  // A move made elsewhere, on the 6s, after which special 7 may try again: 3 - 1 leaves 2.
  Tap({0, 3});
  Strike(*Board().GetPiece({1, 0}), 7);
  Rest();
  EXPECT_EQ(StrikesLeft({1, 0}), 2);
}

TEST_F(LargeBlockersTest, AVainTapOnAnyCellShakesTheWhole) {
  Play("chocolateEater", "ab,cd");
  const Node& body = *Board().GetPiece({1, 0})->SceneNode()->At("body");
  for (const BoardPosition cell : {BoardPosition{0, 0}, {0, 1}, {1, 1}}) {
    game.Tap(cell);
    // Read before Rest, which gives the shaking time to end.
    EXPECT_EQ(body.Get<Animator>()->CurrentState(), "Shake") << cell.Key();
    Rest();
  }
}

// Under walls nothing falls, and the board is soon at rest.
TEST_F(LargeBlockersTest, TheLastMoveWaitsForWhatFlies) {
  Play("largeSafe", "WWW,abW,cd-", LastMove("largeSafe"));
  // Two of the safe's three; the rocket brings the third with the last move.
  StrikeAtOnce({1, 0}, 2);
  game.Tap({0, 2});
  game.Frames(900);
  EXPECT_EQ(ends, "won ");

  Play("", "WW,g1,W1", LastMove("generator 1"));
  game.Tap({0, 1});
  game.Frames(900);
  EXPECT_EQ(ends, "won ");

  Play("largeTeddy", "ab,cd,ab,cd,11,11",
       LastMove("largeTeddy"));  // the upper one falls when the lower one has arrived
  game.Tap({0, 0});
  game.Frames(900);
  EXPECT_EQ(ends, "won ");
}

TEST_F(LargeBlockersTest, WithoutTheirTargetTheyLeaveNothingBehind) {
  for (const std::string kind : {"largeSafe", "largePlant", "fiveBalloons", "targetGallery", "largeTeddy"}) {
    SCOPED_TRACE(kind);
    Play(kind, "ab1,cd3,44g,535", Endless("1 5"));
    // Kept by reference, because another piece takes its cell once it has gone.
    const PieceWhorl& main = *Board().GetPiece({3, 0});
    Tap({1, 0});
    // Less than nine: the block has really been removed, and not just struck until the count ran
    // out.
    EXPECT_LT(StrikesLeft({2, 0}), 9);
    EXPECT_TRUE(main.isRecycled);
    EXPECT_TRUE(game.Level().TakesTaps());
  }
}

TEST_F(LargeBlockersTest, TheTeddySinksWhereBothColumnsGiveWayAndLeavesFromTheSecondRow) {
  Play("largeTeddy", "ab,cd,12,12,34,55");
  // Five strikes do nothing to it; the next check still finds it in row 5.
  StrikeAtOnce({5, 0}, 5);
  // Clears the 1s under its left half. The 2s still carry the right half, so it stays until they
  // go too and then sinks two rows.
  Tap({2, 0});
  EXPECT_EQ(Board().GetPiece({5, 0})->Tag(), "largeTeddy-1");
  Tap({2, 1});
  EXPECT_EQ(Board().GetPiece({3, 0})->Tag(), "largeTeddy-1");
  EXPECT_EQ(Remaining(), 1);
  const int before = Score();
  Tap({0, 0});
  EXPECT_EQ(Remaining(), 0);
  EXPECT_GE(Score() - before, 1000);
  // Arriving pays its 1000 once, not once for each of the four cells.
  EXPECT_LT(Score() - before, 2000);

  Play("largeTeddy", "ab,cd,34");  // put down at home, it leaves without a move
  Rest();
  EXPECT_EQ(Remaining(), 0);
}

TEST_F(LargeBlockersTest, TheLoudspeakerSendsANoteForEachGroupLightningAndStrike) {
  // The tapped 1s lie both to the left of the loudspeaker and below it, yet one group sends one
  // note: 9 becomes 8.
  Play("", "L232,11g2,3111", Endless("generator 9"));
  Tap({0, 1});
  EXPECT_EQ(Remaining(), 8);
  // The lightning takes three 2s, above, left of and below the loudspeaker, and again that makes
  // one note. The three strikes that follow have ids of their own and send three: 8 becomes 5.
  Play("", "L32,42g,342", Endless("generator 9"));
  Tap({2, 0});
  EXPECT_EQ(Remaining(), 8);
  StrikeAtOnce({1, 2}, 3);
  EXPECT_EQ(Remaining(), 5);
  EXPECT_EQ(Board().GetPiece({1, 2})->Tag(), "generator");
}

}  // namespace
}  // namespace Corvana::Casual
