/*
 * Tests how moves are found, what the queue hands out to refill the board, and how a collected
 * piece flies to its target. Each test builds a TestLevel, which makes itself the current level,
 * and then calls the part under test directly or lets frames pass with Step. The queue tests set
 * their rules through Begin and draw pieces through Next, where "6" means an ordinary refill,
 * because 6 is the only colour given to the queue as a piece type.
 */
#include <gtest/gtest.h>

#include "board/GameWorldMaskBehavior.h"
#include "board/PieceSharedBehavior.h"
#include "board/Placeholders.h"
#include "engine/base/Errors.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Casual {

// --- The move finder ------------------------------------------------------------------------------------------------

class MoveFinderTest : public EngineTest {};

TEST_F(MoveFinderTest, EverySpecialAndEveryPairOfCubesIsAMove) {
  const auto moves = [](const char* board) {
    TestLevel level(board);
    return level.MoveFinder().GetAvailableMoves().size();
  };
  // A group counts once, whatever its size: three cubes of colour 1 and two of colour 2 make two
  // moves. The two x are alike and side by side, but they are no cubes.
  EXPECT_EQ(moves("1 1 2, 3 1 2, x x 4"), 2u);
  EXPECT_EQ(moves("specialBomb 1 2"), 1u);
  EXPECT_EQ(moves("specialBomb specialBomb 2"), 3u);  // each alone, and both together
  EXPECT_EQ(moves("x x, 1 2"), 0u);
}

TEST_F(MoveFinderTest, SearchesFourFramesAfterTheBoardHasSettledAndNobodyHoldsALock) {
  TestLevel level("1 1 2");
  level.MoveFinder().OnProcessingCompleted();
  level.Step(3);
  EXPECT_FALSE(level.MoveFinder().SearchCompleted());
  // Three frames have passed. Ten more under a lock must not finish the search, and after the
  // unlocking a single one is enough.
  level.AddLock();
  level.Step(10);
  EXPECT_FALSE(level.MoveFinder().SearchCompleted());
  level.RemoveLock();
  level.Step();
  EXPECT_TRUE(level.MoveFinder().SearchCompleted());
  // A valid tap changes the board, so the result of the last search no longer holds.
  level.Tap({0, 0});
  EXPECT_FALSE(level.MoveFinder().SearchCompleted());
  EXPECT_EQ(level.shuffles, 0);
}

TEST_F(MoveFinderTest, DoesNotSearchABoardThatFallsAfterAQuickTap) {
  TestLevel level("1 2, 1 1");
  level.MoveFinder().OnProcessingCompleted();
  level.Step();
  // The tap comes after one of the four frames of waiting. Five more would have finished the old
  // wait, but by then the 2 is falling and a search would judge a half empty board.
  level.Tap({0, 0});
  level.Step(5);
  EXPECT_FALSE(level.MoveFinder().SearchCompleted());
  EXPECT_EQ(level.shuffles, 0);
}

TEST_F(MoveFinderTest, WithoutAMoveTheLevelShuffles) {
  TestLevel cubes("1 2 1");
  // Search is called directly, which skips the wait for a settled board. The two 1 are not
  // neighbours, so there is no pair.
  cubes.MoveFinder().Search();
  EXPECT_TRUE(cubes.MoveFinder().NoPossibleMovesOnBoard());
  EXPECT_EQ(cubes.shuffles, 1);
}

TEST_F(MoveFinderTest, WithoutCubesItFirstLetsThePiecesFallAndNeverWaitsForEver) {
  TestLevel level("x, y");
  // Neither piece is a cube, so a shuffle could not make a pair yet. The search puts it off, but
  // for no more than 20 frames.
  level.MoveFinder().Search();
  EXPECT_EQ(level.shuffles, 0);
  level.Step(20);
  EXPECT_EQ(level.shuffles, 1);
  EXPECT_TRUE(level.MoveFinder().NoPossibleMovesOnBoard());
}

// --- The piece queue ------------------------------------------------------------------------------------------------

