// What only shows between two levels, or between two things that happen at once.
#include "engine/draw/SortingGroup.h"
#include "engine/text/Label.h"
#include "foundation/Game.h"
#include "hits/ComboBehavior.h"
#include "opponents/MoveGeneratorAI.h"
#include "pieces/PieceBlocker.h"
#include "pieces/PieceFactory.h"
#include "tests/hits/TestHits.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Plays tiny boards written as text, taps or strikes them, and compares the outcome with an exact
// board, score target or state. Tests built on the fixture start a level through Play, which wraps
// the board in level settings, then drive its frames by way of one TestGame. The two plain tests
// above the first fixture test work on a HitsLevel instead. Several cases depend on pieces being
// recycled and handed out again, or on a lock, a fall and a collection meeting in the same frames.
class BoardFaultsTest : public testing::Test {
 protected:
  // The settings in more come first and the board last, since each row of it is indented by two
  // spaces under the word "board".
  void Play(const std::string& board, const std::string& more = "moves 9\n") {
    std::string text = more + "refill 4\nstars 1 2 3\nboard\n  ";
    for (const char c : Lines(board)) text += c == '\n' ? std::string("\n  ") : std::string(1, c);
    game.Play(text);
  }
  // Gives up after 400 frames, so a level that hangs gives false just like a lost one.
  bool WasWon() {
    for (int i = 0; i < 400 && game.Level().IsPlaying() && !game.Level().IsRunningPostLevelCompleteSequence(); ++i) {
      game.Frames(1);
    }
    return game.Level().IsRunningPostLevelCompleteSequence();
  }
  TestGame game;
};

TEST(PooledSpecials, KeepNeitherColourNorSortingLayer) {
  const TestContent content;
  HitsLevel level("1");
  PieceFactory& factory = PieceFactory::Instance();
  PieceWhorl& bomb = *factory.Spawn("piece3-bomb");
  bomb.SharedBehavior()->MoveToSortingLayer(SortingLayer::UI1);
  factory.Recycle(bomb);
  // The same object comes back under another tag, so whatever the first life left on it would show
  // here.
  ASSERT_EQ(factory.Spawn("specialBomb"), &bomb);
  EXPECT_EQ(bomb.PieceColor(), 0);
  EXPECT_EQ(bomb.SceneNode()->Get<SortingGroup>()->sortingLayer, SortingLayer::Default);
}

TEST(LightningCombo, ShowsTheCloudInTheLightningsColour) {
  const TestContent content;
  HitsLevel level("piece2-bomb specialLightning4");
  level.Tap({0, 0});
  level.Step(15);
  std::string clouds;
  level.ContainerWorld().GetBelow<ComboBehavior>()->Owner().Each<SpriteRenderer>([&](SpriteRenderer& each) {
    // One character is added per cloud, so "4" also proves there is a single one; two would give
    // "44".
    if (each.sprite && each.sprite->name.starts_with("special-thundercloud-")) clouds += each.sprite->name.back();
  });
  EXPECT_EQ(clouds, "4");
}

TEST_F(BoardFaultsTest, NobodySearchesForMovesWhilePiecesFallAfterATeddy) {
  Play("teddy, 1, 1, 3", "moves 9\ntarget 3 1\n");
  game.Tap({1, 0});
  for (int i = 0; i < 300; ++i) {
    game.Frames(1);
    ASSERT_TRUE(game.Level().IsPlaying()) << game.Board();
  }
  // Row 0 is the bottom. The two 1s go, the teddy sinks onto the 3 and leaves, and three cubes of
  // the refill colour 4 drop in.
  EXPECT_EQ(game.Board(), Lines("4, 4, 4, 3"));
}

TEST_F(BoardFaultsTest, TheSecondTeddyOfTheLastMoveStillComesHome) {
  // Both teddies stand in column 0, so the upper one can come down after the lower one has left,
  // when no move remains.
  Play("teddy 2, teddy 3, 1 2, 1 3, 3 2", "moves 1\ntarget teddy\n");
  game.Tap({1, 0});
  EXPECT_TRUE(WasWon());
}

