/*
 * Checks the drawn board: which cell a finger touches, which ground sprite a tile gets, where rims
 * and shadows show, and how the dark mask opens up a cell. The fixture opens the libraries and
 * sets up screen and camera before a test makes its TestLevel. The tests of fingers and tiles call
 * Draw first, since they look at what it has placed. Cells are given as row and column, with row 0
 * at the bottom.
 */
#include <gtest/gtest.h>

#include "board/GameWorldMaskBehavior.h"
#include "engine/assets/Bundle.h"
#include "engine/base/Files.h"
#include "engine/draw/Camera.h"
#include "engine/draw/Screen.h"
#include "engine/draw/SpriteRenderer.h"
#include "engine/scene/Template.h"
#include "foundation/Game.h"
#include "foundation/ResourceCache.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/NamedSprites.h"

namespace Corvana::Casual {

class BoardViewTest : public EngineTest {
 protected:
  BoardViewTest() {
    Files::SetFolders("assets", "player");
    Library::Open(std::make_shared<NamedSprites>());
    Library::Open(Bundle::Read(Files::AssetPath("AssetBundles/Android/ingame")));
    Screen::SetSize({720, 1280});
    Node& eye = Node::Make("camera");
    eye.SetPosition({0, 0, -10});
    eye.Add<Camera>();
  }
  ~BoardViewTest() override { Game::Reset(); }
};

TEST_F(BoardViewTest, AFingerFindsItsCell) {
  TestLevel level("1 2 3, 4 # 6");
  level.BoardView().Draw();
  for (int row = 0; row < 2; ++row) {
    for (int column = 0; column < 3; ++column) {
      // From cell to pixels and back must give the same cell, also 37 pixels aside on both axes,
      // and also for the hole at {0, 1}, which holds no piece.
      const Vec2 pixels = Camera::Main()->ToScreen(level.BoardView().GetDefaultSquarePosition({row, column}));
      for (const Vec2 aside : {Vec2{0, 0}, Vec2{37, 37}, Vec2{-37, -37}}) {
        EXPECT_EQ(level.BoardView().GetSquarePosition(pixels + aside), (BoardPosition{row, column}));
      }
    }
  }
  EXPECT_EQ(level.BoardView().GetSquarePosition({5, 5}), std::nullopt);
}

TEST_F(BoardViewTest, TilesTakeTheirShapeFromTheGapsAroundThem) {
  TestLevel level("1 2 3 4, 5 # 1 2, 3 4 5 1");
  level.BoardView().Draw();
  const auto expect = [&](BoardPosition position, const std::string& sprite, float degrees) {
    const Node& tile = *level.Board().GetSquare(position)->SceneNode();
    EXPECT_EQ(tile.FindBelow("ground")->Get<SpriteRenderer>()->sprite->name, sprite) << position.Key();
    EXPECT_EQ(tile.FindBelow("rim")->Get<SpriteRenderer>()->sprite->name, sprite + "-rim") << position.Key();
    EXPECT_NEAR(tile.FindBelow("ground")->Rotation().InDegrees().z, degrees, 0.01) << position.Key();
  };
  // Row 2 is the top. The upper corners have a sprite each, while the lower ones share solid-1000
  // and turn it by -180 and -90 degrees. The cell {1, 0} has the hole at its side and still gets
  // solid-0000.
  expect({2, 0}, "solid-1000-tall", 0);
  expect({2, 3}, "solid-0100-tall", 0);
  expect({0, 0}, "solid-1000", -180);
  expect({0, 3}, "solid-1000", -90);
  expect({1, 0}, "solid-0000", 0);
  expect({1, 1}, "hole-1111-tall", 0);
}

// Below its neighbours' grounds nobody sees the rim and shadow of a tile: in a full board that is most of them.
TEST_F(BoardViewTest, OnlyTilesBesideAGapHaveARimAndAShadow) {
  TestLevel level("1 2 3 4 5, 2 3 4 5 1, 3 4 5 1 2, 4 5 1 2 3, 5 1 2 # 4");
  level.BoardView().Draw();
  std::string rims;
  // The top row goes first, so that the string reads like the level's text.
  for (int row = 4; row >= 0; --row) {
    for (int column = 0; column < 5; ++column) {
      Node& tile = *level.Board().GetSquare({row, column})->SceneNode();
      const bool hasRim = tile.At("rim")->IsActive();
      const bool isGap = row == 0 && column == 3;  // no shadow
      EXPECT_EQ(tile.At("shadow")->IsActive(), hasRim && !isGap) << row << "." << column;
      rims += hasRim ? 'r' : '-';
    }
    rims += ' ';
  }
  // The gap is at {0, 3}. In the fourth group, which is row 1, column 2 has a rim though it meets
  // the gap only at a corner.
  EXPECT_EQ(rims, "rrrrr r---r r---r r-rrr rrrrr ");
}

TEST_F(BoardViewTest, TheMaskLeavesOutWhatThePlayerShallLookAt) {
  TestLevel level("1 2 3, 4 5 6");
  GameWorldMaskBehavior& mask = *Library::Find<Template>("gameWorldMask")->Make().Get<GameWorldMaskBehavior>();
  mask.Initialize();
  const auto darkParts = [&] {
    int dark = 0;
    mask.Owner().Each<SpriteRenderer>([&](const SpriteRenderer& part) { dark += part.IsEnabled(); });
    return dark;
  };
  EXPECT_EQ(darkParts(), 0);
  mask.Show();
  // Six are the masks of the 2 x 3 cells; the other four stay dark whichever cell is opened.
  EXPECT_EQ(darkParts(), 6 + 4);
  mask.GetSquareMask({1, 2})->ConfigureBackground(false);
  mask.Update();
  EXPECT_EQ(darkParts(), 5 + 4 + 1) << "a strip behind its piece hides what stands above";
  // An opened cell stays open through Hide and Show, until Reset closes it.
  mask.Hide();
  mask.Show();
  EXPECT_EQ(darkParts(), 5 + 4 + 1);
  mask.Reset();
  EXPECT_EQ(darkParts(), 6 + 4);
  EXPECT_EQ(mask.GetSquareMask({2, 0}), nullptr);
}

}  // namespace Corvana::Casual
