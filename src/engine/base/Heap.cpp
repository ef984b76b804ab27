#include "engine/base/Heap.h"

#include <cstdint>
#include <cstdlib>

#if defined(__linux__) && !defined(__ANDROID__) && !defined(__SANITIZE_ADDRESS__)
#include <malloc.h>
#include <sys/mman.h>

#include <climits>
#include <thread>
#include <utility>
#include <vector>
#endif

namespace Corvana::Engine {

#ifdef MADV_POPULATE_WRITE

namespace {

constexpr size_t kLargePage = 2 << 20;
constexpr size_t kRoom = 1 << 30;  // for what comes later, which is taken as it is touched: 4 MB of pictures take 0.4
                                   // ms in large pages, and on a virtual machine up to 18 ms in small ones
uintptr_t roomEnd = 0;

// The large pages that lie wholly in a free block. They come back as they are touched.
void GiveBackPagesOf(void* block, size_t bytes) {
  const uintptr_t begin = reinterpret_cast<uintptr_t>(block);
  const uintptr_t first = (begin + kLargePage - 1) / kLargePage * kLargePage;
  const uintptr_t end = (begin + bytes) / kLargePage * kLargePage;
  if (first < end) madvise(reinterpret_cast<void*>(first), end - first, MADV_DONTNEED);
}

}  // namespace

void Heap::Reserve() {
  static bool isReserved = false;
  if (std::exchange(isReserved, true)) return;
  constexpr size_t kReady = 208 << 20;    // about what the home side takes
  constexpr int kLargestBlock = 8 << 20;  // larger pictures come and go alone, behind loading screens
  mallopt(M_TRIM_THRESHOLD, INT_MAX);
  mallopt(M_MMAP_THRESHOLD, INT_MAX);
  void* block = std::malloc(kRoom);
  mallopt(M_MMAP_THRESHOLD, kLargestBlock);
  if (!block) return;
  const uintptr_t first = (reinterpret_cast<uintptr_t>(block) + kLargePage - 1) / kLargePage * kLargePage;
  const uintptr_t end = reinterpret_cast<uintptr_t>(block) + kRoom;
  madvise(reinterpret_cast<void*>(first), (end - first) / kLargePage * kLargePage, MADV_HUGEPAGE);
  std::free(block);
  roomEnd = end;
  std::thread([first] {
    for (uintptr_t page = first; page < first + kReady; page += kLargePage) {
      madvise(reinterpret_cast<void*>(page), kLargePage, MADV_POPULATE_WRITE);  // changes no content
    }
  }).detach();
}

// Holes are found by filling them, once all the room behind them is taken.
void Heap::GiveBack() {
  constexpr size_t kLargerThanAnyHole = 256 << 20, kLargestHole = 32 << 20;
  void* probe = std::malloc(kLargerThanAnyHole);
  const uintptr_t endOfUse = reinterpret_cast<uintptr_t>(probe);
  std::free(probe);
  if (!endOfUse || endOfUse >= roomEnd) return;
  std::vector<void*> holes;
  void* rest = std::malloc(roomEnd - endOfUse);
  for (size_t bytes = kLargestHole; bytes >= kLargePage; bytes /= 2) {
    for (void* hole = std::malloc(bytes); hole; hole = std::malloc(bytes)) {
      holes.push_back(hole);
      if (reinterpret_cast<uintptr_t>(hole) >= endOfUse) break;
      GiveBackPagesOf(hole, bytes);
    }
  }
  for (void* hole : holes) std::free(hole);
  if (rest) GiveBackPagesOf(rest, roomEnd - endOfUse);
  std::free(rest);
}

#else

void Heap::Reserve() {}
void Heap::GiveBack() {}

#endif

}  // namespace Corvana::Engine
