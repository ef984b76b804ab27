/*
 * Plays small levels to their end and checks what the player keeps: lives, stars, coins, the level
 * reached and the screens that follow. The fixture listens to the level and joins its ends into
 * one string, while Until runs frames until a condition holds. Saved reads a second player from
 * local storage, so the checks see what was written and not what the running game remembers. Most
 * tests start with a level that one tap wins or one that one tap loses, then press the buttons of
 * the screens in the order a player would.
 */
#include "data/database/DataAdapter.h"
#include "data/levels/LevelAttemptCounter.h"
#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "foundation/PopUp.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/screens/ScreenLevelFailedBehaviour.h"
#include "level/screens/ScreenOutOfLivesBehaviour.h"
#include "level/screens/ScreenOutOfMovesBehaviour.h"
#include "level/screens/ScreenPostLevelBehaviour.h"
#include "level/screens/ScreenPreLevelBehaviour.h"
#include "menus/Menu.h"
#include "tests/config/TestConfig.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {

// One tap on the ones wins.
constexpr std::string_view kEasy = R"(
position 7
moves 9
refill 4 5 3
stars 100 5000 900000
target 1 2
board
  4 5 4 5
  5 4 5 4
  1 1 5 5
)";

// One tap, and it is lost.
constexpr std::string_view kHopeless = R"(
position 7
moves 1
refill 4 5
stars 100000 200000 300000
board
  4 5 4
  1 1 5
)";

class LevelEndTest : public testing::Test, public ILevelPlayObserver {
 protected:
  LevelEndTest() { game.Level().Attach(*this); }

  // The space after each word lets a test compare a whole series of ends, such as "won lost ".
  void OnGameFinished(bool isWon) override { ends += isWon ? "won " : "lost "; }

  // Asks before each frame, so a condition that already holds costs no time. After 1500 frames it
  // gives up and returns false, which keeps a stuck level from hanging the test.
  template <class Condition>
  bool Until(Condition condition) {
    for (int i = 0; i < 1500; ++i) {
      if (condition()) return true;
      game.Frames(1);
    }
    return false;
  }
  // A screen that is fading out is still active in the scene, so an animator that is hiding counts
  // as not shown.
  static bool Shows(const char* name) {
    const Node* node = StagioBase::FindSceneNode(nullptr, name, false);
    const Animator* animator = node ? node->Get<Animator>() : nullptr;
    return node && node->IsActiveInHierarchy() && !(animator && animator->IsHiding());
  }
  // Spends the only move of kHopeless on its pair of ones, far below the 100000 points of the
  // first star. A failed ASSERT leaves only this helper; the test that called it goes on.
  void RunOutOfMoves() {
    game.Play(kHopeless);
    game.Tap({0, 0});
    ASSERT_TRUE(Until([] { return Shows("screenOutOfMoves_New"); }));
  }
  void Lose() {
    RunOutOfMoves();
    game.Level().screens.outOfMovesNew->OnClickButtonGiveUp();
    ASSERT_TRUE(Until([] { return Shows("screenLevelFailed"); }));
  }
  void StartFromPreLevel() {
    ASSERT_TRUE(Until([] { return Shows("screenPreLevel_Normal"); }));
    Game::Instance().Menu()->screenPreLevelNormalBehaviour->OnClickButtonPlay();
    ASSERT_TRUE(Until([&] { return game.Level().TakesTaps(); }));
  }
  static GameSparksPlayer& Player() { return *Game::Instance().LocalPlayer(); }
  // Builds a new player from the storage each time, so a change that was made in memory but not
  // written shows up as a difference.
  static GameSparksPlayer Saved() {
    GameSparksPlayer player;
    player.ReadFromLocalStorage();
    return player;
  }

  // Declared before the game and so destroyed after it: an end reported during the teardown still
  // finds its string.
  std::string ends;
  TestGame game;
};

