// levels FOLDER DATABASE: checks the levels of a folder and makes the level database of them.
#include <cstdio>
#include <exception>

#include "tools/levels/LevelCompiler.h"

int main(int count, char** words) {
  if (count != 3) {
    std::fputs("levels FOLDER DATABASE\n", stderr);
    return 2;
  }
  try {
    const auto faults = Corvana::Casual::CompileLevels(words[1], words[2], Corvana::Engine::DeviceClock::UtcNow());
    for (const std::string& fault : faults) std::fprintf(stderr, "%s\n", fault.c_str());
    return faults.empty() ? 0 : 1;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "levels: %s\n", error.what());
    return 1;
  }
}
