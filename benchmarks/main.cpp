// Starts the benchmarks.
#include <SDL_log.h>
#include <benchmark/benchmark.h>

#include <cstdlib>
#include <filesystem>

int main(int count, char** arguments) {
  std::filesystem::current_path(std::filesystem::canonical("/proc/self/exe").parent_path());  // the assets lie there
  setenv("SDL_VIDEODRIVER", "offscreen", 0);
  setenv("SDL_AUDIODRIVER", "dummy", 0);
  SDL_LogSetPriority(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_ERROR);  // the table is what one wants to read
  benchmark::Initialize(&count, arguments);
  if (benchmark::ReportUnrecognizedArguments(count, arguments)) return 1;
  benchmark::RunSpecifiedBenchmarks();
}