TEST_F(LevelEndTest, AWinPaysOffTheMovesThatAreLeftAndIsRecordedOnce) {
  game.Play(kEasy);
  // Starting the level has already taken one of the five lives; the win gives it back further
  // down.
  EXPECT_EQ(Saved().Lives().CurrentLives(), 4);
  game.Tap({0, 0});
  ASSERT_TRUE(Until([&] { return game.Level().IsRunningPostLevelCompleteSequence(); }));
  const int score = game.Level().LocalPlayer().Score();
  EXPECT_EQ(ends, "");
  Preferences::Forget();  // a kill leaves what is on the disk
  // The win is on the disk before the bonus has run and before observers hear of the end.
  EXPECT_EQ(Saved().Level(), 7);
  EXPECT_EQ(Saved().Lives().CurrentLives(), 5);
  EXPECT_EQ(Saved().Stars(), 1);
  EXPECT_EQ(Saved().SoftCurrency(), GameSparksPlayer::kStartSC + 100);
  // The first tap earned one star. These points pass the 5000 of the second one, and the better
  // result must be stored at once, without waiting for the end.
  game.Level().AddPoints(true, 5000);
  Preferences::Forget();
  EXPECT_EQ(Saved().Stars(), 2);

  // Nine moves less the tap leave 8, and the first payment takes three at once: 8 - 3 = 5.
  ASSERT_TRUE(Until([&] { return game.Level().MovesRemainingInTurn() < 8; }));
  EXPECT_EQ(game.Level().MovesRemainingInTurn(), 5) << "three of them make a special";
  ASSERT_TRUE(Until([&] { return ends != ""; }));
  EXPECT_EQ(game.Level().MovesRemainingInTurn(), 0);
  EXPECT_FALSE(game.Level().Board().HasSpecialPieces());
  EXPECT_GT(game.Level().LocalPlayer().Score(), score);
  EXPECT_EQ(Saved().Level(), 7);
  EXPECT_EQ(Saved().Lives().CurrentLives(), 5);
  EXPECT_EQ(Saved().Stars(), game.Level().Reward().stars);
  // The reward's total counts from the starting sum, so the 100 coins stored earlier are part of
  // it and are not paid twice.
  EXPECT_EQ(Saved().SoftCurrency(), GameSparksPlayer::kStartSC + game.Level().Reward().Coins());
  EXPECT_EQ(Saved().MatchCount(), 1);
  EXPECT_EQ(Game::Instance().DataAdapter()->PlayerStore().GetPlayerLevelScore(7), game.Level().LocalPlayer().Score());

  game.Frames(60);
  // Unloading a finished level must neither report a second end nor count a second match.
  game.Level().Loader().Unload();
  game.Frames(60);
  EXPECT_EQ(ends, "won ");
  EXPECT_EQ(Saved().MatchCount(), 1);
}

TEST_F(LevelEndTest, UnlimitedEnergyTakesNoLife) {
  Player().AddUnlimitedEnergyMinutes(30);
  game.Play(kEasy);
  EXPECT_EQ(Saved().Lives().CurrentLives(), 5);
}

// One star would give -5000 coins and -25 gems, and both must stop at 0. With three stars the sum
// is about 4000000000, more than a signed 32-bit number holds, and it must not turn negative.
TEST_F(LevelEndTest, ARewardIsNeverNegative) {
  TestConfig::Install().values = {
      {"coinsRewardBaseValue", R"({"firstStarValue":-5000,"secondStarValue":2000000000,"thirdStarValue":2000000000})"},
      {"rewardLevelHard", R"({"hc":-25})"}};
  EXPECT_EQ(LevelReward::Of(1, true).Coins(), 0);
  EXPECT_EQ(LevelReward::Of(1, true).gems, 0);
  EXPECT_GT(LevelReward::Of(3, true).Coins(), 0);
}

TEST_F(LevelEndTest, MultipliersAddWhatLiesBetweenThem) {
  const struct {
    float pass, bonus;
    int firstStar, twoStars;
  } cases[] = {
      {0, 0, 100, 300}, {0, 2.5f, 250, 750}, {1.5f, 0, 150, 450}, {1.5f, 2.5f, 250, 750}, {3, 2.5f, 350, 1050}};
  for (const auto& [pass, bonus, firstStar, twoStars] : cases) {
    LevelReward reward = LevelReward::Of(2, false, pass);
    reward.bonusMultiplier = bonus;
    EXPECT_EQ(reward.CoinsOfStar(1), firstStar) << pass << " " << bonus;
    EXPECT_EQ(reward.Coins(), twoStars) << pass << " " << bonus;
    EXPECT_EQ(reward.BaseCoins(), 300);
  }
}

