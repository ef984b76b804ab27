// How the programs start that play the game by themselves: its tests, scenarios, benchmarks and level trials.
#pragma once

#include <cstdlib>
#include <filesystem>

namespace Corvana::Engine {

// Without a window or a sound, unless the environment names other drivers; and beside the program, where the assets
// lie.
inline void StartUnattended() {
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  std::filesystem::current_path(std::filesystem::canonical("/proc/self/exe").parent_path());
}

}  // namespace Corvana::Engine
