// Plays the levels of a list many times, as a fair person would, and prints a line for each:
//
//   try-levels Production-new-oyster 200                  200 times each; 100 by default
//   try-levels Production-new-oyster 200 the-well 61-70   only these, by name or position
//   try-levels --tune Basket-hard 200                     and writes what it proposes into the levels' files
//
//     4 the-well        16 moves  won  88% (60-95)  left  4.1  stars 55 12%   proposed: moves 15  stars 2400 5700 7200
//
// "stars" says how many of the wins have two and three of them. Stars fit the moves that were played with: where tuning
// has changed those, build and tune once more. It fails when a level doesn't end exactly once and, from 100 times on,
// when one is won more or less often than it may be (Tuning.h). It takes all cores that `taskset` leaves it.
#include <SDL_log.h>
#include <malloc.h>
#include <sched.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <map>

#include "data/database/DataAdapter.h"
#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "tests/engine/TestProgram.h"
#include "tools/levels/LevelCompiler.h"
#include "tools/levels/Tuning.h"

namespace Corvana::Casual {
namespace {

constexpr int kTimesToJudge = 100;

struct Order {
  bool tunes = false;
  std::string list;
  int times = kTimesToJudge;
  std::vector<std::string> levels;  // all, if there are none

  bool AsksFor(int position, const std::string& name) const {
    return levels.empty() || std::ranges::any_of(levels, [&](const std::string& word) {
             int first = 0, last = 0;
             const int numbers = sscanf(word.c_str(), "%d-%d", &first, &last);
             return numbers > 0 ? first <= position && position <= std::max(first, last) : word == name;
           });
  }
};

// What a worker tells of each play.
struct Report {
  char name[40] = {};
  int moves = 0;
  Difficulty difficulty;
  TrialResult play;
};

struct TriedLevel {
  std::string name;
  int moves = 0;
  Difficulty difficulty;
  Plays plays;
};

// --- The workers ----------------------------------------------------------------------------------------------------

// One of several processes: every level as often as its share is.
void Work(const Order& order, int worker, int workers, int reports) {
  Trial trial;
  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(order.list);
  if (!list) throw GameError("there is no list " + order.list);
  // The levels of the basket and of duels are played at no position, and so with all specials.
  const bool hasPositions = !order.list.starts_with("Basket") && order.list != "Live-2";
  const int count = data.LevelVersionStore().GetHighestLevelPosition(*list);
  int played = 0;
  for (int position = 1; position <= count; ++position) {
    for (const auto& [at, version] : data.LevelVersionStore().LoadFromLevelList(*list, position)) {
      const std::string name = version->AuthorComment().substr(0, version->AuthorComment().find(' '));
      if (!order.AsksFor(position, name)) continue;
      Report report{
          .moves = version->MoveLimit(), .difficulty = Difficulty::Of(order.list, position, *version), .play = {}};
      name.copy(report.name, sizeof report.name - 1);
      for (int time = (worker + position) % workers; time < order.times; time += workers) {
        auto challenge = GameSparksChallenge::ForSinglePlayer(version->LevelVersionGUID().ToText(),
                                                              hasPositions ? position : 0, report.moves);
        const int seed = challenge->seed = time * count + position;
        try {
          report.play = trial.Play(std::move(challenge));
        } catch (const GameError& error) {
          throw GameError(name + ", seed " + std::to_string(seed) + ": " + error.what());
        }
        report.play.position = position;
        report.play.number = ++played;
        if (write(reports, &report, sizeof report) != sizeof report) throw GameError("nobody listens");
      }
    }
  }
}

void StartWorker(const Order& order, int worker, int workers, int reports) {
  if (fork() != 0) return;
  prctl(PR_SET_PDEATHSIG, SIGTERM);  // who stops this program stops them all
  // Each level takes and frees some megabytes. Getting them from the system each time costs more than playing it.
  mallopt(M_MMAP_THRESHOLD, 32 << 20);
  mallopt(M_TRIM_THRESHOLD, 256 << 20);
  try {
    Work(order, worker, workers, reports);
  } catch (const std::exception& error) {
    fprintf(stderr, "%s\n", error.what());
    _exit(1);
  }
  _exit(0);
}

// By position. False when a worker has given up.
bool PlayAll(const Order& order, std::map<int, TriedLevel>& levels) {
  int ends[2];
  if (pipe(ends) != 0) throw GameError("no pipe");
  cpu_set_t cores;
  sched_getaffinity(0, sizeof cores, &cores);
  const int workers = std::min(CPU_COUNT(&cores), order.times);
  for (int worker = 0; worker < workers; ++worker) StartWorker(order, worker, workers, ends[1]);
  close(ends[1]);
  for (Report report; read(ends[0], &report, sizeof report) == sizeof report;) {
    const TriedLevel first{report.name, report.moves, report.difficulty, {}};
    levels.try_emplace(report.play.position, first).first->second.plays.push_back(report.play);
  }
  int failed = 0;
  for (int status; wait(&status) > 0;) failed += status != 0;
  if (failed) fprintf(stderr, "%d of %d players gave up\n", failed, workers);
  return failed == 0;
}

// --- The table ------------------------------------------------------------------------------------------------------

bool IsDuel(const TriedLevel& level) { return level.moves == kMultiplayerMoveLimit; }

// Returns whether it is won as often as it may be.
bool PrintLevel(int position, const TriedLevel& level) {
  double won = 0, movesLeft = 0, score = 0, twoStars = 0, threeStars = 0;
  for (const TrialResult& play : level.plays) {
    if (!play.isWon) continue;
    ++won;
    movesLeft += play.movesLeft;
    score += play.score;
    twoStars += play.stars >= 2;
    threeStars += play.stars >= 3;
  }
  const double rate = won * 100 / static_cast<double>(level.plays.size()), wins = std::max(won, 1.0);
  printf("%3d %-28s ", position, level.name.c_str());
  if (IsDuel(level)) {
    printf("lasts %d moves %3.0f%%  score %.0f", Trial::kDuelMoves, rate, score / wins);
  } else {
    const auto [one, two, three] = ProposeStars(level.plays, level.difficulty);
    printf("%2d moves  won %3.0f%% (%d-%d)  left %4.1f  stars %2.0f %2.0f%%   proposed: moves %d  stars %d %d %d",
           level.moves, rate, level.difficulty.least, level.difficulty.most, movesLeft / wins, twoStars * 100 / wins,
           threeStars * 100 / wins, ProposeMoves(level.plays, level.difficulty), one, two, three);
  }
  if (std::ranges::any_of(level.plays, &TrialResult::isLocked)) printf("   LEFT LOCKED");
  puts(level.difficulty.Allows(rate) ? "" : "   OUT OF BOUNDS");
  return level.difficulty.Allows(rate);
}

// What must hold for every play, and what one level leaves behind for the next: the scene doesn't grow.
bool PrintHealth(const std::map<int, TriedLevel>& levels) {
  Plays plays;
  for (const auto& [position, level] : levels) plays.insert(plays.end(), level.plays.begin(), level.plays.end());
  if (plays.empty()) return false;
  std::ranges::sort(plays, {}, &TrialResult::number);
  int endedTwice = 0, locked = 0;
  double nodes[2] = {};
  for (size_t i = 0; i < plays.size(); ++i) {
    endedTwice += plays[i].timesEnded > 1;
    locked += plays[i].isLocked;
    nodes[i * 2 / plays.size()] += plays[i].nodes * 2.0 / static_cast<double>(plays.size());
  }
  printf("%zu plays: %d ended more than once, %d left locked; nodes %.0f, then %.0f\n", plays.size(), endedTwice,
         locked, nodes[0], nodes[1]);
  return endedTwice + locked == 0;
}

// Moves that are near enough stay: two sets of plays never quite agree.
void WriteProposals(const TriedLevel& level, const std::string& file) {
  constexpr double kNearEnough = 5;
  std::string text = Engine::Files::Read(file).value();
  const double rate = WinRate(level.plays, level.moves);
  if (std::abs(rate - level.difficulty.aim) > kNearEnough || !level.difficulty.Allows(rate)) {
    text = WithSetting(text, "moves", std::to_string(ProposeMoves(level.plays, level.difficulty)));
  }
  if (const auto [one, two, three] = ProposeStars(level.plays, level.difficulty); one > 0) {
    text = WithSetting(text, "stars", std::to_string(one) + " " + std::to_string(two) + " " + std::to_string(three));
  }
  Engine::Files::Write(file, text);
}

int Try(const Order& order) {
  std::map<int, TriedLevel> levels;
  const bool allPlayed = PlayAll(order, levels);
  int outOfBounds = 0;
  for (const auto& [position, level] : levels) outOfBounds += !PrintLevel(position, level);
  const bool isSound = PrintHealth(levels) && allPlayed;
  if (order.tunes) {
    const auto found = FindLevelFiles(LEVEL_TEXTS);
    const std::map<std::string, std::string> files(found.begin(), found.end());
    for (const auto& [position, level] : levels) {
      if (!IsDuel(level)) WriteProposals(level, files.at(level.name));
    }
  }
  const bool isJudged = order.times >= kTimesToJudge && !order.tunes;
  return isSound && (!isJudged || outOfBounds == 0) ? 0 : 1;
}

}  // namespace
}  // namespace Corvana::Casual

int main(int count, char** arguments) {
  std::vector<std::string> words(arguments + 1, arguments + count);
  Corvana::Casual::Order order;
  order.tunes = std::erase(words, "--tune") > 0;
  if (words.empty() || words[0].starts_with('-')) {
    fprintf(stderr, "try-levels [--tune] LIST [TIMES] [LEVEL...]\n");
    return 2;
  }
  order.list = words[0];
  if (words.size() > 1) order.times = std::max(1, atoi(words[1].c_str()));
  if (words.size() > 2) order.levels.assign(words.begin() + 2, words.end());
  Corvana::Engine::StartUnattended();
  SDL_LogSetPriority(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_ERROR);  // the table is what one wants to read
  return Corvana::Casual::Try(order);
}
