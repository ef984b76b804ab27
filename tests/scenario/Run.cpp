// The game as a scenario runs it: its start, its frames and its clocks.
#include <filesystem>

#include "engine/base/Files.h"
#include "engine/base/Stopwatch.h"
#include "engine/input/Input.h"
#include "tests/online/TestServices.h"
#include "tests/scenario/FrameCosts.h"
#include "tests/scenario/Partner.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// Plays the game in steps of a sixtieth of a second, on clocks that count frames instead of
// reading the machine's time. Start empties the player's folder and goes on to Launch, which makes
// the App between two rounds of hooks; Quit takes it down while the world's values stay for the
// next launch. Taps, drags and waits all end in Frame, which first moves the world on (frame
// count, services, network) and then lets the game play the time that is due.
constexpr int kFramesInASecond = 60;
constexpr int64_t kFirstSecond = 1'772'625'600;  // Wednesday, 2026-03-04T12:00:00

struct Hooks {
  std::vector<Hook> beforeNewPlayer, beforeLaunch, afterLaunch;
};

// A static inside the function is made at the first call, so constants in other files can register
// hooks from their initialisers, in whatever order those run.
Hooks& AllHooks() {
  static Hooks hooks;
  return hooks;
}

// Divides the whole sum once instead of adding up a rounded sixtieth for each frame: 90 frames are
// 90 s / 60 = 1.5 s.
UtcTime::Span SpanOfFrames(int64_t frames) { return UtcTime::Span(std::chrono::seconds(frames)) / kFramesInASecond; }
// Rounds to the nearest frame: 0.04 s is 2.4 frames and gives 2.
int FramesIn(double seconds) { return static_cast<int>(seconds * kFramesInASecond + 0.5); }

}  // namespace

bool BeforeNewPlayer(Hook hook) { return AllHooks().beforeNewPlayer.emplace_back(hook); }
bool BeforeLaunch(Hook hook) { return AllHooks().beforeLaunch.emplace_back(hook); }
bool AfterLaunch(Hook hook) { return AllHooks().afterLaunch.emplace_back(hook); }

Run::Run(std::string name) : name(std::move(name)) {
  world.trustedStart = world.deviceStart = UtcTime::FromUnix(kFirstSecond).Ticks();
  Files::SetFolders("assets", PlayerFolder());
  Network::SetStepped(true);
  DeviceClock::Set([this] { return DeviceNow(); });
  DeviceClock::SetSteady([this] { return TrustedNow(); });
  // Work takes a millisecond for each look at the stopwatch, however busy this machine is.
  Stopwatch::SetClock(
      [this, looks = int64_t{0}]() mutable { return world.frames * 1000 / kFramesInASecond + ++looks; });
}

Run::~Run() {
  // The game goes first, while its clocks still answer. The clocks hold a pointer to this Run, so
  // they must be taken back before it is gone.
  app.reset();
  DeviceClock::Set(nullptr);
  DeviceClock::SetSteady(nullptr);
  Stopwatch::SetClock(nullptr);
}

App& Run::Game() {
  if (!app) throw ArgumentError("the game isn't running: say \"start\" or \"launch\" first");
  return *app;
}

void Run::Start(int width, int height, int seed, const std::string& language) {
  // The game must be gone before its folder is removed, and Launch throws while there is one.
  // world.frames isn't reset, so a new player begins at a later time, not at the first second
  // again.
  app.reset();
  world.width = width;
  world.height = height;
  world.seed = seed;
  world.language = language;
  std::filesystem::remove_all(PlayerFolder());
  for (const Hook hook : AllHooks().beforeNewPlayer) hook(*this);
  Launch();
}

void Run::Launch() {
  if (app) throw ArgumentError("the game is running already");
  for (const Hook hook : AllHooks().beforeLaunch) hook(*this);
  // emplace leaves a "scene" that is already among the values alone, and stores "home" only when
  // there is none.
  app = std::make_unique<App>(
      AppOptions{.assetFolder = "assets",
                 .playerFolder = PlayerFolder(),
                 .width = world.width,
                 .height = world.height,
                 .seed = world.seed,
                 .language = world.language,
                 .settingsFile = services ? services->local.GameSettingsFile() : world.values["services of the rival"],
                 .scene = world.values.emplace("scene", "home").first->second});
  for (const Hook hook : AllHooks().afterLaunch) hook(*this);
}

