// Computer players against each other: to think must be worth it.
#include <cstdlib>

#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "opponents/MoveGeneratorAI.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// It names no pieces, so the refill colours decide what lies on the nine by nine squares. WinsDuel
// replaces the 999 moves with 4.
constexpr std::string_view kFullBoard = R"(
moves 999
refill 1 2 3 4
squares
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
  . . . . . . . . .
)";

// The local side thinks as told, and the other one plays anything. Whether it has won.
bool WinsDuel(TestGame& game, MoveChoice choice, float foreSight, int seed) {
  LevelPlay& level = game.Level();
  // It refers to the arguments of this call, so it serves this duel alone. Each call installs its
  // own before Initialize.
  level.makeMoveGenerator = [&](const GameSparksPlayer&) {
    GameSparksPlayer player("AITrue");
    player.SetForeSight(foreSight);
    player.SetSpeed(10);
    return std::make_unique<MoveGeneratorAI>(player, choice);
  };
  auto challenge = RunningLevel::Store(kFullBoard);
  challenge->challenged = {std::make_shared<GameSparksPlayer>("AIFalse")};
  challenge->challengeId = "AIchallenge";
  challenge->turns = challenge->moves = 4;
  challenge->seed = seed;
  // Odd seeds let the local side begin and even ones the other side, so with seeds 1 to 5 the
  // local side begins three times.
  challenge->firstMovePlayerId = seed % 2 ? challenge->LocalPlayer()->UserId() : "AIFalse";
  level.Initialize(challenge);
  for (int i = 0; i < 500 && !level.TurnIsOn(); ++i) game.Frames(1);
  for (int i = 0; i < 50000 && level.Phase() != LevelPhase::Stopped; ++i) game.Frames(1);
  if (level.Phase() != LevelPhase::Stopped) throw GameError("the duel never ends");
  // A draw doesn't count as won.
  return level.LocalPlayer().Score() > level.RemotePlayer().Score();
}

// HEARTLINE_DUELS=100 plays as many.
TEST(DuelOfMinds, TheStrongestBeatsWhoPlaysAnything) {
  const char* many = std::getenv("HEARTLINE_DUELS");
  const int duels = many ? std::atoi(many) : 5;
  // With a fixed seed, the number of wins is the same in each run and the limit below can't fail
  // by chance.
  FastRandom::SeedAll(1);
  for (const MoveChoice choice : {MoveChoice::LookAhead, MoveChoice::Strategy}) {
    TestGame game;
    for (const int lesson : {1, 2}) Game::Instance().DataAdapter()->PlayerStore().SetCompletedTutorial(lesson);
    int won = 0;
    for (int seed = 1; seed <= duels; ++seed) won += WinsDuel(game, choice, 10, seed);
    std::fprintf(stderr, "RESULT %d: %d of %d\n", static_cast<int>(choice), won, duels);
    // Only LookAhead has to win 80 percent: of 5 duels, 4 are enough (400 >= 400) and 3 are not
    // (300). The result of Strategy is just printed.
    if (choice == MoveChoice::LookAhead) {
      EXPECT_GE(won * 100, duels * 80);
    }
  }
}

}  // namespace
}  // namespace Corvana::Casual