TEST_F(LevelEndTest, TheSpecialOfAContinueWaitsForARunningMatch) {
  RunOutOfMoves();
  game.Level().screens.outOfMovesNew->OnClickButtonContinue();
  // Long enough for the board to take taps again, but short enough that the special has not been
  // placed. The tap then starts a match that the special has to wait for.
  game.Frames(12);
  game.Tap({0, 1});
  game.Frames(5);
  ASSERT_TRUE(game.Level().BoardProcessor().IsProcessing());
  EXPECT_FALSE(game.Level().Board().HasSpecialPieces());
  game.Settle();
  game.Frames(20);
  EXPECT_TRUE(game.Level().Board().HasSpecialPieces());
  EXPECT_EQ(game.Problems(), "");
}

TEST_F(LevelEndTest, NoMovesAreSoldForABoardThatNoShuffleHelps) {
  game.Play(kHopeless);
  // Called directly, because kHopeless still has its pair of ones and would not come to this by
  // itself.
  game.Level().RunOutOfMoves();
  EXPECT_TRUE(Until([] { return Shows("bannerYouLost"); }));
}

TEST_F(LevelEndTest, EveryWonLevelEndsWhateverItsBoardHolds) {
  // None of these levels names a target, so the score decides. The first two use the board of
  // kHopeless, but their first star needs 100 points instead of 100000, and the same tap wins.
  const std::pair<const char*, std::string> levels[] = {
      {"the last move, and no special", "moves 1\nrefill 4 5\nstars 100 200 300\nboard\n  4 5 4\n  1 1 5\n"},
      {"more moves than cubes to fly to", "moves 60\nrefill 4 5\nstars 100 200 300\nboard\n  4 5 4\n  1 1 5\n"},
      {"a special that no hit reaches",
       "moves 1\nrefill 4 5\nstars 100 200 300\nboard\n  specialBomb 5 4\n  5 4 4\n  1 1 5\n"
       "squares\n  cloud . .\n  . . .\n  . . .\n"},
  };
  for (const auto& [what, level] : levels) {
    ends = "";
    game.Play(level);
    game.Tap({0, 0});
    EXPECT_TRUE(Until([&] { return ends != ""; })) << what;
    // Time for a second end to arrive, which would make the string "won won ".
    game.Frames(100);
    EXPECT_EQ(ends, "won ") << what;
  }
}

TEST_F(LevelEndTest, WhoLeavesDuringTheBonusHasWon) {
  game.Play(kEasy);
  game.Tap({0, 0});
  ASSERT_TRUE(Until([&] { return game.Level().IsRunningPostLevelCompleteSequence(); }));
  game.Frames(20);
  // Leaves in the middle of the bonus. The win was stored when the bonus began, so level and life
  // must stay as they are, and the end must be reported once.
  game.Level().Loader().Unload();
  EXPECT_EQ(Saved().Level(), 7);
  EXPECT_EQ(Saved().Lives().CurrentLives(), 5);
  game.Frames(400);
  EXPECT_EQ(ends, "won ");
}

TEST_F(LevelEndTest, ALostLevelCostsItsLifeAndCanBeTriedAgain) {
  Lose();
  EXPECT_EQ(ends, "lost ");
  EXPECT_EQ(Saved().Lives().CurrentLives(), 4);
  game.Frames(30);

  ScreenLevelFailedBehaviour& screen = *game.Level().screens.levelFailed;
  screen.OnClickButtonPlay();
  screen.OnClickButtonPlay();  // one way out for each showing
  screen.OnClickButtonLeft();
  // The life of the new try is taken here: 5 - 1 for the lost level and - 1 for this start leave
  // 3. Had the later presses counted as well, the pre-level screen might not be the one that
  // follows.
  StartFromPreLevel();
  EXPECT_EQ(game.Level().LevelPosition(), 7);
  EXPECT_EQ(LevelAttemptCounter::GetAttempts(7), 1);
  EXPECT_EQ(Saved().Lives().CurrentLives(), 3);
  EXPECT_EQ(ends, "lost ");
}

