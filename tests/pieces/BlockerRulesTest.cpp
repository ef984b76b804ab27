// The rules of each kind of blocker, on small boards of the real game. What drops in has the colour 4.
#include <sstream>

#include "pieces/PieceBlocker.h"
#include "pieces/PieceFactory.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/hits/TestHits.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Boards go in and come out in nearly the same words: Play builds a level from them, Act runs
// short commands on it and Board writes what is left, so that a case is a line of text.
class BlockerRulesTest : public testing::Test {
 protected:
  // Two more columns at the right keep the board from being shuffled.
  void Play(const std::string& target, const std::string& board) {
    std::string text = "moves 20\nrefill 4\nstars 100000 200000 300000\ntarget " + target + "\nboard\n";
    // Each row grows by " 6 6", which Board leaves out again: "2 3" is played as "2 3 6 6". A 6 in
    // the last column of a case would join that pair.
    std::istringstream rows(Lines(board));
    for (std::string row; std::getline(rows, row);) text += "  " + row + " 6 6\n";
    game.Play(text);
  }

  // "t0.1" taps that cell, "s0.1" strikes it.
  void Act(const std::string& actions) {
    std::istringstream words(actions);
    // After the letter come row and column, with row 0 at the bottom. Each word finds a board at
    // rest, since the one before it has settled.
    for (std::string word; words >> word;) {
      const BoardPosition cell = BoardPosition::FromKey(word.substr(1));
      word[0] == 't' ? game.Tap(cell) : RunningLevel::Strike(cell);
      game.Frames(5);
      game.Settle();
    }
  }

  // Blockers by their short tag, with the layers that are left and their colour: "oyster:2/1".
  std::string Board() const {
    const WhorlBoard& board = game.Level().Board();
    std::string text;
    for (int row = board.Rows() - 1; row >= 0; --row) {
      for (int column = 0; column < board.Columns() - 2; ++column) {
        const PieceWhorl* piece = board.GetPiece({row, column});
        // An empty cell gives null here too, so the branch below has to ask for a missing piece
        // first. Writing it as "." lets IvyCount read the board while pieces still fall.
        const auto* blocker = dynamic_cast<const PieceBlocker*>(piece);
        if (!blocker) {
          text += !piece ? "." : piece->Tag() == "cubePiece" ? std::to_string(piece->PieceColor()) : piece->Tag();
        } else {
          text += blocker->ShortTag() + (blocker->Layers() > 1 ? ":" + std::to_string(blocker->Layers()) : "") +
                  (blocker->Color() > 0 ? "/" + std::to_string(blocker->Color()) : "");
        }
        text += " ";
      }
      text += ",";
    }
    return Lines(text);
  }

  int Remaining() const { return game.Level().LevelVersion()->LevelTarget()->Targets().at(0).remaining; }
  int IvyCount() const {
    std::istringstream words(Board());
    return static_cast<int>(std::count(std::istream_iterator<std::string>(words), {}, "grow"));
  }

  TestGame game;
};

