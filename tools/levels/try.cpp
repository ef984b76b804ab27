// Plays every level of a list many times, on all cores and without a window, as a fair person would, and prints a line
// for each:
//
//   try-levels Production-new-oyster 200               200 times each; 100 by default
//   try-levels Production-new-oyster 200 the-well      only these
//
//    4 the-well           won  98%  moves left  4.1  stars 100 55 12%   moves for 97 90 80 70 60%: 17 15 13 12 11  ...
//
// "stars" says how many of the wins have one, two and three of them. What follows are proposals: with so many moves the
// level would be won so often, and with the three scores at the end the stars would be as rare as they should be.
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <map>
#include <thread>

#include "data/database/DataAdapter.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/states/StatePlayTurnLocal.h"
#include "tests/level/TestGame.h"
#include "tools/levels/FairPlayer.h"

namespace Corvana::Casual {
namespace {

constexpr int kExtraMoves = 25;  // a lost level is played on, to see how many moves it would have taken

constexpr double kPatience = 60;  // seconds without a move; the bonus of a won level takes a while

struct Result {
  int position = 0;
  char name[40] = {};
  bool isWon = false;
  int movesLeft = 0;
  int movesTaken = 0;      // until the goal was reached, within the level's moves or not
  int scoreAtTargets = 0;  // when the last target was reached
  int score = 0;           // at the very end
  int stars = 0;
  int timesEnded = 0;
  bool isLocked = false;  // afterwards
  int nodes = 0;          // in the scene, afterwards
  int number = 0;         // of the levels that this process has played
};

class Trial : public ILevelPlayObserver {
 public:
  Result Play(std::shared_ptr<GameSparksChallenge> challenge) {
    result = {};
    isLate = false;
    FairPlayer player(challenge->seed);
    const int moves = challenge->moves;
    LevelPlay& level = game.Level();
    level.Initialize(std::move(challenge));
    while (!level.IsPlaying()) {
      if (!level.Loader().Failure().empty()) throw GameError(level.Loader().Failure());
      game.Frames(1);
    }
    double lastMove = Time::Now();
    while (result.timesEnded == 0 && result.movesTaken < moves + kExtraMoves) {
      if (RunningLevel::IsSettled() && TakesTaps() && MakeMove(player)) lastMove = Time::Now();
      if (Time::Now() > lastMove + kPatience) throw GameError("stands still:\n" + game.Board() + game.Problems());
      game.Frames(1);
    }
    result.isWon = result.timesEnded > 0 && !isLate;
    result.movesLeft = result.isWon ? moves - result.movesTaken : 0;
    game.Frames(50);
    result.score = level.LocalPlayer().Score();
    result.stars = level.CurrentStarsUnlocked();
    result.isLocked = level.IsLocked() || level.Board().IsLocked() || level.BoardProcessor().IsLocked();
    result.nodes = Scene::NodeCount();
    return result;
  }

  void OnBeforeTurnEnded() override {
    LevelPlay& level = game.Level();
    if (level.LevelGoalIsReached() || level.PlayerHasMovesRemainingInTurn()) return;
    isLate = true;
    level.SetMovesPerTurn(level.MovesPerTurn() + kExtraMoves);
    level.EnableUserInput();
  }
  void OnMove(const Hit&) override { result.movesTaken = game.Level().TurnMoveCount(); }
  void OnGameFinished(bool) override { ++result.timesEnded; }

  void Listen() { game.Level().Attach(*this); }

 private:
  bool TakesTaps() const {
    const IState* state = Game::Instance().StateMachine().GetCurrentState();
    return game.Level().TakesTaps() && dynamic_cast<const StatePlayTurnLocal*>(state);
  }

  bool MakeMove(FairPlayer& player) {
    LevelPlay& level = game.Level();
    if (level.LevelVersion()->LevelTarget()->TargetsAreCompleted() && result.scoreAtTargets == 0) {
      result.scoreAtTargets = level.LocalPlayer().Score();
    }
    std::optional<Hit> hit = player.ChooseMove(level);
    if (hit) level.RegisterMove(*std::move(hit));
    return hit.has_value();
  }