TEST_F(LevelEndTest, WithoutALifeTheNextTryWaits) {
  Player().SetLevel(6);
  // Leaves a single life, which the lost level then uses up, so that trying again finds none.
  Player().Lives().RemoveLives(4);
  Game::Instance().Wallet()->AddGems(50);
  Lose();
  const auto failed = [] { return Shows("screenLevelFailed"); };
  game.Level().screens.levelFailed->OnClickButtonPlay();
  ASSERT_TRUE(Until([] { return Shows("screenOutOfLives"); }));
  game.Frames(30);
  EXPECT_FALSE(failed());

  auto& screen = *StagioBase::FindSceneNode(nullptr, "screenOutOfLives", false)->Get<ScreenOutOfLivesBehaviour>();
  screen.OnClickButtonContinue();
  // The second press must change nothing: the coins and the five lives checked below are the
  // result of one purchase.
  screen.OnClickButtonContinue();
  EXPECT_EQ(Saved().Coins(), 50);
  EXPECT_EQ(Saved().Lives().CurrentLives(), 5);
  EXPECT_TRUE(Until(failed));
}

TEST_F(LevelEndTest, WithoutALifeTheNextLevelWaits) {
  game.Play(kEasy);
  game.Tap({0, 0});
  ASSERT_TRUE(Until([] { return Shows("screenPostLevel-3"); }));
  game.Frames(350);
  Player().Lives().RemoveLives(5);
  ScreenPostLevelBehaviour& screen = *game.Level().screens.postLevel;
  screen.OnClickButtonPlayNext();
  EXPECT_TRUE(Until([] { return Shows("screenOutOfLives"); }));
  Game::Instance().Menu()->screenOutOfLivesBehaviour->OnClickButtonClose();
  // The refused start must not have used up the screen's one way out, so going home still has to
  // work.
  screen.OnClickButtonHome();
  EXPECT_TRUE(Until([] { return Shows("mainUI-2"); }));
}

TEST_F(LevelEndTest, LevelsLeaveNothingBehindHoweverTheyEnd) {
  const auto win = [&] {
    game.Play(kEasy);
    game.Tap({0, 0});
    ASSERT_TRUE(Until([] { return Shows("screenPostLevel-3"); }));
    game.Frames(350);
  };
  const auto home = [&] {
    ASSERT_TRUE(Until([] { return Shows("mainUI-2"); }));
    game.Frames(100);
  };
  // One round ends four times: a win, a loss, a retry that is unloaded and counts as lost, and
  // another loss. The three losses cost three lives, so without the reset a second round would run
  // out of them.
  const auto playFour = [&] {
    Player().Lives().Reset();
    win();
    game.Level().screens.postLevel->OnClickButtonHome();
    home();
    Lose();
    game.Level().screens.levelFailed->OnClickButtonPlay();
    StartFromPreLevel();
    game.Level().Loader().Unload();
    home();
    Lose();
    game.Level().screens.levelFailed->OnClickButtonLeft();
    home();
  };
  // Two rounds run before the counting, so that whatever is made once and then kept is already
  // there.
  playFour();
  playFour();
  const int nodes = Scene::NodeCount(), steplets = Steplets::Count();
  playFour();
  playFour();
  EXPECT_EQ(ends, "won lost lost lost won lost lost lost won lost lost lost won lost lost lost ");
  EXPECT_NEAR(Scene::NodeCount(), nodes, 5);
  EXPECT_NEAR(Steplets::Count(), steplets, 1);  // one comes and goes; two rounds would leave two behind
  EXPECT_EQ(Game::Instance().VisibleModalCount(), 0);
}