class PieceQueueTest : public EngineTest {
 protected:
  // Takes a piece from the queue, so each call moves the queue on. A cube is named by its colour
  // and other pieces by their tag, which lets a test compare both with plain text.
  static std::string Next(TestLevel& level, BoardPosition position = {0, 0}) {
    const PieceWhorl& piece = level.PieceQueue().Dequeue(position);
    return piece.Tag() == "cubePiece" ? std::to_string(piece.PieceColor()) : piece.Tag();
  }
  // TestLevel has already initialized the queue with its own rules; this replaces them, so it must
  // come before the first Next.
  static void Begin(TestLevel& level, RefillRules rules) {
    level.PieceQueue().Initialize(std::move(rules));
    level.PieceQueue().AddPieceType(six, 1);
  }
  static inline PieceAbstract six{6};
};

TEST_F(PieceQueueTest, TutorialPiecesComeFirstFromTheEndAndUnknownOnesArePassedOver) {
  TestLevel level("1 1 2");
  Begin(level, {.tutorialPieceQueue = {"1", "2", "unknown", "3"}});
  for (const char* expected : {"3", "2", "1", "6"}) EXPECT_EQ(Next(level), expected);
  // Against an online player the tutorial pieces are left out, and an ordinary refill comes at
  // once.
  Begin(level, {.tutorialPieceQueue = {"1"}, .isMultiplayer = true, .isAgainstOnlinePlayer = true});
  EXPECT_EQ(Next(level), "6");
}

TEST_F(PieceQueueTest, EveryScheduledGuestComesBeforeTheLastMoves) {
  for (int seed = 1; seed < 10; ++seed) {
    TestLevel level("1 1 2", {.seed = seed});
    Begin(level, {.spawnPieces = {{"bear", 3}, {"none", 0}, {"egg", 2}}, .moveLimit = 20});
    int bears = 0, eggs = 0;
    // The queue learns of the move from the level's counter, which is set here without a tap. With
    // a limit of 20, all five guests must have come by move 14.
    for (level.moves = 0; level.moves <= 14; ++level.moves) {
      // The first "6" ends a move. The loop relies on the guests running out.
      for (std::string next = Next(level); next != "6"; next = Next(level)) {
        bears += next == "bear";
        eggs += next == "egg";
      }
      if (level.moves == 0) {
        EXPECT_LT(bears + eggs, 5) << "they don't come all at once";
      }
    }
    EXPECT_EQ(bears, 3);
    EXPECT_EQ(eggs, 2);
  }
}

TEST_F(PieceQueueTest, ADuelGetsOneGuestInAMoveThroughTheTopRow) {
  TestLevel level("1 1 2, 3 3 3");
  Begin(level, {.spawnPieces = {{"iceCube", 100}}, .isMultiplayer = true});
  // Row 1 is the top one here, so a piece for row 0 is no guest even at 100. After the guest in
  // column 0, column 1 gets none until OnMove starts the next move.
  EXPECT_EQ(Next(level, {0, 0}), "6");
  EXPECT_EQ(Next(level, {1, 0}), "iceCube3");
  EXPECT_EQ(Next(level, {1, 1}), "6");
  level.PieceQueue().OnMove(Hit());
  EXPECT_EQ(Next(level, {1, 1}), "iceCube3");
}

// There the columns may fill in another order.
TEST_F(PieceQueueTest, AGuestComesInTheSameColumnOnBothDevicesOfADuel) {
  const std::string kRow = "1 1 2 1 1 2 1 1";
  const auto guestsOf = [&](std::vector<int> columns) {
    TestLevel level(kRow + ", " + kRow);
    Begin(level, {.spawnPieces = {{"iceCube", 10}}, .isMultiplayer = true, .isAgainstOnlinePlayer = true});
    std::vector<std::pair<int, int>> guests;
    for (int move = 0; move < 200; ++move) {
      for (const int column : columns) {
        // With one guest at most in a move, the list has the same order however the columns are
        // visited.
        if (Next(level, {1, column}) == "iceCube3") guests.emplace_back(move, column);
      }
      level.PieceQueue().OnMove(Hit());
    }
    return guests;
  };
  const auto guests = guestsOf({0, 1, 2, 3, 4, 5, 6, 7});
  EXPECT_EQ(guests, guestsOf({5, 3, 7, 0, 1, 6, 4, 2}));
  // Eight columns at 10 in a hundred make 80 in a hundred moves, so about 160 in 200.
  EXPECT_NEAR(static_cast<double>(guests.size()), 160, 20) << "as likely in one column as in eight";
}

