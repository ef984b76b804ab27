/*
 * Drives the rules of a running level through taps and frames: when a move counts, when a turn
 * ends, how locks, pauses and failing observers affect it, and when a board is shuffled or lost. A
 * listener attached to the level writes its events into a log, and tests compare that log as one
 * string, which checks number and order together. Settle and Frames separate a tap from its
 * consequences, so a check made between them sees the level in motion. Longer runs use fixed
 * seeds, so a failure can be played again, and the last test turns to the match record and who
 * begins a duel.
 */
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/ModalMessageBehaviour.h"
#include "level/effects/MovesToSpecialTrailBehaviour.h"
#include "level/effects/ScoreMessageBehaviour.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {

// The two hooks let a test act from inside a notification. OnMove writes its word before calling
// the hook, so a hook that throws still leaves the move in the log; the end of a turn is not
// logged, only passed on.
class PlayListener : public ILevelPlayObserver {
 public:
  std::string log;
  std::function<void()> onMove, onBeforeTurnEnded;
  void OnGameStarted() override { log += "started "; }
  void OnTurnStarted(bool) override { log += "turn "; }
  void OnMove(const Hit&) override {
    log += "move ";
    if (onMove) onMove();
  }
  void OnInvalidMove(const Hit&) override { log += "invalid "; }
  void OnBeforeTurnEnded() override {
    if (onBeforeTurnEnded) onBeforeTurnEnded();
  }
  void OnGameFinished(bool isWon) override { log += isWon ? "won " : "lost "; }
};

class LevelPlayTest : public testing::Test {
 protected:
  LevelPlayTest() { game.Level().Attach(listener); }
  PlayListener listener;  // outlives the game
  TestGame game;
};

TEST_F(LevelPlayTest, TheLastMoveEndsTheTurnOnceTheBoardHasSettled) {
  game.Play(kTwoPairs);
  EXPECT_EQ(listener.log, "started turn ");
  game.Tap({2, 0});
  EXPECT_EQ(game.Level().MovesRemainingInTurn(), 2) << "a single cube is no move";
  game.Tap({0, 0});
  game.Tap({0, 2});  // while the first ones still fall
  EXPECT_EQ(game.Level().MovesRemainingInTurn(), 0);
  EXPECT_TRUE(game.Level().IsPlaying());
  // With no moves left this tap is neither a move nor an invalid one, so the log below does not
  // mention it.
  game.Tap({1, 1});
  game.Settle();
  game.Frames(5);
  EXPECT_EQ(game.Problems(), "");
  EXPECT_EQ(listener.log, "started turn invalid move move ");
  EXPECT_EQ(game.Level().Phase(), LevelPhase::BetweenTurns) << "a continue is offered";
}

TEST_F(LevelPlayTest, AReachedGoalEndsTheTurnWithMovesLeft) {
  game.Play(R"(
moves 9
refill 4 5
stars 100 200 300
target 1 2
board
  4 5 4
  1 1 5
)");
  game.Tap({0, 0});
  game.Settle();
  game.Frames(60);
  EXPECT_EQ(game.Level().LevelVersion()->LevelTarget()->Targets()[0].remaining, 0);
  EXPECT_TRUE(game.Level().IsRunningPostLevelCompleteSequence());
  // Tapping while the win is being paid off must not cost a move: 9 - 1 stays 8.
  game.Tap({1, 0});
  EXPECT_EQ(game.Level().MovesRemainingInTurn(), 8);
}

TEST_F(LevelPlayTest, ATurnEndsOnceWhateverItsObserversDoWithLocks) {
  // Takes and releases a lock in the middle of ending the turn, where the release could set off
  // the same ending again. A single visible modal proves that the continue was offered once.
  listener.onBeforeTurnEnded = [this] {
    game.Level().AddLock();
    game.Level().RemoveLock();
  };
  game.Play(kTwoPairs);
  game.Tap({0, 0});
  game.Tap({0, 2});
  game.Settle();
  game.Frames(5);
  game.Level().AddLock();
  game.Level().RemoveLock();
  EXPECT_EQ(listener.log, "started turn move move ");
  EXPECT_EQ(game.Level().Phase(), LevelPhase::BetweenTurns);
  EXPECT_EQ(Game::Instance().VisibleModalCount(), 1);
}

TEST_F(LevelPlayTest, AMoveGoesOnWhenAnObserverFails) {
  ExpectError("a quest has lost its way");
  // Throws on the move itself. The score above zero shows that the cubes were still collected
  // after the observer had failed.
  listener.onMove = [] { throw GameError("a quest has lost its way"); };
  game.Play(kTwoPairs);
  game.Tap({0, 0});
  game.Settle();
  EXPECT_EQ(game.Problems(), "");
  EXPECT_TRUE(game.Level().TakesTaps());
  EXPECT_GT(game.Level().LocalPlayer().Score(), 0);
}

