// What all blockers of two by two cells share, tried with a plain one: a crate's view on a main piece.
#include "board/PieceResources.h"
#include "engine/base/Log.h"
#include "pieces/PieceComposedBlocker.h"
#include "pieces/PieceFactory.h"
#include "tests/engine/TestErrors.h"
#include "tests/hits/TestHits.h"

namespace Corvana::Casual {
namespace {

// Records what a two by two blocker hears, to test the main piece and its parts without the habits
// of a real kind. The main piece is put on the board by hand at the upper left cell, and Fill
// comes after it, so that the parts written in the level's text can find it. Each test then taps
// cubes and checks the cells, the distances between parts or the reported error.
class PlainComposedBlocker : public PieceComposedBlocker {
 public:
  explicit PlainComposedBlocker(bool falls)
      : PieceComposedBlocker("largeTeddy-1", &PieceResources::GetTemplate("composedBlockerPart")->Make()) {
    holdsItsCell = !falls;
    SetUp({});
    SharedBehavior()->SetPiece(*this);
  }
  void OnHit(const Hit&, float) override { heard += "hit "; }
  void OnAdjacentHit(const Hit&, float) override { heard += "beside "; }
  std::string heard;
};

class ComposedBlockerTest : public HitsTest {};

TEST_F(ComposedBlockerTest, PartsHoldTheirCellsPassHitsOnAndLeaveWithTheMainPiece) {
  HitsLevel level(". largeTeddy-2 3, largeTeddy-3 largeTeddy-4 4, 2 1 1, 2 specialBlastVertical 5");
  PlainComposedBlocker main(false);
  level.Board().SetPiece(main, {3, 0});
  level.Fill();
  level.Tap({0, 0});
  level.Settle();
  EXPECT_EQ(level.Board().GetPiece({1, 0}), nullptr);
  level.Tap({0, 1});
  level.Settle();
  // The 2s in column 0 touch one part: "beside". The vertical blast then runs through both parts
  // in column 1: "hit" twice.
  EXPECT_EQ(main.heard, "beside hit hit ");

  main.RemoveParts();
  level.BoardProcessor().ResumeBoardProcessing();
  level.Settle();
  // The one left is the main piece itself.
  EXPECT_EQ(main.GetPieceComposition().size(), 1u);
  EXPECT_FALSE(level.Board().HasPieceWithTag("largeTeddy-part"));
  EXPECT_EQ(level.Problems(), "");
}

// The cubes ahead of it make its lower parts brake, each at another moment.
TEST_F(ComposedBlockerTest, ItFallsInOnePiece) {
  HitsLevel level(". largeTeddy-2, largeTeddy-3 largeTeddy-4, 2 1, 3 1, 1 1, 1 4, 1 5, 1 1, 1 1");
  PlainComposedBlocker main(true);
  level.Board().SetPiece(main, {8, 0});
  level.Fill();
  level.Tap({0, 0});
  for (int frame = 0; frame < 150; ++frame) {
    if (frame == 25) level.Tap({0, 1});
    level.Step();
    for (const PieceWhorl* part : main.GetPieceComposition()) {
      const float below = main.SceneNode()->WorldPosition().y - part->SceneNode()->WorldPosition().y;
      // Rows lie 0.77 apart and a lower part has row -1, so it must hang 0.77 below; the main
      // piece compares with itself and gives 0.
      ASSERT_NEAR(below, -0.77f * part->PositionComposed().row, 0.001f) << "frame " << frame;
    }
  }
  level.Settle();
  EXPECT_LT(main.Row(), 6);
  EXPECT_EQ(level.Problems(), "");
}

TEST_F(ComposedBlockerTest, APartWithoutItsMainPieceIsLeftStanding) {
  ExpectError("has no main piece");
  HitsLevel level("3 largeSafe-2, 1 1");
  std::string errors;
  Log::SetListener([&](Log::Level, std::string_view line) { errors += line; });
  level.Fill();
  // The listener writes to a local string, so it is taken off before that string goes.
  Log::SetListener({});
  EXPECT_EQ(errors, "the largeSafe-part on 1.1 has no main piece");
  level.Tap({0, 0});
  level.Settle();
  // Column 0 drops and refills, while the part keeps its cell and lets nothing into the one
  // beneath it.
  EXPECT_EQ(level.Text(), Lines("6 largeSafe-part, 3 ."));
}

}  // namespace
}  // namespace Corvana::Casual