TEST_F(PieceQueueTest, StarsComeInTheColourOfACube) {
  TestLevel level("1 1 2");
  Begin(level, {.generatorSpawnPercentage = 100});
  // The colour is read from the piece itself, because Next gives only the tag of a star.
  EXPECT_EQ(level.PieceQueue().Dequeue({0, 0}).PieceColor(), 6);
  EXPECT_EQ(Next(level), "starBlocker");
}

TEST_F(PieceQueueTest, WeightsDecideHowOftenAPieceComes) {
  TestLevel level("1 1 2");
  PieceAbstract rare(1), frequent(2), never(3);
  // The piece of weight 0 stands first, where a roll of zero would find it if weights were
  // compared carelessly. The others share 4000 draws as 1 to 3, so about 1000 are rare.
  const std::vector<WeightedPiece> types{{&never, 0}, {&rare, 1}, {&frequent, 3}};
  int count[4] = {};
  for (int i = 0; i < 4000; ++i) ++count[ChooseByWeight(types, level.Random()).PieceColor()];
  EXPECT_EQ(count[3], 0);
  EXPECT_NEAR(count[1], 1000, 120);
  EXPECT_THROW(ChooseByWeight({}, level.Random()), MissingError);
}

// --- The flight to the header ---------------------------------------------------------------------------------------

class CollectTest : public EngineTest {};

// A target that counts down: Increase reports one more piece collected, so less remains.
struct HeaderTarget : ILevelTarget {
  int ID() const override { return 1; }
  int Remaining() const override { return remaining; }
  Node* SceneNode() const override { return node.Get(); }
  void Increase() override { --remaining; }
  void Decrease() override { ++remaining; }
  int remaining = 2;
  Ref<Node> node = &Node::Make("target");
};

// Only counts the arrivals in place of the usual completion, so that the piece stays where its
// flight ended and its position can be checked.
class CollectedPiece : public PieceSharedBehavior {
 public:
  void CompleteMovePieceToHeader() override { ++completed; }
  int completed = 0;
};
COMPONENT(CollectedPiece)

TEST_F(CollectTest, APieceFliesToItsTargetAndIsCountedWhenItArrives) {
  TestLevel level("1 1 2");
  HeaderTarget target;
  target.node->SetWorldPosition({1, 5});
  PieceWhorl piece(
      "blocker", &[]() -> Node& {
        Node& node = Node::Make("piece");
        node.Add<CollectedPiece>();
        return node;
      }());
  // The cast holds because the node was given a CollectedPiece as its behavior.
  auto& view = static_cast<CollectedPiece&>(*piece.SharedBehavior());
  view.SetPiece(piece);
  view.MovePieceToHeader(&target, 0);
  // Ten frames of 0.02 seconds are 0.2 seconds: the piece is still under way, holds its lock and
  // is not yet counted.
  level.Step(10);
  EXPECT_EQ(level.locks, 1);
  EXPECT_EQ(target.remaining, 2);
  level.Step(50);
  EXPECT_EQ(level.locks, 0);
  EXPECT_EQ(target.remaining, 1);
  EXPECT_EQ(view.completed, 1);
  EXPECT_NEAR(piece.SceneNode()->WorldPosition().y, 5, 1e-3);

  // What can't fly is completed at once, and holds nothing up.
  level.isPlaying = false;
  // No frame passes between the call and the check, so the completion has to happen within the
  // call.
  view.MovePieceToHeader(&target, 0);
  EXPECT_EQ(view.completed, 2);
  level.isPlaying = true;
  view.MovePieceToHeader(nullptr, 0);
  EXPECT_EQ(view.completed, 3);
  EXPECT_EQ(level.locks, 0);
}

}  // namespace Corvana::Casual
