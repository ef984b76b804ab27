#include <benchmark/benchmark.h>
static void Nothing(benchmark::State& state) { for (auto _ : state) {} }
BENCHMARK(Nothing);
