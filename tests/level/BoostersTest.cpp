// The three boosters that the player aims, the friend, and the charge boosters, in the real game.
#include "data/player/GameSparksPlayer.h"
#include "engine/draw/Camera.h"
#include "engine/motion/Animator.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/boosters/charge/BoosterButtonBehaviour.h"
#include "level/boosters/charge/BoosterFactory.h"
#include "level/boosters/charge/ChargeBoosters.h"
#include "level/boosters/charge/FriendBehaviour.h"
#include "level/boosters/simple/BoosterTargetingUIBehaviour.h"
#include "level/boosters/simple/SimpleBoosterFactory.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "online/cache/NKCache.h"
#include "pieces/PieceBlocker.h"
#include "rewards/stock/BoosterCollection.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Plays boards written as text and strikes them with boosters, then compares the board, score and
// stock that remain. Play loads a level into the fixture's one TestGame. Aim and Tap, or Execute
// on a charge booster, start a strike, and Rest or Until runs frames until its outcome can be
// read. The frame counts therefore choose the moment at which taps, pauses and strikes meet.
// Positions are row then column, with row 0 at the bottom, the last row of the text. The stock
// outlives a level and carries over from one Play to the next within a test.
class BoostersTest : public testing::Test {
 protected:
  // Fours fall in, so they show where something was taken. The rows have commas between them.
  void Play(std::string_view rows, const std::string& settings = "", int moves = 20,
            const std::string& stars = kNeverWon) {
    // The settings come after the board's rows, so a caller passes whole lines that end with a
    // newline.
    game.Play("moves " + std::to_string(moves) + "\nrefill 4\nstars " + stars + "\nboard\n" + Indented(rows) +
              settings);
    game.Frames(25);  // until the screen is calm
  }
  // Puts each row on its own line, two spaces in: "1 2, 2 1" gives two indented lines. The newline
  // at the end lets a setting or another block follow directly.
  static std::string Indented(std::string_view rows) {
    std::string text = "  ";
    for (const char c : Lines(rows)) text += c == '\n' ? "\n  " : std::string(1, c);
    return text + "\n";
  }

  // Aim adds one booster to the stock and the strike takes it away, so a stock that is back at its
  // former count afterwards means that the booster was spent.
  void Use(int booster, BoardPosition target) {
    game.Aim(booster);
    game.Tap(target);
    Rest();
  }
  void Rest() {
    for (int i = 0; i < 2; ++i) {
      game.Frames(50);
      game.Settle();
    }
  }
  // Stops at the first frame on which the condition holds, so that a test can act at that very
  // moment. The condition is asked once more at the end, so asking twice must do no harm. After
  // 1000 frames the assertion fails, but it returns from Until alone and the calling test goes on.
  template <class Condition>
  void Until(Condition condition) {
    for (int i = 0; i < 1000 && !condition(); ++i) game.Frames(1);
    ASSERT_TRUE(condition());
  }

  LevelPlay& Level() { return game.Level(); }
  int Stock(int booster) { return Game::Instance().SimpleBoosterCollection()->GetBoosterType(booster)->available; }
  BoosterButtonBehaviour& ChargeButton() { return *Level().FooterSinglePlayer()->boosterButton; }
  void PressBack() { Game::Instance().AndroidHelper()->PressBackButton(); }

  // The bundle loads asynchronously, so frames have to run until it is ready before the factory is
  // asked for the booster.
  std::shared_ptr<IBooster> Meteors() {
    AssetBundleManager::LoadAssetBundleAsync("boosters/boostermeteors");
    Until([] { return AssetBundleManager::IsReady("boosters/boostermeteors"); });
    return BoosterFactory::GetBooster(3);
  }

  // Scores out of reach of these short tests, so that no strike wins the level by accident. Tests
  // that want a win pass "1 2 3" instead.
  static inline const std::string kNeverWon = "900000 900001 900002";
  static constexpr std::string_view kCubes = "1 1 2 3, 2 3 1 2, 3 1 2 3, 1 2 3 1";
  static constexpr std::string_view kTenReds = "2 2 3 2 3, 3 5 2 3 2, 1 1 1 1 1, 1 1 1 1 1";
  TestGame game;
};

