/*
 * Plays small boards written as text and checks how pieces fall, how gaps fill and when the
 * processor reports that it is done. Rows are written from the top but counted from the bottom, so
 * {0, 0} is the first cell of the last row; "#" is a hole, "." an empty cell, and new pieces have
 * colour 6 unless a test says otherwise. A tap sets the processor going, Step moves it on by
 * frames and Settle runs it to rest, after which Text gives the board and Problems must be empty.
 */
#include <gtest/gtest.h>

#include "board/PieceSharedBehavior.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Casual {

class BoardProcessorTest : public EngineTest {};

struct ProcessingLog : IBoardProcessorObserver {
  void OnProcessingResumed() override { text += "resumed "; }
  void OnProcessingStopped() override { text += "stopped "; }
  void OnProcessingCompleted() override { text += "completed "; }
  std::string text;
};

TEST_F(BoardProcessorTest, ATapClearsItsGroupAndTheColumnsFallAndFill) {
  TestLevel level("3 4 5, 2 1 3, 1 1 4, 5 2 3");
  ProcessingLog log;
  level.BoardProcessor().Attach(log);
  // The 5 in the corner has no neighbour of its colour, so the tap is refused and must not start
  // the processing: the log has only one "resumed".
  EXPECT_FALSE(level.Tap({0, 0}));
  EXPECT_TRUE(level.Tap({1, 0}));
  level.Settle();
  EXPECT_EQ(level.Text(), Lines("6 6 5, 3 6 3, 2 4 4, 5 2 3"));
  EXPECT_EQ(level.Problems(), "");
  EXPECT_EQ(log.text, "resumed stopped completed ");
  EXPECT_EQ(level.points, 270);
}

TEST_F(BoardProcessorTest, PiecesFallThroughHolesButNotThroughWhatHoldsThemUp) {
  TestLevel level("3 3 3, # 2 2, 1 1 5, 1 1 5");
  // Holds the 2 above the gap in the middle column. Nothing can pass it, so both cells below stay
  // empty, while in the first column the 3 drops through the hole to the bottom.
  level.Board().GetSquare({2, 1})->SetCanMovePiece(false);
  ASSERT_TRUE(level.Tap({0, 0}));
  level.Settle();
  EXPECT_EQ(level.Text(), Lines("6 3 3, # 2 2, 6 . 5, 3 . 5"));
}

// --- Falling --------------------------------------------------------------------------------------------------------

TEST_F(BoardProcessorTest, AFallBeginsSlowlyAndSpeedsUp) {
  TestLevel level("2, 1, 1");
  const Node& top = *level.Board().GetPiece({2, 0})->SceneNode();
  const float start = top.WorldPosition().y;
  level.Tap({0, 0});
  level.Step();
  EXPECT_NEAR(start - top.WorldPosition().y, 0.0043, 1e-4);
  level.Step();
  // The second step covers about twice the way of the first, as a fall from rest with steady
  // acceleration does.
  EXPECT_NEAR(start - top.WorldPosition().y, 0.0043 + 0.0090, 2e-4);
}

TEST_F(BoardProcessorTest, ALongColumnSettlesAsFastAsAShortOne) {
  const auto framesToSettle = [](const char* board) {
    TestLevel level(board);
    level.Tap({0, 0});
    int frames = 0;
    for (; !level.BoardProcessor().ProcessingIsCompleted(); ++frames) level.Step();
    return frames;
  };
  // Seven cubes drop two rows here instead of one. If each waited for the one below to move on,
  // the time would grow with the height of the column; two frames are all it may take longer.
  EXPECT_LE(framesToSettle("2, 3, 2, 3, 2, 3, 2, 1, 1"), framesToSettle("2, 1, 1") + 2);
}

TEST_F(BoardProcessorTest, NewPiecesDropInOneAboveTheOther) {
  TestLevel level("1, 1, 1");
  level.Tap({0, 0});
  float below = -100;
  for (int row = 0; row < 3; ++row) {
    // Asked before any step, so the tap itself must already have made the new pieces and assigned
    // each to its cell.
    const PieceWhorl* coming = level.Board().GetSquare({row, 0})->WaitingForPiece();
    ASSERT_NE(coming, nullptr);
    const float y = coming->SceneNode()->WorldPosition().y;
    if (row > 0) {
      EXPECT_NEAR(y - below, 0.97, 1e-4);
    }
    below = y;
  }
}

TEST_F(BoardProcessorTest, TheNextTapCountsWhileOthersStillFall) {
  TestLevel level("2 3 3, 1 4 4, 1 5 5");
  ASSERT_TRUE(level.Tap({0, 0}));
  level.Step(3);
  EXPECT_TRUE(level.Tap({0, 1}));
  // No step lies between these two taps. The threes are still struck in row 2, although the fives
  // two rows below them are already taken.
  EXPECT_TRUE(level.Tap({2, 1}));
  level.Settle();
  EXPECT_EQ(level.Text(), Lines("6 6 6, 6 6 6, 2 4 4"));
  EXPECT_EQ(level.Problems(), "");
}

// Struck in each phase of a fall: in the air, landed but not completed, at rest.
TEST_F(BoardProcessorTest, APieceTakenWhileItMovesLeavesNoDeadCell) {
  for (int steps = 0; steps < 40; ++steps) {
    TestLevel level("2 4, 1 5, 1 4");
    PieceWhorl& falling = *level.Board().GetPiece({2, 0});
    level.Tap({0, 0});
    level.Step(steps);
    // Adds none, one or two fixed updates without a whole frame, so that the blow also comes at
    // moments between frames.
    for (int extra = 0; extra < steps % 3; ++extra) level.BoardProcessor().FixedUpdate();
    falling.SharedBehavior()->DestroyPiece();
    // No tap stands behind this blow, and after many steps the board may already be at rest, so
    // the processing has to be started again for the gap to fill.
    level.BoardProcessor().ResumeBoardProcessing();
    level.Settle();
    // The outcome must not depend on the moment: the first column loses its last old cube and
    // fills with three new ones.
    ASSERT_EQ(level.Text(), Lines("6 4, 6 5, 6 4")) << "after " << steps << " steps";
    ASSERT_EQ(level.Problems(), "") << "after " << steps << " steps";
  }
}

