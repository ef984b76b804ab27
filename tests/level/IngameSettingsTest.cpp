// The settings, asked for at any moment of a level: from its loading over moves, a booster and the friend's shot to the
// end of the win's bonus. TRIAL_LENGTH=13 in the environment tries every tenth of a second.
#include <cstdlib>

#include "data/player/GameSparksPlayer.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/screens/LosingProgressBehaviour.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// The last line of the board is row 0, so the opening Tap({1, 0}) lands in the line above it, on
// one of ten connected ones.
constexpr std::string_view kLevelWithEverything = R"(
position 30
friend
moves 7
refill 2 4 5
stars 100 5000 900000
target 2 6
target teddy
board
  3 5 3 5 3 5
  4 3 4 3 4 teddy
  2 2 2 3 5 3
  1 1 1 1 1 2
  1 1 1 1 1 2
  . . . . . .
squares
  . . . . . .
  . . . . . .
  . . . . . .
  . . . . . .
  . . . . . .
  h h h h h h
)";

class IngameSettingsTest : public testing::Test, public ILevelPlayObserver {
 protected:
  IngameSettingsTest() {
    game.Level().Attach(*this);
    game.Level().Loader().goToMenu = nullptr;
  }
  // Ends are joined, not replaced, so one reported twice reads "wonwon" and fails the comparison.
  void OnGameFinished(bool isWon) override { ends += isWon ? "won" : "lost"; }

  // Puts level, lives and seed back, so that each trial plays the same game up to its moment. The
  // checks on lives count on AddLives stopping at kMaxLives.
  void Begin() {
    Player().SetLevel(29);
    Player().Lives().AddLives(Lives::kMaxLives);
    FastRandom::SeedAll(1);
    game.Level().Initialize(RunningLevel::Store(kLevelWithEverything));
    // Cleared after Initialize, so that an end reported while the previous level is replaced does
    // not count for the new trial.
    ends.clear();
    turn = 0;
  }

  // One frame or two of a player who wins: reds for the friend, then the cars for the rest.
  void PlayOn() {
    LevelPlay& level = game.Level();
    if (level.boosters.boosterStateMachine.GetCurrentState()) return game.Tap({1, 5});
    if (!level.TurnIsOn() || !level.TakesTaps() || !RunningLevel::IsSettled()) return game.Frames(1);
    // The count moves only on a frame that can take a tap, because the line above returns first.
    // The opening tap is therefore not used up while the level loads.
    if (turn++ == 0) return game.Tap({1, 0});
    game.Aim(3);
    game.Frames(1);
  }

  // True means that the screen stood open and the button was pressed. The node alone does not
  // prove that, so the level must be paused and a modal visible as well.
  bool Press(std::string_view button) {
    Node* screen = StagioBase::FindSceneNode(nullptr, "ScreenIngameSettings", false);
    if (!screen || !game.Level().IsPaused() || !Game::Instance().ModalIsVisible()) return false;
    screen->FindBelow(button, true)->Get<Button>()->Press();
    return true;
  }

  static GameSparksPlayer& Player() { return *Game::Instance().LocalPlayer(); }

  TestGame game;
  std::string ends;
  int turn = 0;
};

TEST_F(IngameSettingsTest, AtAnyMomentTheyCostNoWinAndAtMostOneLife) {
  const char* length = std::getenv("TRIAL_LENGTH");
  const double step = 1.3 / (length ? std::atoi(length) : 1);
  int quits = 0, refusals = 0;
  // The loop needs no upper bound: once a trial ends by itself before its moment, the sweep is
  // complete. With the default step the moments are 0.5, 1.8, 3.1 and so on.
  for (double moment = 0.5;; moment += step) {
    for (const bool wantsToQuit : {false, true}) {
      SCOPED_TRACE(std::to_string(moment) + (wantsToQuit ? " s, quit" : " s, back"));
      Begin();
      const double start = Time::Now();
      while (Time::Now() < start + moment && ends.empty()) PlayOn();
      if (!ends.empty()) {
        EXPECT_GT(quits, 0);
        EXPECT_GT(refusals, 0);
        return;
      }
      if (IngameFooterBehaviour* footer = game.Level().FooterSinglePlayer()) footer->OnClickButtonSettings();
      game.Frames(game.Level().IsPaused() ? 70 : 0);
      // Read before the press, since quitting takes the level away. Quitting with the goal already
      // reached is expected to count as a win.
      const bool hasReachedGoal = game.Level().TurnIsOn() && game.Level().LevelGoalIsReached();
      const bool isOpen = Press(wantsToQuit ? "quitButton" : "continueButton");
      const bool isLost = isOpen && wantsToQuit && !hasReachedGoal;
      quits += isLost;
      refusals += !isOpen;
      for (int frame = 0; frame < 3000 && ends.empty(); ++frame) PlayOn();
      game.Frames(60);
      ASSERT_EQ(ends, isLost ? "lost" : "won");
      ASSERT_EQ(Player().Lives().CurrentLives(), Lives::kMaxLives - isLost);
      ASSERT_EQ(Player().Level(), isLost ? 29 : 30);
      ASSERT_FALSE(isOpen && wantsToQuit && game.Level().FooterSinglePlayer()) << "the level is gone";
    }
  }
}

TEST_F(IngameSettingsTest, QuestProgressAtStakeIsShownBeforeQuitting) {
  Game::Instance().Owned<PendingQuests>().list = [] { return std::vector<PendingQuests::Quest>{{3, nullptr}}; };
  game.Play(kLevelWithEverything);
  // Staying comes first, so the second round also shows that the settings open again afterwards
  // and that the level has not ended.
  for (const char* answer : {"stayButton", "quitAnywayButton"}) {
    game.Level().FooterSinglePlayer()->OnClickButtonSettings();
    ASSERT_TRUE(Press("quitButton"));
    game.Frames(30);
    EXPECT_EQ(ends, "");
    ASSERT_TRUE(Press(answer));
    game.Frames(30);
  }
  EXPECT_EQ(ends, "lost");
}

}  // namespace
}  // namespace Corvana::Casual