TEST_F(LevelPlayTest, ThePausesOfSeveralOwnersEndWithTheLastOne) {
  game.Play(kTwoPairs);
  // Each pause lasts as long as its handle is held. Dropping one of two must not let the level run
  // on.
  auto settings = game.Level().Pause();
  auto tutorial = game.Level().Pause();
  settings = nullptr;
  EXPECT_FALSE(game.Level().IsPlaying());
  game.Tap({0, 0});
  EXPECT_EQ(listener.log, "started turn ");
  tutorial = nullptr;
  game.Frames(2);
  game.Tap({0, 0});
  EXPECT_EQ(listener.log, "started turn move ");

  // Still held when the next level begins, and it must not keep that one paused.
  const auto old = game.Level().Pause();
  game.Play(kTwoPairs);
  EXPECT_TRUE(game.Level().IsPlaying()) << "it belongs to the level before";
}

TEST_F(LevelPlayTest, ALevelThatIsNotThereAndHasNoneAfterItLeadsToTheMenu) {
  ExpectError("the database has no level");
  game.Play(kTwoPairs);
  // The GUID is not in the database, and position 9999 has no level after it to move on to.
  game.Level().Initialize(GameSparksChallenge::ForSinglePlayer("12345678-1234-1234-1234-123456789012", 9999, 20));
  game.Frames(200);
  EXPECT_FALSE(game.Level().IsPlaying());
  EXPECT_NE(game.Level().Loader().Failure(), "");

  bool isInMenu = false;
  // Set just before the button is pressed, so the flag records the way to the menu that follows
  // the message.
  game.Level().Loader().goToMenu = [&] { isInMenu = true; };
  const Node* message = StagioBase::FindSceneNode(nullptr, "modalMessage", false);
  ASSERT_TRUE(message) << "the player is told";
  message->Get<ModalMessageBehaviour>()->OnClickButton();
  game.Frames(100);
  EXPECT_TRUE(isInMenu);
}

TEST_F(LevelPlayTest, ABoardWithoutAMoveIsShuffled) {
  // Five ones and four twos in a chequered pattern have no equal neighbours, yet almost any other
  // order makes a pair.
  game.Play(R"(
moves 9
refill 1 2
stars 100000 200000 300000
board
  1 2 1
  2 1 2
  1 2 1
)");
  game.Frames(200);
  EXPECT_TRUE(game.Level().Board().HasMove());
  EXPECT_TRUE(game.Level().TakesTaps());
  EXPECT_EQ(game.Problems(), "");
}

TEST_F(LevelPlayTest, ABoardThatNoShuffleHelpsIsLost) {
  // One cube of each kind can never form a pair, whatever their order, so the level is lost
  // without a move.
  game.Play(R"(
moves 9
refill 1 2
stars 100000 200000 300000
board
  1 . 2
squares
  . h .
)");
  game.Frames(200);
  EXPECT_EQ(listener.log, "started turn lost ");
}

TEST_F(LevelPlayTest, SpecialsAreUnlockedByTheLevelsPosition) {
  const auto minimums = [&](const std::string& position) {
    game.Play("position " + position + std::string(kTwoPairs));
    const CurrentSettings& now = AppSettings::Current();
    return std::vector{now.groupMinimumBlast, now.groupMinimumBomb, now.groupMinimumLightning};
  };
  // 99 is the value of a special that is still locked. At position 9 the blast needs 5 cubes and
  // the bomb 7, while the lightning stays locked; at position 0 all three are open.
  EXPECT_EQ(minimums("6"), (std::vector{99, 99, 99}));
  EXPECT_EQ(minimums("9"), (std::vector{5, 7, 99}));
  EXPECT_EQ(minimums("0"), (std::vector{5, 7, 9}));
}

TEST_F(LevelPlayTest, AnArmedSpecialIsForOneLevel) {
  game.Level().armedSpecials.bomb = 1;
  game.Play(kTwoPairs);
  EXPECT_EQ(game.Level().placedSpecials.bomb, 1);
  EXPECT_TRUE(game.Level().Board().HasPieceWithTag("specialBomb"));
  // Played without arming anything, so a bomb found here would have been carried over from the
  // level before.
  game.Play(kTwoPairs);
  EXPECT_EQ(game.Level().placedSpecials.bomb, 0);
  EXPECT_FALSE(game.Level().Board().HasPieceWithTag("specialBomb"));
}

TEST_F(LevelPlayTest, TheSameSeedAndTapsGiveTheSameBoard) {
  constexpr std::string_view kOpen = R"(
moves 30
refill 1 2 3
stars 100000 200000 300000
squares
  . . . . .
  . . . . .
  . . . . .
  . . . . .
)";
  const auto play = [&](int seed) {
    game.Play(kOpen, seed);
    // Collects the board at the start and after each of the ten taps, so two runs that part in the
    // middle and end alike would still be told apart.
    std::string boards = game.Board();
    for (int i = 0; i < 10; ++i) {
      game.Tap({i % 4, i % 5});
      game.Settle();
      boards += game.Board();
    }
    return boards;
  };
  const std::string first = play(7);
  EXPECT_EQ(play(7), first);
  // Without a seed that gives another result, the equality above would also hold for a game that
  // ignores its seed.
  EXPECT_NE(play(8), first);
}

