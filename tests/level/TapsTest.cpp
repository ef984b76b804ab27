// The taps of a quick player: none that a person would call a move is lost.
#include <algorithm>
#include <deque>
#include <set>

#include "board/PieceSharedBehavior.h"
#include "engine/input/Input.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class TapsTest : public testing::Test, private ILevelPlayObserver {
 protected:
  TapsTest() { Level().Attach(*this); }
  void OnMove(const Hit& hit) override {
    for (const Hit::Struck& struck : hit.Pieces()) played.insert(struck.piece->ID());
  }
  LevelPlay& Level() { return game.Level(); }
  int Moves() { return Level().TurnMoveCount(); }
  TestGame game;
  std::set<int> played;  // the ids of all pieces of all moves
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

// Two hundred taps a minute, each on a pair or a special that can be seen, whatever still gathers, flies or falls
// around it. A pair that falls apart before the board is free is none any more; and who has fired a special watches it.
TEST_F(TapsTest, QuickTapsOnACrowdedBoardAreAllPlayed) {
  FastRandom::SeedAll(4);  // the ivy's dice: it grows the same way each time
  FastRandom dice(4);      // the taps', which no spark may throw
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
  struct Target {
    BoardPosition cell;
    int piece, other;
    bool IsSpecial() const { return piece == other; }
  };
  const auto seen = [&](BoardPosition cell) -> const PieceWhorl* {
    const PieceWhorl* piece = Level().Board().IsValidPosition(cell) ? Level().BoardView().GetSeenPiece(cell) : nullptr;
    return piece && piece->Position() == cell && (!piece->IsLocked() || piece->IsMoving()) ? piece : nullptr;
  };
  const auto targets = [&] {
    std::vector<Target> found;
    for (int row = 0; row < 9; ++row) {
      for (int column = 0; column < 9; ++column) {
        const BoardPosition cell{row, column};
        const PieceWhorl* piece = seen(cell);
        if (piece && piece->TagStartsWith("special")) found.push_back({cell, piece->ID(), piece->ID()});
        if (!piece || piece->Tag() != "cubePiece") continue;
        for (const BoardPosition beside : {cell.Right(), cell.Above()}) {
          const PieceWhorl* other = seen(beside);
          if (other && other->Type() == piece->Type()) found.push_back({cell, piece->ID(), other->ID()});
        }
      }
    }
    return found;
  };
  const auto isLost = [&](const Target& tapped) {
    const auto a = Level().Board().FindPiece(tapped.piece), b = Level().Board().FindPiece(tapped.other);
    return !played.contains(tapped.piece) && a && b && (a == b || a->IsNeighbor(*b));
  };
  constexpr int kFramesBetween = 15, kPatience = 4;  // taps, in which a falling piece lands and a special has its time
  std::deque<Target> last;
  std::string lost;
  int taps = 0;
  while (taps < 400 && Level().TurnIsOn()) {
    const std::vector<Target> all = targets();
    if (all.empty()) {
      game.Frames(1);  // a shuffle begins
      game.Settle();
      continue;
    }
    last.push_back(all[static_cast<size_t>(dice.Next(static_cast<int>(all.size())))]);
    ++taps;
    game.Tap(last.back().cell);
    game.Frames(kFramesBetween - 2);
    for (int i = 0; i < 1000 && last.back().IsSpecial() && !Level().TakesTaps(); ++i) game.Frames(1);
    if (last.size() <= kPatience) continue;
    if (isLost(last.front())) lost += std::to_string(taps) + ": " + last.front().cell.Key() + "\n" + game.Board();
    last.pop_front();
  }
  EXPECT_EQ(taps, 400);
  EXPECT_EQ(lost, "");
}

}  // namespace
}  // namespace Corvana::Casual
