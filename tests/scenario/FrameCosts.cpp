#include "tests/scenario/FrameCosts.h"

#include <cmath>
#include <ctime>

#include "engine/assets/Pictures.h"
#include "engine/base/Heap.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Painter.h"
#include "foundation/Game.h"
#include "foundation/Loading.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual::Scenario {
namespace {

constexpr const char* kLimit = "tell of frames above";

// Of this thread alone: the machine has other things to do, too.
double BusyMilliseconds() {
  timespec time{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
  return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
}

// From here on, and in each later process.
void TellOfFrames(Run& run, const Line& line) { run.world.values[kLimit] = Word(line, 4); }

void ExpectCost(const App& game, double mostFills, double mostCalls) {
  if (game.Fills() < mostFills && game.Calls() < mostCalls) return;
  char text[80];
  snprintf(text, sizeof text, "the frame takes %.2f fills and %d calls", game.Fills(), game.Calls());
  throw Difference(text);
}

// expect fills below 4 [for SECONDS], or calls. Without a time it is the next frame alone.
void ExpectCostBelow(Run& run, const Line& line) {
  constexpr double kAny = 1e9;
  const bool isFills = Word(line, 1) == "fills";
  const double limit = ToNumber(Word(line, 3)), seconds = line.words.size() > 5 ? ToNumber(Word(line, 5)) : 0;
  const int64_t end = run.world.frames + std::lround(seconds * 60);
  do {
    run.Frames(run.FramesToSee());
    ExpectCost(run.Game(), isFills ? limit : kAny, isFills ? kAny : limit);
  } while (run.world.frames < end);
}

const bool kFrameCommands[] = {Register(kLimit, TellOfFrames), Register("expect fills below", ExpectCostBelow),
                               Register("expect calls below", ExpectCostBelow)};

}  // namespace

void ExpectAffordable(const App& game, bool isInMotion) {
  constexpr double kMostFills = 4, kMostFillsInMotion = 6, kMostCalls = 120;
  ExpectCost(game, isInMotion ? kMostFillsInMotion : kMostFills, kMostCalls);
}

bool PlayMeasured(Run& run, double seconds) {
  static Painter painter;
  static DrawList list;
  const auto limit = run.world.values.find(kLimit);
  if (limit == run.world.values.end()) return false;
  [[maybe_unused]] static const bool isReserved = (Heap::Reserve(), true);  // as for players
  Pictures::SetSynchronous(false);                                          // they are decoded beside the game,
  NKCache::SetWaiting(false);                                               // and backups are written there
  const double start = BusyMilliseconds();
  run.Game().SkipFrame(seconds);
  const double played = BusyMilliseconds();
  painter.Begin(run.world.width, run.world.height, {});
  DrawScene(painter, list);
  painter.BringTextures();  // without End, which would wait for the driver
  const double drawn = BusyMilliseconds();
  if (drawn - start > ToNumber(limit->second) && !Game::Instance().Loading() && !FindVisible("screenLoading")) {
    printf("frame %lld took %.1f ms, %.1f of them to draw it\n", static_cast<long long>(run.world.frames),
           drawn - start, drawn - played);
  }
  return true;
}

}  // namespace Corvana::Casual::Scenario
