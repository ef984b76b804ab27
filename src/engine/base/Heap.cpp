#include "engine/base/Heap.h"

#if defined(__linux__) && !defined(__ANDROID__) && !defined(__SANITIZE_ADDRESS__)
#include <jemalloc/jemalloc.h>
#include <sys/mman.h>

#include <cstdint>
#include <cstdlib>
#include <thread>
#include <utility>
#include <vector>

// What jemalloc reads when the program starts: one room for all threads and for blocks of any size, of which it gives
// nothing back by itself.
extern "C" const char* malloc_conf;
const char* malloc_conf = "narenas:1,dirty_decay_ms:-1,oversize_threshold:0";

namespace Corvana::Engine {
namespace {

constexpr size_t kPage = 4096;

// A block whose pages are all there already.
void* TakeWhole(size_t bytes) {
  void* block = std::aligned_alloc(kPage, bytes);
  if (block) madvise(block, bytes, MADV_POPULATE_WRITE);
  return block;
}

// That the system has handed out.
size_t FreeBytes() {
  uint64_t now = 1;  // figures are those of the last time that somebody wrote this
  size_t pages = 0, size = sizeof pages;
  mallctl("epoch", nullptr, nullptr, &now, sizeof now);
  mallctl("stats.arenas.0.pdirty", &pages, &size, nullptr, 0);
  return pages * kPage;
}

}  // namespace

void Heap::Reserve() {
  static bool isReserved = false;
  if (std::exchange(isReserved, true)) return;
  constexpr size_t kHomeSide = 208 << 20;
  std::thread([] { std::free(TakeWhole(kHomeSide)); }).detach();
}

void Heap::GiveBack() {
  constexpr size_t kWorthIt = 48 << 20, kBlock = 4 << 20, kBlocksKept = 9;
  if (FreeBytes() < kWorthIt) return;
  mallctl("arena.0.purge", nullptr, nullptr, nullptr, 0);
  std::vector<void*> kept(kBlocksKept);  // whole again, for what comes next
  for (void*& block : kept) block = TakeWhole(kBlock);
  for (void* block : kept) std::free(block);
}

}  // namespace Corvana::Engine

#else

void Corvana::Engine::Heap::Reserve() {}
void Corvana::Engine::Heap::GiveBack() {}

#endif