TEST_F(BlockerRulesTest, EachKindTakesItsHits) {
  // A cube brings 90 points, a pearl 900 and a hatched egg 3000, so the oyster that is hit by two
  // groups gives 180 + 180 + 900 = 1260. An oyster is shut with 2 layers and open with 1. In the
  // rocket's case the oyster in its column goes from 2 to 1 and falls, while the open one beside
  // it goes back to 2.
  const struct {
    std::string rule, target, board, actions, after;
    int score, remaining;
  } cases[] = {
      {"a wall that chains set free doesn't fall", "chocolate", "chain-wall-3-red 2, 1 1", "t0.0",
       "chocolate:3/1 4, . 2", 180, 1},
      {"a freed special doesn't fire", "1 9", "chain-bomb 2, 3 2", "s1.0", "specialBomb 2, 3 2", 0, 9},
      {"a freed teddy falls home", "teddy", "chain-bear 2, 1 3, 1 2", "t0.0", "4 2, 4 3, 4 2", 3180, 0},
      {"a lightning's cubes free nothing beside them", "safe", "specialLightning1 2 1 chain-safe", "t0.0",
       "4 2 4 chainsBlocker", 90, 1},
      {"empty chains", "1 9", "2 2 chainsBlocker", "t0.0", "4 4 4", 180, 9},

      {"a chameleon takes a colour, and ignores others and strikes", "chameleon", "1 1 chameleonBlocker 2 2",
       "t0.0 t0.3 s0.2", "4 4 chameleon/1 4 4", 360, 1},
      {"the same colour catches it, for no points", "chameleon", "1 1 chameleonBlocker 1 1", "t0.0 t0.3", "4 4 4 4 4",
       360, 0},
      {"one lightning only colours it", "chameleon", "specialLightning1 1 chameleonBlocker 1", "t0.0",
       "4 4 chameleon/1 4", 180, 1},

      {"a plant loses its flower and doesn't fall", "plant", "plantBlocker2 2, 1 1", "t0.0", "plant 4, . 2", 180, 1},
      {"then it is collected", "plant", "plantBlocker2 2, 1 1", "t0.0 s1.0", "4 4, 4 2", 1080, 0},

      {"groups do nothing to a UFO, a strike breaks a bar", "largeUfo", "1 1 ufoBlocker2", "t0.0 s0.2",
       "4 4 ufoBlocker", 180, 1},
      {"the last bar frees it", "largeUfo", "1 ufoBlocker2", "s0.1 s0.1", "1 4", 0, 0},

      {"an egg cracks", "alienEgg", "1 1 alienEggBlocker3", "t0.0", "4 4 alienEgg:2", 180, 1},
      {"a baby is collected as it hatches", "alienEgg", "alienEggBlocker2 2, 1 1", "t0.0", "4 4, 4 2", 3180, 0},
      {"one that was put there takes one hit", "alienEgg", "1 alienEggBlocker1", "s0.1", "1 4", 3000, 0},
      {"an egg that is no target", "1 9", "2 2 alienEggBlocker2", "t0.0", "4 4 4", 3180, 9},

      {"a star is lit, then collected", "star", "1 1 starBlocker 3 starBlocker", "t0.0 s0.2 s0.4", "4 4 4 3 star", 1080,
       1},

      {"an oyster opens", "oyster", "1 1 oyster-2", "t0.0", "4 4 oyster", 180, 1},
      {"the next group takes its pearl", "oyster", "1 1 oyster-2", "t0.0 t0.0", "4 4 4", 1260, 0},
      {"a group elsewhere closes it", "oyster", "oyster-1 2 1 1", "t0.2", "oyster:2 2 4 4", 180, 1},
      {"so does another colour", "oyster", "oyster-1-2 1 1", "t0.1", "oyster:2/2 4 4", 180, 1},
      {"a rocket opens one, and the one that it misses closes", "oyster", "oyster-2 2, specialBlastVertical oyster-1",
       "t0.0", "4 2, oyster oyster:2", 0, 2},

      {"only a strike opens a safe", "safe", "safe 1 1 safe", "t0.1 s0.3", "safeBlocker 4 4 4", 180, 1},
      {"a safe's target may have either name", "safeBlocker", "1 safe", "s0.1", "1 4", 0, 0},

      {"a pie falls and is bitten", "applePieBlocker", "applePieBlocker 2, 1 1", "t0.0", "4 4, applePieBlocker:2 2",
       180, 1},
      {"the third bite is the last", "applePieBlocker", "1 applePieBlocker", "s0.1 s0.1 s0.1", "1 4", 1200, 0},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.rule);
    Play(c.target, c.board);
    Act(c.actions);
    EXPECT_EQ(Board(), Lines(c.after));
    EXPECT_EQ(game.Level().LocalPlayer().Score(), c.score);
    EXPECT_EQ(Remaining(), c.remaining);
    EXPECT_EQ(game.Problems(), "");
  }
}

