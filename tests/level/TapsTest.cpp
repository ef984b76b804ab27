// The taps of a quick player: none that a person would call a move is lost.
#include <algorithm>
#include <array>

#include "board/PieceSharedBehavior.h"
#include "engine/base/Chance.h"
#include "engine/input/Input.h"
#include "foundation/Game.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class TapsTest : public testing::Test {
 protected:
  LevelPlay& Level() { return game.Level(); }
  int Moves() { return Level().TurnMoveCount(); }
  TestGame game;
};

// Five gather at the bottom left, then a pair is tapped that lies beside them, or above them and will fall.
constexpr std::string_view kFiveAndPairs = R"(
moves 20
refill 4 5
stars 900000 900001 900002
board
  2 2 3 5 4 3
  1 1 5 4 3 3
  1 1 1 5 4 5
)";

TEST_F(TapsTest, OneTapIsKeptWhileAGroupGathers) {
  const struct {
    BoardPosition cell;
    int framesAfter;
  } kCases[] = {{{1, 4}, 0}, {{1, 4}, 6}, {{1, 4}, 11}, {{2, 0}, 2}, {{2, 1}, 5}};
  for (const auto& [cell, framesAfter] : kCases) {
    game.Play(kFiveAndPairs);
    game.Tap({0, 0});
    game.Frames(framesAfter);
    ASSERT_FALSE(Level().TakesTaps());
    game.Tap({0, 5});  // the last one counts
    game.Tap(cell);
    game.Settle();
    EXPECT_EQ(Moves(), 2) << cell.Key() << " after " << framesAfter;
    EXPECT_EQ(game.Problems(), "");
  }
}

TEST_F(TapsTest, ATapOnABoardThatStaysLockedIsIgnored) {
  game.Play(kFiveAndPairs);
  Level().SetTotalMoveCount(1);
  Level().Board().AddLock();
  game.Tap({1, 4});
  game.Frames(20);
  Level().Board().RemoveLock();
  game.Settle();
  EXPECT_EQ(Moves(), 0);
}

TEST_F(TapsTest, NoTapIsKeptBehindAPopUpWhileABoosterIsAimedOrOnceTheLevelIsWon) {
  const auto tapWhileLocked = [&](auto before) {
    game.Play(kFiveAndPairs);
    Level().SetTotalMoveCount(1);
    before();
    Level().Board().AddLock();
    game.Tap({1, 4});
    Level().Board().RemoveLock();
  };
  tapWhileLocked([] {});
  game.Frames(5);
  ASSERT_EQ(Moves(), 1) << "else this shows nothing";

  tapWhileLocked([&] { game.Aim(1); });
  game.Frames(5);
  EXPECT_EQ(Moves(), 0);

  tapWhileLocked([&] { Level().ForceCompleteLevel(); });
  game.Frames(5);
  EXPECT_EQ(Moves(), 0);
}

// A quick player has two thumbs, and may rest one of them on the edge of the screen.
TEST_F(TapsTest, ATapCountsWhileAnotherFingerIsDown) {
  game.Play(kFiveAndPairs);
  Input::FeedDown({5, 5}, 1);
  game.Frames(5);
  game.Tap({1, 4});
  EXPECT_EQ(Moves(), 1);
  game.Settle();
  game.Aim(1);
  game.Frames(5);
  game.Tap({0, 0});
  game.Frames(100);
  game.Settle();
  EXPECT_EQ(Level().boosterUses[0], 1);
  Input::FeedUp({5, 5}, 1);
  game.Frames(2);
  EXPECT_EQ(Moves(), 1) << "the other finger taps nothing";
}

TEST_F(TapsTest, APairIsTakenAsItLands) {
  game.Play(R"(
    moves 20
    refill 4 5
    stars 900000 900001 900002
    board
      3 3 5
      1 1 4
      2 5 2
  )");
  game.Tap({1, 0});
  game.Frames(10);  // the threes are about to land
  ASSERT_EQ(Level().Board().GetPiece({1, 0}), nullptr);
  game.Tap({1, 0});
  game.Settle();
  EXPECT_EQ(Moves(), 2);
}

// Two hundred taps a minute, each on a pair that can be seen, whatever still gathers, flies or falls around it. A pair
// that falls apart before the board is free is none any more.
TEST_F(TapsTest, AMinuteOfQuickTapsLosesNone) {
  game.Play(R"(
    moves 998
    refill 1 2 3 4 5
    stars 90000000 90000001 90000002
    board
      . . . . . . . . .
      . choco-3 . . . . . choco-3 .
      . . . . crateBlocker . . . .
      . . iceCube2 . . . iceCube2 . .
      . . . . grow . . . .
      singleBalloon-0 . . . . . . . singleBalloon-0
      . . . starBlocker . starBlocker . . .
      . . lightBulb-1 . . . lightBulb-2 . .
      . . . . . . . . .
  )");
  const auto pairs = [&] {
    std::vector<std::array<BoardPosition, 2>> cells;
    const auto seen = [&](BoardPosition cell) -> const PieceWhorl* {
      const PieceWhorl* piece =
          Level().Board().IsValidPosition(cell) ? Level().BoardView().GetSeenPiece(cell) : nullptr;
      const bool isFree = piece && piece->Tag() == "cubePiece" && (!piece->IsLocked() || piece->IsMoving());
      return isFree && piece->Position() == cell ? piece : nullptr;
    };
    for (int row = 0; row < 9; ++row) {
      for (int column = 0; column < 9; ++column) {
        const PieceWhorl* piece = seen({row, column});
        for (const BoardPosition beside : {BoardPosition{row, column + 1}, BoardPosition{row + 1, column}}) {
          const PieceWhorl* other = piece ? seen(beside) : nullptr;
          if (other && other->Type() == piece->Type()) cells.push_back({BoardPosition{row, column}, beside});
        }
      }
    }
    return cells;
  };
  int taps = 0;
  std::string lost;
  for (; taps < 200 && Level().TurnIsOn(); ++taps) {
    const auto cells = pairs();
    if (cells.empty()) {
      game.Settle();
      continue;
    }
    const auto [cell, beside] = cells[static_cast<size_t>(Chance::Below(static_cast<int>(cells.size())))];
    const int tapped = Level().BoardView().GetSeenPiece(cell)->ID();
    const int other = Level().BoardView().GetSeenPiece(beside)->ID();
    const int before = Moves();
    game.Tap(cell);
    game.Frames(13);
    for (int late = 0; late < 10 && Moves() == before; ++late) game.Frames(1);  // its piece has far to fall
    const auto a = Level().Board().FindPiece(tapped), b = Level().Board().FindPiece(other);
    const bool isStillAPair = a && b && a->IsNeighbor(*b);
    if (Moves() == before && isStillAPair) lost += std::to_string(taps) + ": " + cell.Key() + "\n" + game.Board();
  }
  EXPECT_EQ(taps, 200);
  EXPECT_EQ(lost, "");
}

}  // namespace
}  // namespace Corvana::Casual