// Three taps a second, whatever still falls, burns or flies.
TEST_F(LevelPlayTest, FiveHundredTapsLeaveASoundBoard) {
  std::string squares;
  for (int row = 0; row < 9; ++row) squares += "  . . . . . . . . .\n";
  for (const int seed : {1, 2, 3}) {
    // 998 moves for 500 taps and a first star at 90000000 points keep the level from ending before
    // the taps are done.
    game.Play("moves 998\nrefill 1 2 3 4\nstars 90000000 90000001 90000002\nsquares\n" + squares, seed);
    FastRandom random(seed);
    for (int taps = 0; taps < 500; ++taps) {
      game.Tap({random.Next(9), random.Next(9)});
      game.Frames(15);
    }
    game.Settle();
    game.Frames(60);
    EXPECT_EQ(game.Problems(), "") << "seed " << seed << "\n" << game.Board();
    EXPECT_TRUE(game.Level().TakesTaps());
    // Guards against a run in which most taps were refused and the board was hardly tried.
    EXPECT_GT(game.Level().TotalMoveCount(), 100);
  }
}

TEST_F(LevelPlayTest, MovesThatAreLeftBecomeRocketsOnDifferentCubes) {
  game.Play(kTwoPairs);
  std::vector<BoardPosition> targeted;
  // All calls share the list of targets, which keeps them on different cubes. The board has 12, so
  // the thirteenth finds none.
  for (int i = 0; i < 13; ++i) MovesToSpecialTrailBehaviour::Spawn(targeted);
  game.Frames(20);
  EXPECT_EQ(targeted.size(), 12u) << "there are no more cubes";
  EXPECT_EQ(game.Level().Board().GetSpecialHits(false).size(), 12u);
}

TEST_F(LevelPlayTest, WhatBreaksSideBySideShowsItsPointsSideBySide) {
  game.Play(R"(
moves 9
refill 4 5
stars 100000 200000 300000
board
  4 5 4 5 4
  5 singleBalloon-0 singleBalloon-0 singleBalloon-0 4
  singleBalloon-0 singleBalloon-0 specialBomb singleBalloon-0 singleBalloon-0
)");
  game.Tap({0, 2});
  game.Frames(20);
  std::vector<Vec3> numbers;
  game.Level().ContainerWorld().Each<ScoreMessageBehaviour>(
      [&](ScoreMessageBehaviour& number) { numbers.push_back(number.Owner().WorldPosition()); }, true);
  // The bomb reaches the two balloons beside it and the three above. The outermost ones of its row
  // are two cells away and show no points.
  EXPECT_EQ(numbers.size(), 5u) << "the bomb has collected nothing itself";
  for (const Vec3 one : numbers) {
    // Two numbers overlap when they are closer than 1.4 across and 0.3 in height. Each one covers
    // itself, hence the expected count of 1.
    const auto covers = [&](Vec3 other) {
      return std::abs(one.x - other.x) < 1.4f && std::abs(one.y - other.y) < 0.3f;
    };
    EXPECT_EQ(std::ranges::count_if(numbers, covers), 1) << "itself only";
  }
}

TEST_F(LevelPlayTest, LevelsLeaveNothingBehind) {
  const auto play = [&] {
    game.Play(kTwoPairs);
    game.Tap({0, 0});
    game.Settle();
    game.Frames(200);
    return Scene::NodeCount();
  };
  play();
  play();
  const int nodes = play();
  for (int i = 0; i < 4; ++i) play();
  // Five more levels lie between the two counts, so two nodes left behind by each would add up to
  // 10 and fail.
  EXPECT_NEAR(play(), nodes, 5);
}

// --- The match record

TEST_F(LevelPlayTest, OnlyAgainstAPersonACoinDecidesWhoBegins) {
  GameSparksChallenge duel;
  duel.challenger = Game::Instance().LocalPlayer.Share();
  duel.challenged = {std::make_shared<GameSparksPlayer>("AI1")};
  const auto localBegins = [&] {
    int times = 0;
    for (int i = 0; i < 200; ++i) {
      duel.ChooseFirstMovePlayer();
      times += duel.NextPlayerIsLocalPlayer() ? 1 : 0;
    }
    return times;
  };
  EXPECT_EQ(localBegins(), 200);
  duel.challenged[0]->SetIsOnline(true);
  // Against an opponent who is online, 200 tosses should give about 100. The standard deviation is
  // near 7, so a margin of 50 does not fail by chance.
  EXPECT_NEAR(localBegins(), 100, 50);
  // A tag needs both of its parts: "3.1" is read and written back unchanged, while "3" alone is
  // refused.
  EXPECT_THROW(GameSparksChallengeBooster::FromFactoryTag("3"), FormatError);
  EXPECT_EQ(GameSparksChallengeBooster::FromFactoryTag("3.1").FactoryTag(), "3.1");
}

}  // namespace Corvana::Casual