TEST_F(BlockerRulesTest, TwoHitsInOneFrameCountOnceWhereThereIsOneThingToTake) {
  for (const char* tag : {"chain-bomb", "safe", "ufoBlocker1", "alienEggBlocker2"}) {
    Play("1 9", std::string("2 ") + tag);
    // Looked up once for both hits: processing is resumed only after them, so the second reaches
    // the same piece as the first.
    PieceWhorl& piece = *game.Level().Board().GetPiece({0, 1});
    for (int i = 0; i < 2; ++i) game.Level().Board().RaiseOnHit(Hit(piece), false);
    game.Level().BoardProcessor().ResumeBoardProcessing();
    game.Settle();
    EXPECT_EQ(Board(), Lines(tag[0] == 'c' ? "2 specialBomb" : "2 4")) << tag;
    // A hatched egg pays 3000, so one that counted twice would show as 6000.
    EXPECT_LE(game.Level().LocalPlayer().Score(), 3000) << tag;
    EXPECT_EQ(game.Problems(), "") << tag;
  }
}

TEST_F(BlockerRulesTest, AUfoThatIsStruckInTheAirEscapesWhenItHasLanded) {
  Play("largeUfo", "ufoBlocker1, 1, 1");
  // Refers to the piece, not the cell: after the tap it is on its way down from row 2, and the
  // ASSERT below makes sure that the hit comes before it lands.
  PieceWhorl& ufo = *game.Level().Board().GetPiece({2, 0});
  game.Tap({0, 0});
  ASSERT_TRUE(ufo.IsLocked());
  ufo.OnHit(Hit(ufo), 0);
  game.Settle();
  EXPECT_EQ(Board(), Lines("4, 4, 4"));
  EXPECT_EQ(game.Problems(), "");
}

TEST_F(BlockerRulesTest, IvyGrowsAfterEachMoveThatCutsNone) {
  const std::string board = "2 3 2 3 1, grow 2 3 2 1";
  Play("grow", board);
  // The group in column 4 touches no ivy, so the ivy grows from 1 to 2, and the target then asks
  // for both.
  Act("t0.4");
  EXPECT_EQ(IvyCount(), 2);
  EXPECT_EQ(Remaining(), 2);
  // Only the notice of a booster is sent; nothing on the board is hit.
  game.Level().Raise(&ILevelPlayObserver::OnBooster, 1);
  game.Frames(5);
  EXPECT_EQ(IvyCount(), 3) << "a booster counts like a move";

  Play("grow", "3 2 3 2 3, grow 1 1 2 grow");
  // The pair in columns 1 and 2 cuts the ivy in column 0. The one in column 4 is out of its reach
  // but may not grow after such a move, so 1 of 2 is left.
  Act("t0.1");
  EXPECT_EQ(IvyCount(), 1);
  EXPECT_EQ(Remaining(), 1);

  Act("s0.4");  // what the manager knows of it must not reach the next level
  Play("grow", board);
  game.Frames(50);
  EXPECT_EQ(IvyCount(), 1);
  Act("t0.4");
  EXPECT_EQ(IvyCount(), 2);
}

TEST_F(BlockerRulesTest, IvyWaitsUntilTheLastBombOfALightningHasFired) {
  Play("grow", "2 3 2 3 2 3 1, 3 2 3 2 3 2 3, grow 3 2 3 specialLightning1 specialBomb 2");
  game.Tap({0, 4});
  // Without this the test would pass with no frame checked if the modal never showed.
  bool hasWaited = false;
  for (int frame = 0; frame < 300; ++frame) {
    game.Frames(1);
    if (!game.Level().ModalIsVisible()) continue;
    hasWaited = true;
    ASSERT_EQ(IvyCount(), 1) << frame;
  }
  game.Settle();
  EXPECT_TRUE(hasWaited);
  EXPECT_EQ(IvyCount(), 2);
}