TEST_F(BoardFaultsTest, APooledBlockerHearsTheNextLevel) {
  const std::string board = "choco-3 choco-3 choco-3 choco-3 choco-3, 1 1 2 3 2";
  Play(board, "moves 9\ntarget chocolate\n");
  Play(board, "moves 9\ntarget chocolate\n");
  // The wall stands at column 4, away from the tapped 1s in columns 0 and 1, so it is the move
  // that clears its memory and not a hit beside it.
  PieceWhorl& wall = *game.Level().Board().GetPiece({1, 4});
  const Hit hit;
  wall.RegisterHit(hit);
  game.Tap({0, 0});
  EXPECT_FALSE(wall.HasProcessedHit(hit)) << "each move makes it forget";
}

TEST_F(BoardFaultsTest, ACollectionWithoutAFlightEndsAtOnceAndLeavesTheHitsCubesInPlace) {
  Play("1 1, singleBalloon-0 1, 2 3", "moves 9\ntarget 3 1\n");
  struct Collector : IPieceObserver {
    PieceSharedBehavior* view;
    void OnAdjacentHit(const Hit&, float) override {
      // One lock on the board and two on the level: ending the collection must release them all.
      view->LockBoardUntilCollected();
      view->LockLevelUntilCollected();
      view->LockLevelUntilCollected();
      view->MovePieceToHeader(nullptr, 0);
    }
  } collector;
  PieceWhorl& balloon = *game.Level().Board().GetPiece({1, 0});
  const PieceWhorl& above = *game.Level().Board().GetPiece({2, 0});
  collector.view = balloon.SharedBehavior();
  // Takes away the balloon's own observers, so that the collector alone answers the hit.
  balloon.DetachAll();
  balloon.Attach(collector);
  game.Level().Board().RaiseOnHit(*game.Level().Board().FindTapCubesHit({2, 0}), true);
  EXPECT_TRUE(balloon.isRecycled);
  // Checked before any frame has run; afterwards the cube above may fall.
  EXPECT_FALSE(game.Level().IsLocked() || game.Level().Board().IsLocked() || above.IsMoving());
  game.Settle();
  EXPECT_EQ(game.Board(), Lines("4 1, 1 1, 2 3"));
}

TEST_F(BoardFaultsTest, WhenNoShuffleHelpsTheHeaderShowsNoMoves) {
  // Two cubes of different colours make no group in any order.
  Play("1 2", "moves 9\ntarget 1 5\n");
  const Node& header = *StagioBase::FindSceneNode(nullptr, "IngameHeader", false);
  const auto showsNine = [&] {
    bool found = false;
    const_cast<Node&>(header).Each<Label>([&](const Label& label) { found |= label.text == "9"; });
    return found;
  };
  EXPECT_TRUE(showsNine());
  game.Level().RunOutOfMoves();
  EXPECT_FALSE(showsNine());
}

TEST_F(BoardFaultsTest, TheSoundsOfCoinsAreLoadedAtTheStart) {
  EXPECT_TRUE(Game::Instance().AudioEngine()->ContainsAudioClips("audio/global"));
}

TEST_F(BoardFaultsTest, TheSoundsOfTheStarsAndOfCancellingExist) {
  Play("1 1");
  IAudioEngine& audio = *Game::Instance().AudioEngine();
  for (const char* sound :
       {"sfx-ingame-heart-level-1", "sfx-ingame-heart-level-2", "sfx-ingame-heart-level-3", "sfx-button-cancel"}) {
    audio.PlaySound(sound);
    EXPECT_TRUE(audio.IsSoundGroupPlaying(sound)) << sound;
  }
}

}  // namespace
}  // namespace Corvana::Casual
