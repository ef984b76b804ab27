// Plays scenarios: scenario FILE... Prints what differs, and ends with 1 if anything does.
//
// The game runs in a child process. At "kill" and "quit" that one leaves a note of the world and ends, and the next one
// goes on from the following line. A debugger wants "set follow-fork-mode child".
#include <sys/mman.h>
#include <sys/prctl.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <cstring>
#include <exception>
#include <filesystem>
#include <iomanip>
#include <optional>
#include <sstream>

#include "engine/assets/BundleRequest.h"
#include "engine/assets/Pictures.h"
#include "engine/assets/SpritePages.h"
#include "engine/video/FilmReader.h"
#include "online/cache/NKCache.h"
#include "tests/engine/TestErrors.h"
#include "tests/engine/TestProgram.h"
#include "tests/scenario/Partner.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// In memory that all processes of a scenario share: the player's disk may be full or locked on purpose.
struct Handover {
  size_t line = 0;         // the one being played
  bool goesOn = false;     // the process ended because that line said so
  bool opensGame = false;  // the next process does so before its first line
  char world[1 << 20] = "";
};

std::string WorldToText(const World& world) {
  std::ostringstream text;
  text << world.width << ' ' << world.height << ' ' << world.seed << ' ' << std::quoted(world.language)
       << std::quoted(world.zone) << world.frameRate << ' ' << world.frames << ' ' << world.trustedStart << ' '
       << world.deviceStart;
  for (const auto& [key, value] : world.values) text << std::quoted(key) << std::quoted(value);
  return text.str();
}

World WorldFromText(const std::string& written) {
  World world;
  std::istringstream text(written);
  text >> world.width >> world.height >> world.seed >> std::quoted(world.language) >> std::quoted(world.zone) >>
      world.frameRate >> world.frames >> world.trustedStart >> world.deviceStart;
  for (std::string key, value; text >> std::quoted(key) >> std::quoted(value);) world.values[key] = value;
  return world;
}

bool EndsProcess(const Line& line) {
  return line.words.size() == 1 && (line.words[0] == "kill" || line.words[0] == "quit");
}

void FailOn(std::string problems) {
  if (problems.empty()) return;
  problems.pop_back();
  throw Difference(problems);
}

void FailOnErrors() { FailOn(LoggedErrors::TakeUnexpected() + LoggedErrors::Missed()); }

enum class End { Kill, Quit };

[[noreturn]] void EndProcess(Run& run, End end, Handover& handover) {
  run.Game();
  if (end == End::Quit) run.Quit();
  FailOnErrors();
  const std::string world = WorldToText(run.world);
  if (world.size() >= sizeof handover.world) throw ArgumentError("too much is kept for the next process");
  std::strcpy(handover.world, world.c_str());
  handover.goesOn = true;
  fflush(stdout);
  raise(SIGKILL);
  std::abort();
}

// What the player saw when it went wrong, if the game can still draw it.
void SavePictureOfFailure(Run& run) {
  try {
    std::filesystem::create_directories("pictures");
    run.Frames(run.FramesToSee());
    run.Game().SavePicture("pictures/" + run.Name() + "-failed.png");
  } catch (const std::exception&) {
  }
}

bool PlayInThisProcess(const std::string& name, const std::vector<Line>& script, Handover& handover) {
  LoggedErrors::Watch();
  Run run(name);
  if (*handover.world) run.world = WorldFromText(handover.world);
  try {
    if (std::exchange(handover.opensGame, false)) run.Launch();
    for (size_t next = handover.line; next < script.size(); ++next) {
      handover.line = next;
      if (EndsProcess(script[next])) EndProcess(run, script[next].words[0] == "quit" ? End::Quit : End::Kill, handover);
      try {
        Play(run, script[next]);
      } catch (const GameWasLeft&) {
        --handover.line;
        handover.opensGame = true;
        EndProcess(run, End::Quit, handover);
      }
      FailOn(LoggedErrors::TakeUnexpected());
    }
    run.app.reset();
    FailOnErrors();
    return true;
  } catch (const std::exception& error) {
    printf("%s: %s\n%s", script[handover.line].place.c_str(), error.what(), LoggedErrors::TakeUnexpected().c_str());
    SavePictureOfFailure(run);
    return false;
  }
}

