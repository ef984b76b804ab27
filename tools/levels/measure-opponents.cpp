// How many points computer players make in a duel, by their foresight. The local services choose opponents by that:
//
//   (echo "["; seq 3 60 | xargs -P 8 -I% build/measure-opponents % 5 | sort | paste -sd "," -; echo "]")
//   >strengths.json
//
// plays each of these levels five times at each foresight, against the fair player who also tries out the other levels,
// and tells on the error output how both have done.
#include <SDL_log.h>

#include <cstdio>
#include <cstdlib>

#include "data/database/DataAdapter.h"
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

void PlayDuel(TestGame& game, const std::string& levelVersionGuid, int foreSight, int seed) {
  LevelPlay& level = game.Level();
  const auto computer = std::make_shared<GameSparksPlayer>("AIFalse");
  computer->SetForeSight(static_cast<float>(foreSight));
  computer->SetSpeed(10);
  level.makeComputerPlayer = [](const GameSparksPlayer& player) {
    return std::make_unique<MoveGeneratorAI>(player, MoveChoice::LookAhead);
  };
  auto duel = std::make_shared<GameSparksChallenge>();
  duel->challenger = Game::Instance().LocalPlayer.Share();
  duel->challenged = {computer};
  duel->challengeId = "AIchallenge";
  duel->levelVersionGUID = levelVersionGuid;
  duel->turns = AppSettings::Current().multiplayerPlayTurns;
  duel->moves = AppSettings::Current().multiplayerPlayMovesPerTurn;
  duel->seed = seed;
  duel->firstMovePlayerId = seed % 2 ? duel->challenger->UserId() : computer->UserId();
  level.Initialize(duel);

  FairPlayer person(seed);
  while (!level.IsPlaying()) game.Frames(1);
  for (int frames = 0; level.Phase() != LevelPhase::Stopped; game.Frames(1)) {
    if (++frames > 100'000) throw GameError("the duel never ends");
    if (!level.LocalPlayerIsActive() || !RunningLevel::IsSettled() || !level.TakesTaps()) continue;
    if (std::optional<Hit> hit = person.ChooseMove(level)) level.RegisterMove(*std::move(hit));
  }
}

void Measure(int position, int times) {
  TestGame game;
  DataAdapter& data = *Game::Instance().DataAdapter();
  for (const int lesson : {1, 2}) data.PlayerStore().SetCompletedTutorial(lesson);
  const auto list = data.LevelListStore().Load(std::string(AppSettings::kLevelListName));
  const auto version = data.LevelVersionStore().LoadMultiplayerPartialVersions(*list).at(position);
  const std::string guid = version->LevelVersionGUID().ToText();
  MatchResultSet strengths(guid, SimpleAppUpgrade::MaxVersion());
  for (int foreSight = 0; foreSight <= 10; ++foreSight) {
    int computer = 0, person = 0, won = 0;
    for (int time = 0; time < times; ++time) {
      PlayDuel(game, guid, foreSight, position * 1000 + time);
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

}  // namespace
}  // namespace Corvana::Casual

int main(int count, char** arguments) try {
  SDL_LogSetPriority(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_CRITICAL);
  if (count != 3) throw Corvana::Engine::ArgumentError("measure-opponents LEVEL TIMES");
  Corvana::Engine::StartUnattended();
  Corvana::Casual::Measure(std::atoi(arguments[1]), std::atoi(arguments[2]));
} catch (const std::exception& error) {
  std::fprintf(stderr, "%s\n", error.what());
  return 1;
}
