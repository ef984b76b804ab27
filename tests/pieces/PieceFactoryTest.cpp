/*
 * Checks how the piece factory turns text into pieces and squares, writes pieces back as text, and
 * reuses them through pools kept by tag. The tests share one route: a tag goes into the factory,
 * and the piece that comes out is judged by its tag, colour, layers, look or place on the board.
 * The fixture's level supplies the board and the dice that conversions draw from. The factory is a
 * single instance reached through Instance, so tests that count a pool first empty it or note its
 * size.
 */
#include <gtest/gtest.h>

#include "engine/motion/Tween.h"
#include "foundation/AppSettings.h"
#include "pieces/PieceBlocker.h"
#include "pieces/PieceCube.h"
#include "pieces/PieceFactory.h"
#include "pieces/SquareCovers.h"
#include "tests/hits/TestHits.h"

namespace Corvana::Casual {
namespace {

// Members are built in the order they stand here, so the content and the level exist before the
// factory is fetched.
class PieceFactoryTest : public testing::Test {
 protected:
  TestContent content;
  HitsLevel level{"1"};
  PieceFactory& factory = PieceFactory::Instance();
};

TEST_F(PieceFactoryTest, MakesPiecesByTheirTags) {
  // The tag of a piece is not simply the text it was asked for. Superconducting aside, colour
  // matters: piece4-superCooled becomes specialLightning4, but piece6-superCooled becomes
  // specialBomb. Likewise iceCube3 ends up with two layers.
  struct {
    std::string tag, piece;
    int color, layers;
    std::string content;
  } const cases[] = {{"3", "cubePiece", 3, 0, ""},
                     {"\"piece6\"", "cubePiece", 6, 0, ""},
                     {"piece2-blast-vertical", "specialBlastVertical", 2, 0, ""},
                     {"piece4-superCooled", "specialLightning4", 4, 0, ""},
                     {"piece6-superCooled", "specialBomb", 6, 0, ""},
                     {"specialLightning5", "specialLightning5", 5, 0, ""},
                     {"crateBlocker", "crateBlocker", 0, 1, ""},
                     {"choco-2", "chocolateBlocker", 0, 2, ""},
                     {"choco-3-4", "chocolateBlocker", 4, 3, ""},
                     {"iceCube1", "iceCube", 0, 1, ""},
                     {"iceCube3", "iceCube", 0, 2, ""},
                     {"iceCube-2-lightning-3", "iceCube", 0, 2, "specialLightning3"},
                     {"alienBlocker", "teddyBearBlocker", 0, 1, ""}};
  for (const auto& c : cases) {
    // Each tag is tried on two ways, a direct spawn and a clone of a piece from GetPiece, so a
    // clone that loses its colour, layers or content fails as well.
    for (PieceWhorl* piece : {factory.Spawn(c.tag), factory.GetPiece(c.tag)->Clone()}) {
      ASSERT_TRUE(piece) << c.tag;
      EXPECT_EQ(piece->Tag(), c.piece) << c.tag;
      EXPECT_TRUE(piece->SceneNode()) << c.tag;
      // Blockers carry a colour, layers and content of their own. For other pieces the cast gives
      // null, and the table's 0 layers and empty content stand for that.
      const auto* blocker = dynamic_cast<PieceBlocker*>(piece);
      EXPECT_EQ(blocker ? blocker->Color() : piece->PieceColor(), c.color) << c.tag;
      EXPECT_EQ(blocker ? blocker->Layers() : 0, c.layers) << c.tag;
      EXPECT_EQ(blocker ? blocker->Content() : "", c.content) << c.tag;
    }
  }
  // Numbers out of range fail like unknown words: a cube of colour 7, chocolate with four layers
  // or chocolate of colour 6 gives null and not a nearest match.
  for (const char* unknown : {"", "7", "piece", "choco-4", "choco-1-6", "crate"}) {
    EXPECT_FALSE(factory.Spawn(unknown)) << unknown;
    EXPECT_FALSE(factory.GetPiece(unknown)) << unknown;
  }
}

TEST_F(PieceFactoryTest, SquaresByTheirTags) {
  // Unlike pieces, squares have a fallback: the unknown "?" gives the default square.
  const std::pair<const char*, const char*> cases[] = {
      {"cloud", "cloud"}, {"\"bubble2\"", "bubble"}, {"h", "hole"}, {"d", "default"}, {"?", "default"}};
  for (const auto& [tag, square] : cases) EXPECT_EQ(PieceFactory::GetSquare(tag)->Tag(), square) << tag;
}

TEST_F(PieceFactoryTest, KnowsTheTilesOfTheMapEditorAndTheShortNamesOfDuels) {
  // Sweeps a whole range of tile numbers, so that a table entry with a misspelt piece tag is found
  // without listing each one.
  for (int gid = 0; gid < 320; ++gid) {
    const std::string_view tag = PieceFactory::GetPieceTag(gid);
    EXPECT_TRUE(tag.empty() || tag == "boxPositive" || FactoryTags::IsPiece(tag)) << tag;
  }
  EXPECT_EQ(PieceFactory::GetPieceTag(88), "");
  EXPECT_EQ(PieceFactory::GetSquareTag(130), "hole");
  EXPECT_EQ(PieceFactory::GetTutorialTag(140), "empty");
  EXPECT_EQ(PieceFactory::ConvertToRegularNameTag("pb2"), "plantBlocker2");
  EXPECT_EQ(PieceFactory::ConvertToRegularNameTag("cham"), "cubePiece");
}

TEST_F(PieceFactoryTest, AStateIsWrittenAndReadAgain) {
  // The position goes into the state as row.column, so {3, 5} is written as 3.5.
  const auto write = [&](const char* tag, BoardPosition position) {
    PieceWhorl& piece = *factory.Spawn(tag);
    piece.SetPosition(position);
    return piece.FactoryTag();
  };
  EXPECT_EQ(write("1", {3, 5}), "cb-3.5-cb-1-4");  // the other side of a duel sees red as blue
  EXPECT_EQ(write("choco-3", {2, 5}), "cho3-2.5");
  EXPECT_EQ(write("crateBlocker", {0, 8}), "crb-0.8");
  EXPECT_EQ(write("teddy", {1, 1}), "ab-1.1");

  // Reading takes colours as they stand, while writing may swap them: a cube of colour 1 is
  // written with a 4, and a 4 that is read stays 4.
  const auto read = [&](const char* state) { return factory.GetPieceFromFactoryTag(state); };
  EXPECT_EQ(read("\"cho3-2.5\"")->FactoryTag(), "cho3-2.5");
  EXPECT_EQ(read("crb-0.8")->Position(), (BoardPosition{0, 8}));
  EXPECT_EQ(read("cb-3.5-cb-2-4")->PieceColor(), 4);
  // In cb-2-4 the first number is the multiplier and the second the colour.
  EXPECT_EQ(read("cb-3.5-cb-2-4")->Multiplier(), 2);
  EXPECT_EQ(read("cb-3.5-sli-1-4")->Tag(), "specialLightning4");
  EXPECT_EQ(read("cb-0.0-sli-1-6")->Tag(), "specialBomb");  // there is no lightning of the sixth colour
  EXPECT_EQ(read("ic3-2.2")->Tag(), "iceCube");
  // A state with a missing part throws, whereas an unknown tag given to Spawn yields null. Callers
  // have to handle the two differently.
  EXPECT_THROW(read("cb-3.5"), GameError);
  EXPECT_THROW(read("crb"), GameError);
}

TEST_F(PieceFactoryTest, WhereCubesCarrySpecialsTheyKeepThem) {
  // With this setting off, piece3-bomb stays a cube that carries the bomb instead of becoming the
  // bare specialBomb.
  AppSettings::Current().onlyUnCubedSpecials = false;
  PieceWhorl& cube = *factory.Spawn("piece3-bomb");
  EXPECT_EQ(cube.Tag(), "cubeSpecialBomb");
  EXPECT_EQ(cube.Clone()->Tag(), "cubeSpecialBomb");
  // The piece was never put on the board, so its position is still -1.-1, which explains the
  // doubled dash.
  EXPECT_EQ(cube.FactoryTag(), "cb--1.-1-sbo-1-3");
  cube.SharedBehavior()->DestroyPiece();
  // A plain cube spawned after the special was destroyed must not come out with the special's tag.
  EXPECT_EQ(factory.Spawn("2")->Tag(), "cubePiece");
}

// Every draw counts: both sides of a duel throw the same dice.
TEST_F(PieceFactoryTest, OnlyTheDirectionOfARocketIsDrawn) {
  // The column draws says how many random booleans the conversion may take from the level's dice.
  struct {
    CubeSymbol symbol;
    int levelPosition, draws;
    std::string special;
  } const cases[] = {{CubeSymbol::Bomb, 100, 0, "specialBomb"},
                     {CubeSymbol::Lightning, 100, 0, "specialLightning1"},
                     {CubeSymbol::Blast, 100, 1, "specialBlast"},
                     {CubeSymbol::Blast, 7, 0, "specialBlastVertical"}};  // the lesson of rockets
  for (const auto& c : cases) {
    level.levelPosition = c.levelPosition;
    // Set alike for every case, so the two Blast cases differ only in the level position.
    level.hasCompletedTutorials = false;
    // A copy, so advancing it leaves the level's own dice alone. It is taken before the cube is
    // spawned, so a draw made by spawning would show up too.
    FastRandom expected = level.Random();
    for (int i = 0; i < c.draws; ++i) expected.NextBool();
    PieceWhorl& cube = factory.SpawnPiece(1);
    level.Board().ReplacePiece(cube, {0, 0});
    const PieceWhorl& special = static_cast<PieceCubeBehavior*>(cube.SharedBehavior())->ConvertToSpecial(c.symbol);
    // Only the beginning is compared, as a drawn rocket may point either way.
    EXPECT_TRUE(special.Tag().starts_with(c.special));
    EXPECT_EQ(level.Board().GetPiece({0, 0}), &special);
    // The next numbers agree only if both generators have advanced equally far. One draw too many
    // in the conversion would shift every later roll.
    EXPECT_EQ(level.Random().NextInt(), expected.NextInt());
  }
}

// Changes as much of a cube as possible, recycles it, takes the same object out again and compares
// it with its first state. A new field on a piece or its view that recycling must reset belongs in
// this test.
TEST_F(PieceFactoryTest, NothingIsLeftOfAnEarlierUse) {
  struct Observer : IPieceObserver {
    int calls = 0;
    void OnHit(const Hit&, float) override { ++calls; }
  } observer;
  PieceWhorl& piece = *factory.Spawn("1");
  auto& view = *static_cast<PieceCubeBehavior*>(piece.SharedBehavior());
  // A snapshot as text: sprite name, visibility and green value of each renderer, then the sorting
  // order and layer of the group. Of the colour only green is compared, which is why the tint
  // below sets it to 0.
  const auto looks = [&] {
    std::string all;
    piece.SceneNode()->Each<SpriteRenderer>([&](SpriteRenderer& each) {
      all += (each.sprite ? each.sprite->name : "none") + (each.Owner().IsActiveInHierarchy() ? " " : " (hidden) ") +
             std::to_string(each.colour.g) + "\n";
    });
    const auto& group = *piece.SceneNode()->Get<SortingGroup>();
    return all + std::to_string(group.sortingOrder) + std::to_string(static_cast<int>(group.sortingLayer));
  };
  const std::string before = looks();

  const Hit hit(piece);
  piece.Attach(observer);
  piece.OnHit(hit, 0);
  piece.SetIsLocked(true);
  view.ConvertToMultiPoint();
  view.EnableGlow();
  view.SetSymbol(CubeSymbol::Bomb);
  view.MoveToSortingLayer(SortingLayer::UI2);
  view.MoveToOrderInLayer(40);
  piece.SceneNode()->Each<SpriteRenderer>([](SpriteRenderer& each) { each.colour = {1, 0, 0, 0.5f}; });
  Tween::Scale(*piece.SceneNode(), 3, 1);
  view.ConsolidateTo({5, 5});
  view.StartDelayedDestroyPiece(0.1f);
  // Proves that the snapshot notices the changes. Without this, the equal looks further down would
  // mean nothing.
  EXPECT_NE(looks(), before);
  while (factory.PoolSize("cubePiece") > 0) factory.SpawnPiece(2);
  // The pool was emptied just before, so recycling twice must leave exactly one entry. A second
  // entry would hand the same object to two users.
  factory.Recycle(piece);
  factory.Recycle(piece);
  EXPECT_EQ(factory.PoolSize("cubePiece"), 1);

  // With one piece in the pool the factory has to give back this very one, which makes the checks
  // below about reuse and not about a new piece.
  ASSERT_EQ(factory.Spawn("1"), &piece);
  EXPECT_EQ(looks(), before);
  // Gives the scaling, the move and the delayed destruction time to act, in case one of them
  // outlived the recycling.
  level.Step(30);
  EXPECT_EQ(looks(), before);
  EXPECT_EQ(piece.SceneNode()->Scale(), Vec3(1, 1, 1));
  EXPECT_EQ(piece.SceneNode()->WorldPosition(), Vec3());
  EXPECT_EQ(piece.Multiplier(), 1);
  EXPECT_FALSE(piece.IsLocked() || piece.HasProcessedHit(hit) || piece.isRecycled);
  // A fresh hit, which the piece can't have processed. The observer of the earlier use must stay
  // at its one call.
  piece.OnHit(Hit(piece), 0);
  EXPECT_EQ(observer.calls, 1);
}

// The background covers what comes from above, but not the gap above a column that begins lower.
TEST_F(PieceFactoryTest, ANewPieceComesIntoSightWhereItsColumnBegins) {
  // Hides the fixture's level of the same name, as this test needs a board of its own.
  HitsLevel level("# 1, 2 1, 2 3");
  level.Tap({0, 0});
  level.Step();
  // One step after the tap the new piece is still on its way, and the square it is meant for
  // already knows it.
  const PieceWhorl* piece = level.Board().GetSquare({0, 0})->WaitingForPiece();
  ASSERT_TRUE(piece);
  const auto& drawn = *piece->SceneNode()->Get<SortingGroup>();
  // Far below 0 while the piece is above its column, so that it is drawn behind; once settled it
  // is back at 0.
  EXPECT_LT(drawn.sortingOrder, -1000);
  level.Settle();
  EXPECT_EQ(drawn.sortingOrder, 0);
}

TEST_F(PieceFactoryTest, AfterALevelItsPiecesWaitForTheNext) {
  PieceWhorl& cube = *factory.Spawn("1");
  factory.GetPiece("crateBlocker");
  // Counted after the spawn, so the cube above is in use and not part of this number. The crate
  // goes to a pool of its own and doesn't affect it.
  const int waiting = factory.PoolSize("cubePiece");
  factory.TakeBackAll();
  EXPECT_EQ(factory.PoolSize("cubePiece"), waiting + 2);  // with the one of the board
  EXPECT_TRUE(cube.isRecycled);
  factory.CacheRequiredResources();
  // Caching guarantees a minimum of cubes, while the crates come to an exact number.
  EXPECT_GE(factory.PoolSize("cubePiece"), 100);
  EXPECT_EQ(factory.PoolSize("crateBlocker"), 5);
}

}  // namespace
}  // namespace Corvana::Casual