// --- Aimed boosters -------------------------------------------------------------------------------------------------

TEST_F(BoostersTest, EachTakesItsCellsAndCostsNoMove) {
  // From the target {1, 2}, booster 1 takes that one cell, the 2 in the second row from below.
  // Booster 2 takes the two by two cells whose lower left corner is {0, 0}. Booster 3 takes row 1
  // and column 1, which is 4 + 4 - 1 = 7 cubes, as they share the target.
  const struct {
    int booster;
    BoardPosition target;
    std::string_view after;
    int cubes;
  } kCases[] = {{1, {1, 2}, "1 1 4 3, 2 3 2 2, 3 1 1 3, 1 2 3 1", 1},
                {2, {0, 0}, "4 4 2 3, 4 4 1 2, 1 1 2 3, 2 3 3 1", 4},
                {3, {1, 1}, "4 4 4 4, 1 4 2 3, 2 4 1 2, 1 4 3 1", 7}};
  for (const auto& [booster, target, after, cubes] : kCases) {
    Play(kCubes);
    const int points = Level().Board().GetPiece({0, 0})->Points();
    Use(booster, target);
    EXPECT_EQ(game.Board(), Lines(after));
    EXPECT_EQ(game.Problems(), "");
    EXPECT_EQ(Level().LocalPlayer().Score(), cubes * points);
    EXPECT_EQ(Level().MovesRemainingInTurn(), 20);
    EXPECT_EQ(Stock(booster), 0);
  }
}

TEST_F(BoostersTest, ASpecialFiresAndABlockerLosesALayerWithEachUse) {
  Play("1 1 2 3, specialBlastHorizontal 3 1 2, 3 1 2 choco-3");
  Use(1, {1, 0});
  EXPECT_EQ(game.Board(), Lines("4 4 4 4, 1 1 2 3, 3 1 2 choco-3"));
  // The blocker has three layers, so it must still be there before each of the three uses. The
  // third use removes it and a cube falls into its place.
  for (int use = 0; use < 3; ++use) {
    EXPECT_FALSE(Level().Board().GetPiece({0, 3})->TagStartsWith("cube"));
    Use(1, {0, 3});
  }
  EXPECT_TRUE(Level().Board().GetPiece({0, 3})->TagStartsWith("cube"));
}

TEST_F(BoostersTest, ACoverIsStruckOnAnEmptyCellAndHolesAreRefused) {
  Play("1 1 2, 2 . 3, 3 pieceEmpty 1", "squares\n" + Indented(". . ., . h ., . cloud ."));
  EXPECT_EQ(SimpleBoosterFactory::GetBooster(1)->GetValidTargetPosition(), (BoardPosition{0, 0}));
  game.Aim(1);
  // This cell is a hole, so the tap is refused and the booster stays aimed. The tap on the clouded
  // empty cell below it needs no second Aim.
  game.Tap({1, 1});
  game.Frames(50);
  EXPECT_EQ(Stock(1), 1);
  game.Tap({0, 1});
  Rest();
  EXPECT_TRUE(Level().Board().GetSquare({0, 1})->CanCollectPiece());
  EXPECT_EQ(game.Problems(), "");
}

TEST_F(BoostersTest, TheBackKeyCancelsFromTheFirstFrameUntilACellIsTouched) {
  Play(kCubes);
  game.Aim(2);
  PressBack();
  game.Frames(2);
  EXPECT_TRUE(Level().TakesTaps()) << "neither the settings nor the question whether to quit";
  EXPECT_EQ(Stock(2), 1);

  // The cancelled booster is still in stock, so this Aim makes it two. Once a cell is touched the
  // back key comes too late: one booster is spent, one remains, and the use is counted at index 1
  // for booster 2.
  game.Aim(2);
  game.Tap({0, 0});
  PressBack();
  Rest();
  EXPECT_EQ(Stock(2), 1);
  EXPECT_EQ(Level().boosterUses[1], 1);
}

