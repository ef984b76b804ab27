#include "engine/base/Heap.h"

#include <cstdlib>

#if defined(__linux__) && !defined(__ANDROID__) && !defined(__SANITIZE_ADDRESS__)
#include <jemalloc/jemalloc.h>

#include <algorithm>
#include <cstdint>
#include <vector>

// What jemalloc reads when the program starts: one room for all threads and for blocks of any size, of which it gives
// nothing back by itself.
extern "C" const char* malloc_conf;
const char* malloc_conf = "narenas:1,dirty_decay_ms:-1,oversize_threshold:0,lg_extent_max_active_fit:9";

namespace Corvana::Engine {
namespace {

constexpr size_t kWholeGame = 240 << 20;  // at its fullest, on the screen of a phone

// A block whose pages are all there already. Each is touched, since a virtual machine may bring what the system has
// only promised as slowly as a new one.
void* TakeWhole(size_t bytes) {
  constexpr size_t kPage = 4096;
  auto* block = static_cast<volatile char*>(std::malloc(bytes));
  for (size_t at = 0; block && at < bytes; at += kPage) block[at] = 0;
  return const_cast<char*>(block);
}

size_t Figure(const char* name) {
  size_t figure = 0, size = sizeof figure;
  mallctl(name, &figure, &size, nullptr, 0);
  return figure;
}

}  // namespace

void Heap::Reserve() { std::free(TakeWhole(kWholeGame)); }

// Drivers take some more than the pixels, to begin each row at a round address; and until they do, small things of any
// thread may find their place there.
Heap::Room Heap::TakeRoom(size_t bytes) { return Room(TakeWhole(bytes + bytes / 8)); }

// What the game will take again is kept.
void Heap::GiveBack() {
  constexpr size_t kWorthIt = 12 << 20, kBlock = 4 << 20, kLeastKept = 36 << 20;
  uint64_t now = 1;  // figures are those of the last time that somebody wrote this
  mallctl("epoch", nullptr, nullptr, &now, sizeof now);
  const size_t free = Figure("stats.arenas.0.pdirty") * Figure("arenas.page"), used = Figure("stats.active");
  const size_t kept = std::max(kLeastKept, kWholeGame - std::min(used, kWholeGame));
  if (free < kept + kWorthIt) return;
  std::vector<void*> blocks(kept / kBlock);  // from what is there
  for (void*& block : blocks) block = TakeWhole(kBlock);
  mallctl("arena.0.purge", nullptr, nullptr, nullptr, 0);
  for (void* block : blocks) std::free(block);
}

}  // namespace Corvana::Engine

#else

void Corvana::Engine::Heap::Reserve() {}
Corvana::Engine::Heap::Room Corvana::Engine::Heap::TakeRoom(size_t) { return {}; }
void Corvana::Engine::Heap::GiveBack() {}

#endif

void Corvana::Engine::Heap::Release::operator()(void* memory) const { std::free(memory); }