bool PlayInChildren(const std::string& name, const std::vector<Line>& script, Handover& handover) {
  for (; handover.line < script.size(); ++handover.line) {
    handover.goesOn = false;
    fflush(stdout);
    const pid_t child = fork();
    if (child < 0) throw GameError("no process for the game");
    if (child == 0) {
      prctl(PR_SET_PDEATHSIG, SIGKILL);
      std::exit(PlayInThisProcess(name, script, handover) ? 0 : 1);
    }
    int status = 0;
    waitpid(child, &status, 0);
    if (handover.goesOn) continue;
    if (WIFSIGNALED(status)) {
      printf("%s: the game crashed: %s\n", script[handover.line].place.c_str(), strsignal(WTERMSIG(status)));
    }
    return status == 0;
  }
  return true;
}

Handover& NewHandover() {
  void* shared = mmap(nullptr, sizeof(Handover), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  if (shared == MAP_FAILED) throw GameError("no memory to share with the game");
  return *new (shared) Handover;
}

// Waits for the line "rival" of the first player's script, whose clock and services it takes over.
bool PlayRival(const std::string& name, const Line& line) {
  World world;
  std::string settingsFile;
  if (!Partner::Instance().AwaitBegin(world.trustedStart, settingsFile)) return true;
  world.deviceStart = world.trustedStart;
  world.values["services of the rival"] = settingsFile;
  Handover& handover = NewHandover();
  std::strcpy(handover.world, WorldToText(world).c_str());
  return PlayInChildren(name + "-rival", ReadBlock(line), handover);
}

// The rival's script runs in processes of its own, from before the first player's begins.
class RivalProcess {
 public:
  RivalProcess(const std::string& name, const Line& line) {
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, sockets) != 0) throw GameError("no way to a second player");
    fflush(stdout);
    process = fork();
    if (process < 0) throw GameError("no process for the second player");
    close(sockets[process == 0 ? 0 : 1]);
    Partner::Instance().Join(sockets[process == 0 ? 1 : 0], process != 0);
    if (process != 0) return;
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    const bool isPassed = PlayRival(name, line);
    fflush(stdout);
    _exit(isPassed ? 0 : 1);
  }
  bool Finish() const {  // whether all went as its script says
    close(sockets[0]);
    int status = 0;
    waitpid(process, &status, 0);
    return status == 0;
  }

 private:
  int sockets[2] = {-1, -1};
  pid_t process = -1;
};

bool PlayFile(const std::filesystem::path& file) {
  try {
    const std::string name = file.stem().string();
    const std::vector<Line> script = ReadScript(file.string());
    if (script.empty()) throw FormatError(file.string() + " has no commands");
    const auto rivalLine = std::ranges::find(script, "rival", [](const Line& line) { return line.words[0]; });
    std::optional<RivalProcess> rival;
    if (rivalLine != script.end()) rival.emplace(name, *rivalLine);
    const bool isPassed = PlayInChildren(name, script, NewHandover());
    return (!rival || rival->Finish()) && isPassed;
  } catch (const std::exception& error) {
    printf("%s\n", error.what());
    return false;
  }
}

}  // namespace
}  // namespace Corvana::Casual::Scenario

int main(int count, char** arguments) {
  std::vector<std::filesystem::path> files;
  for (int i = 1; i < count; ++i) files.push_back(std::filesystem::absolute(arguments[i]));
  Corvana::Engine::StartUnattended();
  Corvana::Engine::BundleRequest::SetWaiting(true);
  Corvana::Engine::Pictures::SetSynchronous(true);
  Corvana::Engine::SpritePages::SetWaiting(true);
  Corvana::Engine::FilmReader::SetWaiting(true);
  Corvana::Casual::NKCache::SetWaiting(true);
  int failed = 0;
  for (const auto& file : files) failed += !Corvana::Casual::Scenario::PlayFile(file);
  printf("%d passed, %d failed\n", static_cast<int>(files.size()) - failed, failed);
  return failed ? 1 : 0;
}