TEST_F(BoostersTest, AWinEndsTheAimingAndTheBoosterStays) {
  for (const bool hasChosen : {false, true}) {
    Play(kCubes, "target 1 2\n", 20, "1 2 3");
    // Takes the two 1s of the top row, which meets the target while the booster is still being
    // aimed. Nothing is spent in either round, so the stock is 1 after the first and 2 after the
    // second.
    game.Tap({3, 0});
    game.Aim(1);
    if (hasChosen) game.Tap({0, 0});
    Until([&] { return Level().Phase() == LevelPhase::WinBonus; });
    EXPECT_FALSE(Level().boosters.IsAnyRunning());
    EXPECT_EQ(Stock(1), 1 + hasChosen);
  }
}

TEST_F(BoostersTest, TheButtonBesideTheHintCancels) {
  Play(kCubes);
  game.Aim(3);
  game.Frames(30);
  const Node& button = *Level().boosters.boosterTargetingUI->Owner().FindBelow("closeButton");
  game.TapAt(Camera::Main()->ToScreen(button.WorldPosition()));
  EXPECT_TRUE(Level().TakesTaps());
  EXPECT_EQ(Stock(3), 1);
}

// The safe never moves, and takes one strike to open. The player aims at it at each moment of a move with two specials.
TEST_F(BoostersTest, EachStrikesWhatItWasAimedAtWheneverItIsFired) {
  int booster = 0;  // by turns, so that each meets every moment of some pair
  for (const std::string_view pair : {"specialBomb specialBomb", "specialLightning1 specialLightning2",
                                      "specialBlastVertical specialBomb", "specialLightning1 specialBlastVertical"}) {
    for (int frames = 0; frames < 260; frames += 37) {
      // Eight moments for each pair leave a remainder of 2 when divided by 3, so the booster
      // shifts from pair to pair: at frame 0 the first three pairs meet boosters 1, 3 and 2.
      booster = 1 + booster % 3;
      Play("choco-3 2 3 5 2 3 2 3 5, 2 3 5 2 3 5 5 2 3, 3 5 2 3 5 2 2 3 5, 5 2 3 5 2 3 5 2 3, 2 3 5 2 3 5 " +
           std::string(pair) + " 5");
      const int before = Stock(booster);
      game.Tap({0, 6});
      game.Frames(frames);
      game.Aim(booster);
      game.Frames(2);
      // Looked up anew at each call, because the piece may be gone and another may stand in its
      // cell. The cast then gives null, which counts as 0 layers below.
      const auto blocker = [&] { return dynamic_cast<PieceBlocker*>(Level().Board().GetPiece({4, 0})); };
      const std::string place =
          std::string(pair) + " booster " + std::to_string(booster) + " after " + std::to_string(frames);
      ASSERT_NE(blocker(), nullptr) << place;
      game.Tap({4, 0});
      // Aiming ends only when the board has come to rest, and the booster is paid for later still,
      // when it strikes.
      Until([&] { return !Level().boosters.boosterStateMachine.GetCurrentState(); });
      EXPECT_FALSE(Level().BoardProcessor().IsProcessing()) << place;
      EXPECT_EQ(Stock(booster), before + 1) << place << ": it hasn't struck yet";
      int layers = blocker()->Layers();
      // Keeps the layers as they were on the last frame before the stock fell, so that the move's
      // own specials are not mistaken for the booster's strike. When Until asks again at the end,
      // the count stays as it is.
      Until([&] {
        const bool isStruck = Stock(booster) == before;
        if (!isStruck) layers = blocker() ? blocker()->Layers() : 0;
        return isStruck;
      });
      game.Frames(60);
      EXPECT_LT(blocker() ? blocker()->Layers() : 0, layers) << place;
      Rest();
      ASSERT_EQ(game.Problems(), "") << place;
    }
  }
}

