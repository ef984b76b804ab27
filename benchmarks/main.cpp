// Starts the benchmarks.
#include <SDL_log.h>
#include <benchmark/benchmark.h>

#include "tests/engine/TestProgram.h"

int main(int count, char** arguments) {
  Corvana::Engine::StartUnattended();
  SDL_LogSetPriority(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_ERROR);  // the table is what one wants to read
  benchmark::Initialize(&count, arguments);
  if (benchmark::ReportUnrecognizedArguments(count, arguments)) return 1;
  benchmark::RunSpecifiedBenchmarks();
}