  Result result;
  bool isLate = false;
  TestGame game;
};

struct Order {
  std::string list;
  int times = 100;
  std::vector<std::string> names{};  // all, if there are none
};

// One of several processes: every level as often as its share is.
void Work(const Order& order, int worker, int workers, int results) {
  Trial trial;
  trial.Listen();
  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(order.list);
  if (!list) throw GameError("there is no list " + order.list);
  LevelVersionStore levels = data.LevelVersionStore();
  const int count = levels.GetHighestLevelPosition(*list);
  int played = 0;
  for (int i = worker; i < count * order.times; i += workers) {
    const int position = i % count + 1;
    for (const auto& [at, version] : levels.LoadFromLevelList(*list, position)) {
      const std::string name = version->AuthorComment();
      if (!order.names.empty() && std::find(order.names.begin(), order.names.end(), name) == order.names.end())
        continue;
      auto challenge =
          GameSparksChallenge::ForSinglePlayer(version->LevelVersionGUID().ToText(), position, version->MoveLimit());
      challenge->seed = i + 1;
      Result result;
      try {
        result = trial.Play(std::move(challenge));
      } catch (const GameError& error) {
        throw GameError(name + ", seed " + std::to_string(i + 1) + ": " + error.what());
      }
      result.position = position;
      result.number = ++played;
      strncpy(result.name, name.c_str(), sizeof result.name - 1);
      if (write(results, &result, sizeof result) != sizeof result) throw GameError("nobody listens");
    }
  }
}

// The value that so many of 100 reach or stay below.
int Part(std::vector<int> values, int percent) {
  std::sort(values.begin(), values.end());
  const size_t index = values.size() * static_cast<size_t>(percent) / 100;
  return values[std::min(index, values.size() - 1)];
}

void Print(const std::vector<Result>& results) {
  const auto count = static_cast<double>(results.size());
  int won = 0, movesLeft = 0, stars[4] = {};
  std::vector<int> moves, scores, scoresAtTargets;
  for (const Result& result : results) {
    moves.push_back(result.movesTaken);
    if (!result.isWon) continue;
    ++won;
    movesLeft += result.movesLeft;
    for (int star = 1; star <= result.stars; ++star) ++stars[star];
    scores.push_back(result.score);
    scoresAtTargets.push_back(result.scoreAtTargets ? result.scoreAtTargets : result.score);
  }
  const double wins = std::max(won, 1);
  printf("%3d %-18s won %3.0f%%  moves left %4.1f  stars %3.0f %2.0f %2.0f%%", results[0].position, results[0].name,
         won * 100 / count, movesLeft / wins, stars[1] * 100 / wins, stars[2] * 100 / wins, stars[3] * 100 / wins);
  printf("   moves for 97 90 80 70 60%%:");
  for (const int percent : {97, 90, 80, 70, 60}) printf(" %d", Part(moves, percent));
  if (won > 0) printf("  scores %d %d %d", Part(scoresAtTargets, 10), Part(scores, 50), Part(scores, 85));
  printf("\n");
}

// What must hold for every level, and what one level leaves behind for the next: the scene doesn't grow.
bool PrintHealth(const std::map<int, std::vector<Result>>& results) {
  int count = 0, endedTwice = 0, neverWon = 0, locked = 0, last = 0;
  for (const auto& [position, ofLevel] : results) {
    for (const Result& result : ofLevel) {
      ++count;
      endedTwice += result.timesEnded > 1;
      neverWon += result.timesEnded == 0;
      locked += result.timesEnded > 0 && result.isLocked;
      last = std::max(last, result.number);
    }
  }
  double nodes[2] = {}, levels[2] = {};
  for (const auto& [position, ofLevel] : results) {
    for (const Result& result : ofLevel) {
      const int half = result.number * 2 > last ? 1 : 0;
      nodes[half] += result.nodes;
      ++levels[half];
    }
  }
  printf(
      "%d levels: %d ended more than once, %d not even won with %d moves more, %d left locked; nodes %.0f, then %.0f\n",
      count, endedTwice, neverWon, kExtraMoves, locked, nodes[0] / std::max(levels[0], 1.0),
      nodes[1] / std::max(levels[1], 1.0));
  return endedTwice + locked == 0;
}

int Try(const Order& order) {
  int ends[2];
  if (pipe(ends) != 0) throw GameError("no pipe");
  const int workers = static_cast<int>(std::max(1u, std::thread::hardware_concurrency()));
  for (int worker = 0; worker < workers; ++worker) {
    if (fork() != 0) continue;
    prctl(PR_SET_PDEATHSIG, SIGTERM);  // who stops this program stops them all
    close(ends[0]);
    int failed = 0;
    try {
      Work(order, worker, workers, ends[1]);
    } catch (const std::exception& error) {
      fprintf(stderr, "%s\n", error.what());
      failed = 1;
    }
    _exit(failed);
  }
  close(ends[1]);
  std::map<int, std::vector<Result>> results;
  for (Result result; read(ends[0], &result, sizeof result) == sizeof result;)
    results[result.position].push_back(result);
  int failed = 0;
  for (int status; wait(&status) > 0;) failed += status != 0;
  for (const auto& [position, ofLevel] : results) Print(ofLevel);
  const bool isSound = PrintHealth(results);
  if (failed) fprintf(stderr, "%d of %d players gave up\n", failed, workers);
  return failed || results.empty() || !isSound ? 1 : 0;
}

}  // namespace
}  // namespace Corvana::Casual

int main(int count, char** arguments) {
  if (count < 2) {
    fprintf(stderr, "try-levels LIST [TIMES] [LEVEL...]\n");
    return 2;
  }
  Corvana::Casual::Order order{.list = arguments[1]};
  if (count > 2) order.times = std::max(1, atoi(arguments[2]));
  order.names.assign(arguments + std::min(count, 3), arguments + count);
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  return Corvana::Casual::Try(order);
}