TEST_F(BoostersTest, WithoutItsTargetTheBoosterWaitsForAnother) {
  Play("2 3 2 3, 1 1 3 2, 3 2 3 2, specialBomb specialBomb 2 3");
  game.Tap({0, 0});
  game.Aim(1);
  // The two bombs take this piece before the booster can strike it. The booster is not spent and
  // stays aimed, so the next tap on a cell is enough.
  game.Tap({1, 1});
  game.Frames(150);
  EXPECT_EQ(Stock(1), 1);
  game.Tap({0, 0});
  Rest();
  EXPECT_EQ(Stock(1), 0);
}

TEST_F(BoostersTest, TheFirstCarDoesNotWinTheLevelUnderTheSecond) {
  Play("1 1 2 3 1 2 3, 2 3 1 2 3 1 2", "", 20, "1 2 3");
  game.Aim(3);
  game.Tap({0, 3});
  Until([&] { return Level().Phase() == LevelPhase::WinBonus; });
  // Both the row and the column are gone when the bonus begins. Had only the row been taken, the 3
  // from the top of column 3 would now lie at the bottom, where a 4 is expected.
  EXPECT_EQ(game.Board(), Lines("4 4 4 4 4 4 4, 1 1 2 4 1 2 3"));
}

TEST_F(BoostersTest, OneThatRunsWhenTheLevelIsLeftHoldsNothingUpInTheNext) {
  Play(kCubes);
  game.Aim(3);
  game.Tap({1, 1});
  // Long enough for the booster to be under way, but not for it to strike, so its stock is still 1
  // in the next level.
  game.Frames(45);
  Play(kCubes);
  Use(1, {0, 0});
  EXPECT_EQ(Level().boosterUses, (std::array{1, 0, 0}));
  EXPECT_EQ(Stock(3), 1) << "it had struck nothing yet";
  EXPECT_TRUE(Level().TakesTaps());
}

// A pause in the middle of an effect changes nothing of it.
TEST_F(BoostersTest, TheSettingsOpenWhileOneStrikes) {
  const auto use = [&](int booster, std::optional<int> pauseAfter) {
    Play("choco-3 2 3 5 2 3 2, 2 3 5 specialBomb 3 5 5, 3 5 2 3 5 2 2, 5 2 3 5 2 3 5");
    game.Aim(booster);
    game.Tap({2, 3});
    // The pause is counted from the end of aiming, so the same number of frames meets the same
    // moment of the effect in each run.
    Until([&] { return !Level().boosters.boosterStateMachine.GetCurrentState(); });
    game.Frames(pauseAfter.value_or(0));
    if (pauseAfter) {
      PressBack();
      ASSERT_TRUE(Level().IsPaused()) << "booster " << booster << " after " << *pauseAfter;
      game.Frames(100);
      PressBack();
    }
    Rest();
  };
  for (const int booster : {1, 2, 3}) {
    // The run without a pause sets the board and score that the five paused runs must reproduce.
    use(booster, std::nullopt);
    const std::string board = game.Board();
    const int score = Level().LocalPlayer().Score();
    for (const int frames : {5, 40, 55, 75, 100}) {
      use(booster, frames);
      EXPECT_EQ(game.Board(), board) << "booster " << booster << " after " << frames;
      EXPECT_EQ(Level().LocalPlayer().Score(), score);
      EXPECT_EQ(Stock(booster), 0);
      EXPECT_EQ(game.Problems(), "");
    }
  }
}

// --- The friend -----------------------------------------------------------------------------------------------------

TEST_F(BoostersTest, OnlyRedCubesChargeTheFriendAndOnlyHisShotEmptiesHisGauge) {
  Play("2 2 3 5, 1 1 1 3", "friend\n");
  // The pair of 2s adds nothing and the three 1s add one each, which makes 3. The booster then
  // takes a 3 and leaves the gauge alone.
  game.Tap({1, 0});
  game.Tap({0, 0});
  Rest();
  EXPECT_EQ(ChargeButton().CurrentCharge(), 3);
  Use(1, {0, 3});
  EXPECT_EQ(ChargeButton().CurrentCharge(), 3);
}