TEST_F(LevelEndTest, TheMetricsHearOfEachLevelOnce) {
  // Writes what it hears in short form: + for a start, - for a failure, ! for any other progress,
  // and name=value for design events, with the fraction of the value dropped.
  struct Listener : IMetricsEngine {
    void NewEventProgression(MetricsProgression status, std::string_view level, std::string_view, std::string_view,
                             int) override {
      heard += std::string(status == MetricsProgression::Started  ? "+"
                           : status == MetricsProgression::Failed ? "-"
                                                                  : "!");
      heard += std::string(level) + " ";
    }
    void NewEventDesign(std::string_view name, float value, const Data&) override {
      heard += std::string(name) + "=" + std::to_string(static_cast<int>(value)) + " ";
    }
    std::string heard;
  };
  const auto listener = std::make_shared<Listener>();
  Game::Instance().MetricsEngine.Install(listener);
  game.Play(kEasy);
  game.Tap({0, 3});  // a pair beside the goal
  game.Tap({0, 0});
  ASSERT_TRUE(Until([&] { return ends != ""; }));
  // Two valid moves out of nine leave 7. The number is the one from before the bonus, although the
  // bonus has spent the moves by the time the end is reported.
  EXPECT_EQ(listener->heard,
            "+level0007 move:validMove:level007=1 move:validMove:level007=1 "
            "!level0007 level:completed-moves-remaining:level0007=7 ");
}

TEST_F(LevelEndTest, ADuelReportsItsOwnMovesThatWereLeft) {
  game.Play(kEasy);
  game.Tap({0, 0});
  ASSERT_TRUE(Until([&] { return ends != ""; }));
  LevelPlay& level = game.Level();
  EXPECT_EQ(level.MovesRemainingInTurnBeforePostLevelCompleteSequence(), 8);

  const auto duel = RunningLevel::Store(kEasy);
  duel->challenged = {std::make_shared<GameSparksPlayer>("AIFalse", "Trainer")};
  duel->challengeId = "AIchallenge";
  // Replaces the nine moves of kEasy by one. After its only tap the duel has 0 left, and the 8 of
  // the level before must not show through.
  duel->turns = duel->moves = 1;
  duel->ChooseFirstMovePlayer();
  level.Initialize(duel);
  ASSERT_TRUE(Until([&] { return level.TurnIsOn() && level.TakesTaps(); }));
  game.Tap({0, 0});
  ASSERT_TRUE(Until([&] { return !level.LocalPlayerIsActive(); }));
  EXPECT_EQ(level.MovesRemainingInTurnBeforePostLevelCompleteSequence(), 0);
}

// --- The banner before the level

class ObjectiveTest : public LevelEndTest {
 protected:
  // Stops as soon as the banner is up, so that the tests can tap on it themselves.
  void Load() {
    game.Level().Initialize(RunningLevel::Store(kEasy));
    ASSERT_TRUE(Until([] { return Shows("bannerObjective"); }));
  }
};

TEST_F(ObjectiveTest, ATapOnTheBannerBeginsTheLevelAndIsNoMove) {
  Load();
  game.Frames(10);
  game.Tap({0, 0});
  game.Frames(15);
  EXPECT_FALSE(game.Level().IsPlaying()) << "it came too early to be meant for the banner";
  game.Tap({0, 0});
  game.Frames(12);
  EXPECT_TRUE(game.Level().IsPlaying());
  // This tap falls on the pair of ones while the banner is on its way out. It must not become a
  // move, so the count stays at 0.
  game.Tap({0, 0});
  game.Frames(10);
  EXPECT_EQ(game.Level().TotalMoveCount(), 0);
  EXPECT_TRUE(game.Level().TakesTaps());
}

TEST_F(ObjectiveTest, TheLevelWaitsForAnOpenPopUp) {
  Load();
  PopUp settings(*game.Level().HeaderSinglePlayer(), {.isPresented = false});
  settings.Show();
  game.Frames(40);
  // The tap is meant for the banner, but the open pop-up holds the level back even 200 frames
  // later. Once it is hidden the level begins without another tap.
  game.Tap({0, 0});
  game.Frames(200);
  EXPECT_FALSE(game.Level().IsPlaying());
  settings.Hide();
  game.Frames(30);
  EXPECT_TRUE(game.Level().TakesTaps());
}

}  // namespace Corvana::Casual