// Below walls nothing lands any more.
TEST_F(BlockerRulesTest, CubesPromiseNoMoreThanTheirGroupWouldMake) {
  // Calls the game directly, as the fixture's Play would add two columns with no wall on top.
  game.Play(
      "moves 9\nrefill 4 5\nstars 900000 900001 900002\nboard\n  choco-3 choco-3 choco-3 choco-3 choco-3\n  1 1 1 1 "
      "1\n");
  const auto promise = [&] {
    return game.Level().Board().GetPiece({0, 0})->SceneNode()->At("body/symbol")->Get<SpriteRenderer>()->sprite !=
           nullptr;
  };
  game.Frames(2);
  EXPECT_TRUE(promise());
  // Takes the middle one of five cubes. The walls keep the gap open, so two pairs are left, and
  // the one with {0, 0} is too small for a symbol.
  RunningLevel::Strike({0, 2});
  game.Frames(5);
  game.Settle();
  EXPECT_FALSE(promise());
}

TEST_F(BlockerRulesTest, NothingIsLeftBehindWhenNoFlightCanStart) {
  Play("chameleon", "1 1 chameleonBlocker 1 1 2 starBlocker");
  // The chameleon takes colour 1 and the star is lit, so that one more hit collects each of them.
  Act("t0.0 s0.6");
  const PieceWhorl& chameleon = *game.Level().Board().GetPiece({0, 2});
  const PieceWhorl& star = *game.Level().Board().GetPiece({0, 6});
  // The level ends before those last hits. Both pieces must still be recycled and leave no lock on
  // level or board.
  game.Level().EndGame();
  game.Level().Board().RaiseOnHit(*game.Level().Board().FindTapCubesHit({0, 3}), true);
  RunningLevel::Strike({0, 6});
  game.Frames(2);
  EXPECT_TRUE(chameleon.isRecycled && star.isRecycled);
  EXPECT_FALSE(game.Level().IsLocked() || game.Level().Board().IsLocked());
}

TEST(BlockerStates, AreReadAgainAsTheyWereWritten) {
  const TestContent content;
  HitsLevel level("1");
  // Each state must come back letter for letter. The pair with the dot is the position: the star
  // at {0, 0} in the next test writes "sb-0.0-0".
  for (const char* state : {"pb1-2.3", "pb2-2.3", "ub1-0.0", "ub2-0.0", "eb1-1.1", "eb3-1.1", "sb-4.4-0", "sb-4.4-1",
                            "cham-3.2", "apie-0.5"}) {
    EXPECT_EQ(PieceFactory::Instance().GetPieceFromFactoryTag(state)->FactoryTag(), state);
  }
  for (const char* tag : {"grow", "oyster-2", "iceCube"}) {
    EXPECT_THROW(PieceFactory::Instance().Spawn(tag)->LoadFromFactoryTag("x-0.0"), GameError) << tag;
  }
}

TEST(BlockerStates, AStarThatIsOnlyThoughtOfChargesTheDuelsGaugeAndTakesItBack) {
  const TestContent content;
  struct Duel : HitsLevel {
    using HitsLevel::HitsLevel;
    // The word struct is needed before the type, since the function of the same name hides it
    // inside this class.
    struct StarGauge* StarGauge() override {
      return &gauge;
    }
    struct StarGauge gauge;
  } level("starBlocker");
  PieceWhorl& star = *level.Board().GetPiece({0, 0});
  const Hit hit;
  // These checks also do the work, as each call thinks of one more hit. The first leaves the star
  // on the board, the second would pay 12 points, and it takes two rollbacks to bring gauge and
  // star back to 0.
  EXPECT_FALSE(star.OnHiddenHit(hit)->removeFromBoard);
  EXPECT_EQ(star.OnHiddenHit(hit)->points, 12);
  for (int i = 0; i < 2; ++i) star.OnRollbackHiddenHit(hit);
  EXPECT_EQ(level.gauge.currentCharge, 0);
  EXPECT_EQ(star.FactoryTag(), "sb-0.0-0");
}

}  // namespace
}  // namespace Corvana::Casual