TEST_F(BoostersTest, TheFriendDropsARocketEvenAfterTheLastMoveButNotBehindAPause) {
  Play(kTenReds, "friend\nposition 1\n", 1);
  game.Tap({0, 0});
  game.Frames(30);
  // The pause lasts as long as this handle is held. The ten 1s have filled the gauge, but no
  // rocket may appear until the handle is let go below.
  auto pause = Level().Pause();
  game.Frames(300);
  EXPECT_TRUE(ChargeButton().IsCharged());
  EXPECT_FALSE(Level().Board().HasSpecialPieces());
  const int score = Level().LocalPlayer().Score();

  pause = nullptr;
  Until([&] { return !Level().TurnIsOn(); });
  EXPECT_NE(Level().Board().FindFirstPieceStartsWithTag("specialBlast"), nullptr);
  EXPECT_EQ(ChargeButton().CurrentCharge(), 0);
  EXPECT_EQ(Level().LocalPlayer().Score(), score);
  EXPECT_EQ(game.Problems(), "");
}

TEST_F(BoostersTest, TheSettingsDoNotBringTheFriendBackWhileHeFlies) {
  Play(kTenReds, "friend\nposition 1\n");
  const Animator& animator = *Level().ContainerWorld().GetBelow<FriendBehaviour>()->Owner().Get<Animator>();
  game.Tap({0, 0});
  Until([&] { return animator.CurrentState() == "Activate"; });
  game.Frames(30);
  // The first press opens the settings and the second closes them. The friend must still be hidden
  // then, and is back at "Idle" only after his flight.
  for (int press = 0; press < 2; ++press) {
    PressBack();
    game.Frames(40);
  }
  ASSERT_TRUE(Level().IsPlaying());
  EXPECT_EQ(animator.CurrentState(), "Hidden");
  Rest();
  EXPECT_EQ(animator.CurrentState(), "Idle");
}

TEST_F(BoostersTest, TheFriendDropsNoRocketUnderACloud) {
  Play("2 2 3 5, 3 5 2 3, 2 3 5 2, 1 2 3 5",
       "friend\nposition 1\nsquares\n" +
           Indented("cloud cloud cloud cloud, cloud cloud cloud cloud, cloud cloud cloud cloud, . cloud cloud cloud"));
  // Charges him without a move. Of the sixteen cells only {0, 0} has no cloud, so the rocket has
  // one place to go.
  ChargeButton().SetCurrentCharge(9);
  Level().Raise(&ILevelPlayObserver::OnBoosterCharge, true);
  Rest();
  EXPECT_TRUE(Level().Board().GetPiece({0, 0})->TagStartsWith("specialBlast"));
}

TEST_F(BoostersTest, WithoutACubeTheFriendKeepsHisCharge) {
  Play("specialBomb choco-3", "friend\n");
  ChargeButton().SetCurrentCharge(9);
  Level().Raise(&ILevelPlayObserver::OnBoosterCharge, true);
  Rest();
  EXPECT_TRUE(ChargeButton().IsCharged());
  EXPECT_TRUE(Level().TakesTaps());
  EXPECT_FALSE(Level().boosters.IsAnyRunning());
}

TEST_F(BoostersTest, ABoosterMayStrikeAtAnyMomentOfTheFriendsShot) {
  for (int frames = 0; frames < 130; frames += 13) {
    Play(kTenReds, "friend\nposition 1\n");
    game.Tap({0, 0});
    Until([&] { return ChargeButton().IsCharged(); });
    game.Frames(frames);
    // The frame counts are multiples of 13, even and odd by turns, so boosters 2 and 3 alternate
    // over the ten runs.
    const int booster = 2 + frames % 2, before = Stock(booster);
    game.Aim(booster);
    // The shot may take the piece that the player has chosen, who then chooses again.
    for (int i = 0; i < 10 && (i == 0 || Stock(booster) > before); ++i) {
      game.Tap({1, 2});
      game.Frames(100);
    }
    Rest();
    ASSERT_EQ(game.Problems(), "") << frames << "\n" << game.Board();
    ASSERT_TRUE(Level().TakesTaps());
  }
}

// --- Charge boosters that nothing starts yet ------------------------------------------------------------------------