UtcTime Run::DeviceNow() const { return UtcTime::FromTicks(world.deviceStart) + SpanOfFrames(world.frames); }
UtcTime Run::TrustedNow() const { return UtcTime::FromTicks(world.trustedStart) + SpanOfFrames(world.frames); }

void Run::Quit() {
  // Hands over AdvanceWorld and not Frame: clocks and network go on by a sixtieth with each call,
  // but no frame of this game is run from here.
  if (app) app->SyncBeforeQuit([this](double) { AdvanceWorld(); });
  app.reset();
}

void Run::AdvanceWorld() {
  ++world.frames;
  if (Partner::Instance().IsFollowing()) return Partner::Instance().AwaitFrame();
  // What the last frame sent is answered in this one, however busy the machine is.
  if (services) services->now = TrustedNow();
  Partner::Instance().IsPlaying() ? SettleNetworkOfBoth() : SettleNetwork(services ? &services->local.server : nullptr);
}

void Run::SettleNetworkOfBoth() {
  Partner& partner = Partner::Instance();
  Services::HttpServer& server = services->local.server;
  // Each round steps both games' networks and compares their summed traffic with the server's own
  // count. If one has sent 300 bytes and the other 200, the server must have counted 500 before
  // the partner runs its frame. After round 20000 it throws instead of hanging.
  for (int round = 0; partner.IsPlaying(); ++round) {
    Network::Traffic traffic = Network::Step();
    const Network::Traffic other = partner.Step();
    traffic.openRequests += other.openRequests;
    traffic.openSockets += other.openSockets;
    traffic.bytesToServer += other.bytesToServer;
    traffic.bytesToClient += other.bytesToClient;
    server.Poll(round < 100 ? 0 : 1);
    if (traffic == server.Traffic()) return partner.RunFrame();
    if (round > 20000) throw GameError("the two games never hear all of each other");
  }
}

void Run::Frame(bool isDrawn) {
  App& game = Game();
  AdvanceWorld();
  // The game's frame may be longer or shorter than a sixtieth. At a rate of 30 every second call
  // plays one frame, at 120 each call plays two. kRounding lets a sum through that falls short by
  // a rounding error.
  const double frame = 1.0 / world.frameRate, kRounding = 1e-6;
  secondsDue += 1.0 / kFramesInASecond;
  for (; secondsDue >= frame - kRounding; secondsDue -= frame) {
    if (!PlayMeasured(*this, frame)) isDrawn ? game.RunFrame(frame) : game.SkipFrame(frame);
  }
}

void Run::Frames(int count) {
  for (int left = count; left > 0; --left) Frame(left <= FramesToSee());  // nobody sees the others
}

// Rounds up, so that the last frames of a wait hold at least one of the game's: 1 at a rate of 60
// or 120, 2 at 45 or 30.
int Run::FramesToSee() const { return (kFramesInASecond + world.frameRate - 1) / world.frameRate; }

void Run::Seconds(double seconds) { Frames(FramesIn(seconds)); }

bool Run::FramesUntil(const std::function<bool()>& condition, double mostSeconds) {
  // The condition is asked before the first frame, so no time passes if it holds already. The
  // count runs down through 0, which makes one frame more than FramesIn: 0.04 s gives up after 3.
  for (int left = FramesIn(mostSeconds); !condition(); --left) {
    if (left < 0) return false;
    Frame(false);
  }
  return true;
}

void Run::Tap(Vec2 pixels) {
  Input::FeedDown(pixels);
  Frames(2);
  Input::FeedUp(pixels);
  Frames(2);
}

void Run::PassUnseen(double seconds) {
  FramesUntil([] { return false; }, seconds);
}

void Run::TapUnseen(Vec2 pixels) {
  constexpr double kSeconds = 0.04;
  Input::FeedDown(pixels);
  PassUnseen(kSeconds);
  Input::FeedUp(pixels);
  PassUnseen(kSeconds);
}

void Run::Drag(Vec2 from, Vec2 to, double seconds) {
  Input::FeedDown(from);
  Frame(false);
  // At least one step, so that a drag of 0 seconds still reaches its end and nothing is divided by
  // zero.
  const int steps = std::max(FramesIn(seconds), 1);
  for (int step = 1; step <= steps; ++step) {
    Input::FeedMove(from + (to - from) * (static_cast<float>(step) / static_cast<float>(steps)));
    Frame(false);
  }
  Input::FeedUp(to);
  Frame(false);
  Frame(false);
}

}  // namespace Corvana::Casual::Scenario
