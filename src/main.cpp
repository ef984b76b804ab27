#include <SDL.h>
#include <fcntl.h>
#include <unistd.h>

#include <exception>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <thread>

#include "app/App.h"
#include "engine/base/FolderLock.h"
#include "engine/base/Heap.h"
#include "engine/base/Log.h"

using namespace Corvana::Casual;
using namespace Corvana::Engine;

namespace {

constexpr const char* kUsage =
    "usage: heartline [--data DIR] [--settings FILE] [--duel] [--developer] [--scene NAME]\n"
    "DIR holds the player's progress, FILE names the services; with --duel the game opens at the duels.\n"
    "--developer shows the rate of frames; Shift+P stops the time, Shift+H hides what stands around a level.\n"
    "The scenes maintenance and questUpdater are for those who run the game server.";

// None if they make no sense.
std::optional<AppOptions> ReadOptions(int count, char** arguments) {
  AppOptions options;
  for (int i = 1; i < count; ++i) {
    const std::string_view name = arguments[i];
    if (name == "--duel") {
      options.opensArenas = true;
      continue;
    }
    if (name == "--developer") {
      options.showsDeveloperHelp = true;
      continue;
    }
    std::string* option = name == "--data"       ? &options.playerFolder
                          : name == "--settings" ? &options.settingsFile
                          : name == "--scene"    ? &options.scene
                                                 : nullptr;
    if (!option || i + 1 == count || !*arguments[i + 1]) return std::nullopt;
    *option = arguments[++i];
  }
  return options;
}

std::string TakeFromSdl(char* text) {
  const std::unique_ptr<char, decltype(&SDL_free)> owned(text, SDL_free);
  return text ? text : "";
}

// SDL doesn't name a folder that it can't make. The game then plays on, and its saves keep trying where SDL would put
// it.
std::string DefaultPlayerFolder() {
  if (std::string folder = TakeFromSdl(SDL_GetPrefPath("Brightmoor", "Heartline")); !folder.empty()) return folder;
  const char* data = SDL_getenv("XDG_DATA_HOME");
  const char* home = SDL_getenv("HOME");
  return (data ? data : std::string(home ? home : ".") + "/.local/share") + "/Brightmoor/Heartline";
}

void SayAlreadyRunning(AppOptions options) {
  Log::Error("Another copy of the game uses " + options.playerFolder +
             "; --data DIR gives this one a folder of its own");
  options.playerFolder = "/dev/null/nowhere";  // not a file of the other copy's is read or mended
  options.scene = "messageOnly";
  App(options).RunOnlyMessage("alreadyRunning");
}

// ./play hands over the lock by which the services know that somebody plays. A browser that a link opens would hold it
// for as long as it runs.
void KeepFilesFromChildren() {
  for (int file = STDERR_FILENO + 1; file < 10; ++file) fcntl(file, F_SETFD, FD_CLOEXEC);
}

}  // namespace

int main(int count, char** arguments) {
  KeepFilesFromChildren();
  std::optional<AppOptions> options = ReadOptions(count, arguments);
  if (!options) {
    Log::Error(kUsage);
    return 2;
  }
  try {
    options->assetFolder = TakeFromSdl(SDL_GetBasePath()) + "assets";
    if (options->playerFolder.empty()) options->playerFolder = DefaultPlayerFolder();
    const FolderLock lock(options->playerFolder);
    if (lock.IsHeldByAnother()) {
      SayAlreadyRunning(*options);
      return 1;
    }
    std::thread(Heap::Reserve).detach();
    App app(*options);
    app.Run();
    app.SyncBeforeQuit([](double seconds) { SDL_Delay(static_cast<Uint32>(seconds * 1000)); });
  } catch (const std::exception& error) {
    Log::Error(error.what());
    return 1;
  }
  return 0;
}