TEST_F(BoostersTest, TheLaserHurtsBlockersAndTheHammerSparesThem) {
  const std::string_view board = "1 1 2, 2 3 1, 3 choco-1 2";
  Play(board, "target 3 5\n");
  const auto laser = BoosterFactory::GetBooster(1);
  laser->Execute({1, 1});
  Rest();
  // The laser takes row 1 and column 1 together with the blocker at the bottom. One 3 is among
  // them, so the target falls from 5 to 4. The hammer below takes the same cross but leaves the
  // blocker.
  EXPECT_EQ(game.Board(), Lines("4 4 4, 1 4 2, 3 4 2"));
  EXPECT_EQ(Level().LevelVersion()->LevelTarget()->GetTarget("3")->remaining, 4) << "it counts although it pauses";

  Play(board);
  BoosterSmallHammer hammer;
  hammer.Execute({1, 1});
  Rest();
  EXPECT_EQ(game.Board(), Lines("4 4 4, 1 4 2, 3 choco-1 2"));
  EXPECT_TRUE(Level().TakesTaps());
}

TEST_F(BoostersTest, ABoosterDoesNotEndAPauseThatIsNotItsOwn) {
  Play(kCubes);
  const auto laser = BoosterFactory::GetBooster(1);
  ASSERT_TRUE(laser->Execute());
  // Taken while the laser already holds the level paused. When the laser is done, this second
  // pause must still be in force.
  const auto pause = Level().Pause();
  game.Frames(200);
  EXPECT_FALSE(Level().IsPlaying());
}

TEST_F(BoostersTest, TheTargetDecidesTheMeteorsCellsAndFewCubesAreEnough) {
  const auto volley = [&](std::string_view board) {
    Play(board);
    const auto meteors = Meteors();
    meteors->Execute({0, 1});
    Rest();
    EXPECT_EQ(game.Problems(), "");
    return game.Board();
  };
  const std::string first = volley(kCubes);
  // The board has no 4 at first, so each 4 stands for a cell that was hit. The same target gives
  // the same five cells again, and where there are just two cubes both are taken.
  EXPECT_EQ(std::ranges::count(first, '4'), 5);
  EXPECT_EQ(volley(kCubes), first);
  EXPECT_EQ(volley("1 1 choco-3"), Lines("4 4 choco-3"));

  Play("specialBomb choco-3");
  EXPECT_FALSE(Meteors()->Execute());
  EXPECT_TRUE(Level().TakesTaps());
}

TEST_F(BoostersTest, TheFixedButtonFiresThreeTimes) {
  Play(kCubes);
  Level().boosters.booster = BoosterFactory::GetBooster(1);
  Node& node = Template::Read("fixed", R"(<label><BoosterButtonFixedBehaviour innerAnimator="." textAmount="."/>
      <Animator first="Default"><state name="Default"/><state name="Depleted"/></Animator></label>)")
                   ->Make();
  // The label counts down from three shots, and a fourth click leaves it at 0.
  for (const char* left : {"2", "1", "0", "0"}) {
    node.Get<BoosterButtonFixedBehaviour>()->OnClickButton();
    Rest();
    EXPECT_EQ(node.Get<Label>()->text, left);
  }
  EXPECT_EQ(node.Get<Animator>()->CurrentState(), "Depleted");
}

TEST_F(BoostersTest, ANewPlayerOwnsSixChargeBoostersAndCountsAreKept) {
  BoosterCollection& owned = *Game::Instance().BoosterCollection();
  EXPECT_EQ(owned.GetBoosterType(1)->available, 6);
  // A new player has 6, and 6 - 8 = -2 is reported as an error and kept as 0.
  ExpectError("RemoveBooster boosterType: 1 < 0:-2");
  owned.RemoveBooster(1, 8);
  owned.AddBooster(3, 2);
  owned.Save();

  // A second collection reads what Save has stored, so the counts do not come from the first one's
  // memory.
  BoosterCollection again;
  again.Init();
  EXPECT_EQ(again.GetBoosterType(1)->available, 0);
  EXPECT_EQ(again.GetBoosterType(3)->available, 2);
}

}  // namespace
}  // namespace Corvana::Casual
