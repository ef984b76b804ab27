// How many points computer players make in a duel, by their foresight. The local services choose opponents by that:
//
//   (echo "["; seq 3 60 | xargs -P 8 -I% build/measure-opponents % 5 | sort | paste -sd "," -; echo "]")
//   >strengths.json
//
// plays each of these levels five times at each foresight, against the fair player who also tries out the other levels,
// and tells on the error output how both have done. After a change of one level, its line alone is replaced.
//
// And whether a duel's board is fair to both sides:
//
//   build/measure-opponents --opening src/level/content/levels/duels/arena-1/duel-goalposts.level 300
//
// lets two fair players play it, and tells how often the one who begins has won.
#include <SDL_log.h>

#include <cstdio>
#include <cstdlib>
#include <optional>
#include <string_view>

#include "data/database/DataAdapter.h"
#include "engine/base/Files.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/SimpleAppUpgrade.h"
#include "opponents/MatchResult.h"
#include "opponents/MoveGeneratorAI.h"
#include "tests/engine/TestProgram.h"
#include "tests/level/TestGame.h"
#include "tools/levels/FairPlayer.h"

namespace Corvana::Casual {
namespace {

void TakeUpLessons() {
  for (const int lesson : {1, 2}) Game::Instance().DataAdapter()->PlayerStore().SetCompletedTutorial(lesson);
}

// Whoever the computer doesn't play is a fair player. Odd seeds let the local side begin.
void PlayDuel(TestGame& game, const std::string& levelVersionGuid, std::shared_ptr<GameSparksPlayer> other, int seed) {
  LevelPlay& level = game.Level();
  auto duel = std::make_shared<GameSparksChallenge>();
  duel->challenger = Game::Instance().LocalPlayer.Share();
  duel->challenged = {other};
  duel->challengeId = "AIchallenge";
  duel->levelVersionGUID = levelVersionGuid;
  duel->turns = AppSettings::Current().multiplayerPlayTurns;
  duel->moves = AppSettings::Current().multiplayerPlayMovesPerTurn;
  duel->seed = seed;
  duel->firstMovePlayerId = seed % 2 ? duel->challenger->UserId() : other->UserId();
  level.Initialize(duel);

  const bool isAgainstComputer = level.makeComputerPlayer != nullptr;
  FairPlayer person(seed);
  while (!level.IsPlaying()) game.Frames(1);
  for (int frames = 0; level.Phase() != LevelPhase::Stopped; game.Frames(1)) {
    if (++frames > 100'000) throw GameError("the duel never ends");
    if (isAgainstComputer && !level.LocalPlayerIsActive()) continue;
    if (!RunningLevel::IsSettled() || !level.TakesTaps()) continue;
    if (std::optional<Hit> hit = person.ChooseMove(level)) level.RegisterMove(*std::move(hit));
  }
}

void Measure(int position, int times) {
  Engine::StartUnattended();
  TestGame game;
  TakeUpLessons();
  game.Level().makeComputerPlayer = [](const GameSparksPlayer& player) {
    return std::make_unique<MoveGeneratorAI>(player, MoveChoice::LookAhead);
  };
  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(std::string(AppSettings::kLevelListName));
  const auto version = data.LevelVersionStore().LoadMultiplayerPartialVersions(*list).at(position);
  const std::string guid = version->LevelVersionGUID().ToText();
  MatchResultSet strengths(guid, SimpleAppUpgrade::MaxVersion());
  for (int foreSight = 0; foreSight <= 10; ++foreSight) {
    const auto opponent = std::make_shared<GameSparksPlayer>("AIFalse");
    opponent->SetForeSight(static_cast<float>(foreSight));
    opponent->SetSpeed(10);
    int computer = 0, person = 0, won = 0;
    for (int time = 0; time < times; ++time) {
      PlayDuel(game, guid, opponent, position * 1000 + time);
      const int own = game.Level().LocalPlayer().Score(), other = game.Level().RemotePlayer().Score();
      person += own;
      computer += other;
      won += own > other;
    }
    strengths.AddResult({.foreSight = foreSight, .score = computer / times});
    fprintf(stderr, "%d foresight %d: %d to %d, the person wins %d of %d\n", position, foreSight, person / times,
            computer / times, won, times);
  }
  puts(strengths.ToJSON().c_str());
}

void MeasureOpening(const char* file, int times) {
  const std::optional<std::string> text = Engine::Files::Read(file);
  if (!text) throw Engine::ArgumentError(std::string("can't read ") + file);
  Engine::StartUnattended();
  TestGame game;
  TakeUpLessons();
  game.Level().makeComputerPlayer = nullptr;
  const std::string guid = RunningLevel::Store(*text)->levelVersionGUID;
  int wonByFirst = 0;
  for (int time = 0; time < times; ++time) {
    PlayDuel(game, guid, std::make_shared<GameSparksPlayer>("AIFalse"), time);
    const bool localHasWon = game.Level().LocalPlayer().Score() > game.Level().RemotePlayer().Score();
    wonByFirst += localHasWon == game.Level().Challenge().NextPlayerIsLocalPlayer();
  }
  printf("%s: who begins wins %d of %d\n", file, wonByFirst, times);
}

}  // namespace
}  // namespace Corvana::Casual

int main(int count, char** arguments) try {
  SDL_LogSetPriority(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_CRITICAL);
  if (count == 4 && std::string_view(arguments[1]) == "--opening") {
    Corvana::Casual::MeasureOpening(arguments[2], std::atoi(arguments[3]));
  } else if (count == 3) {
    Corvana::Casual::Measure(std::atoi(arguments[1]), std::atoi(arguments[2]));
  } else {
    throw Corvana::Engine::ArgumentError("measure-opponents LEVEL TIMES, or --opening FILE TIMES");
  }
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 1;
}
