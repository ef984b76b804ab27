#include "tests/scenario/FrameCosts.h"

#include <cmath>
#include <ctime>

#include "engine/assets/Pictures.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Painter.h"
#include "foundation/Game.h"
#include "foundation/Loading.h"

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

// expect fills below 4 [for SECONDS]; or calls. Without a time of the next frame alone.
void ExpectCost(Run& run, const Line& line) {
  const bool isCalls = Word(line, 1) == "calls";
  const double limit = ToNumber(Word(line, 3));
  const int64_t end = run.world.frames + (line.words.size() > 5 ? std::lround(ToNumber(Word(line, 5)) * 60) : 1);
  do {
    run.Frames(run.FramesToSee());
    const App& frame = run.Game();
    const double cost = isCalls ? frame.Calls() : frame.Fills();
    if (cost < limit) continue;
    char text[60];
    snprintf(text, sizeof text, "a frame takes %.1f fills and %d calls", frame.Fills(), frame.Calls());
    throw Difference(text);
  } while (run.world.frames < end);
}

const bool kFrameCommands[] = {Register(kLimit, TellOfFrames), Register("expect fills below", ExpectCost),
                               Register("expect calls below", ExpectCost)};

}  // namespace

bool PlayMeasured(Run& run, double seconds) {
  static Painter painter;
  static DrawList list;
  const auto limit = run.world.values.find(kLimit);
  if (limit == run.world.values.end()) return false;
  Pictures::SetSynchronous(false);  // they are decoded beside the game, as for players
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