TEST_F(BoardProcessorTest, AnotherPieceMayTakeOverAFall) {
  for (const int steps : {1, 5, 10, 15}) {
    TestLevel level("2 4, 1 5, 1 4");
    PieceWhorl& cube = *level.Board().GetPiece({2, 0});
    level.Tap({0, 0});
    level.Step(steps);
    const float height = cube.SceneNode()->WorldPosition().y;
    PieceWhorl& special = *level.PieceFactory().Spawn("specialBomb");
    // The special takes over the fall before the cube is destroyed. In the other order there would
    // be no moving piece left to take over from.
    level.BoardProcessor().ReplaceMovingPiece(cube, special);
    cube.SharedBehavior()->DestroyPiece();
    EXPECT_EQ(special.SceneNode()->WorldPosition().y, height);
    level.Settle();
    // The special lands in the bottom cell, where the cube was bound, and only two new pieces are
    // needed above it.
    EXPECT_EQ(level.Text(), Lines("6 4, 6 5, specialBomb 4"));
    EXPECT_EQ(level.Problems(), "");
  }
}

// A piece of two by two cells falls as a whole.
struct Big : PieceWhorl {
  Big() : PieceWhorl("big") { SetTag("big"); }
  const std::vector<PieceWhorl*>& GetPieceComposition() const override { return *parts; }
  // Points to the list that all four parts share, each of them included. It must be set before the
  // composition is asked for.
  const std::vector<PieceWhorl*>* parts = nullptr;
};

TEST_F(BoardProcessorTest, AComposedPieceFallsOnlyWhenAllItsPartsCan) {
  // Stands before the level so that it is destroyed after it, since the board holds these pieces
  // without owning them.
  Big parts[4];
  std::vector<PieceWhorl*> all;
  // Counted from the upper left part. With {3, 0} as its place the four parts fill the two top
  // rows of the first two columns.
  const BoardPosition offsets[] = {{0, 0}, {0, 1}, {-1, 0}, {-1, 1}};
  TestLevel level(". . 3, . . 4, 1 2 5, 1 2 3", {.withViews = false});
  for (int i = 0; i < 4; ++i) {
    parts[i].SetPositionComposed(offsets[i]);
    parts[i].parts = &all;
    all.push_back(&parts[i]);
    level.Board().SetPiece(parts[i], BoardPosition{3, 0} + offsets[i]);
  }
  level.Tap({0, 0});
  level.Settle();
  // The left half has two free cells below it, but the twos still carry the right half, so the
  // whole piece stays and the gap under it is not filled.
  EXPECT_EQ(level.Text(), Lines("big big 3, big big 4, . 2 5, . 2 3"));
  level.Tap({0, 1});
  level.Settle();
  EXPECT_EQ(level.Text(), Lines("6 6 3, 6 6 4, big big 5, big big 3"));
  EXPECT_EQ(level.Problems(), "");
}

// --- Settling -------------------------------------------------------------------------------------------------------

TEST_F(BoardProcessorTest, ALockDelaysTheCompletionButNotTheStop) {
  TestLevel level("1 1 2");
  ProcessingLog log;
  level.BoardProcessor().Attach(log);
  level.BoardProcessor().AddLock();
  level.Tap({0, 0});
  level.Step(200);
  EXPECT_EQ(log.text, "resumed stopped ");
  level.BoardProcessor().RemoveLock();
  // One removal more than there were locks; it must not keep the completion from coming.
  level.BoardProcessor().RemoveLock();
  level.Step(2);
  EXPECT_EQ(log.text, "resumed stopped completed ");
}

TEST_F(BoardProcessorTest, FiveHundredTapsLeaveASoundBoard) {
  for (const bool withViews : {true, false}) {
    for (const int framesBetweenTaps : {0, 7, 17, 60}) {
      TestLevel level(R"(
        . . . . . . . . .
        . . . # . . . . .
        . . . . . . # # .
        . . . . . . . . .
        . # . . . . . . .
        . . . . . . . . .
        . . . . # . . . .
        . . . . . . . . .
        . . . . . . . . .)",
                      {.withViews = withViews, .refill = {1, 2, 3, 4}, .seed = framesBetweenTaps + 1});
      // One of the rounds runs at 20 frames a second instead of 60, so that each frame has to
      // cover more of a fall.
      level.frameSeconds = framesBetweenTaps == 7 ? 0.05 : 1.0 / 60;
      level.Fill();
      FastRandom finger(framesBetweenTaps);
      while (level.moves < 500) {
        if (level.Tap({finger.Next(9), finger.Next(9)})) level.Step(framesBetweenTaps);
        // With no frames between taps nothing else would move the board on, and the loop could run
        // out of groups to tap. On average every fiftieth try lets a frame pass.
        if (finger.Next(50) == 0) level.Step();
        if (level.MoveFinder().NoPossibleMovesOnBoard()) {
          // A shuffle that fails has to end the test, because without a possible move the count of
          // 500 would not be reached.
          ASSERT_TRUE(level.Shuffle());
        }
      }
      level.Settle();
      ASSERT_EQ(level.Problems(), "") << framesBetweenTaps << " frames between taps";
    }
  }
}

}  // namespace Corvana::Casual
