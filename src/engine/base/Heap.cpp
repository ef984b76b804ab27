#include "engine/base/Heap.h"

#include <cstdint>
#include <cstdlib>

#if defined(__linux__) && !defined(__ANDROID__) && !defined(__SANITIZE_ADDRESS__)
#include <malloc.h>
#include <sys/mman.h>

#include <climits>
#include <thread>
#include <utility>
#endif

namespace Corvana::Engine {

#ifdef MADV_POPULATE_WRITE

void Heap::Reserve() {
  static bool isReserved = false;
  if (std::exchange(isReserved, true)) return;
  constexpr size_t kReady = 208 << 20;  // about what the home side takes
  constexpr size_t kRoom = 1 << 30;     // for what comes later, which is taken as it is touched: 4 MB of pictures take
                                        // 0.4 ms in large pages, and on a virtual machine up to 18 ms in small ones
  constexpr size_t kLargePage = 2 << 20;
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
  std::thread([first] {
    for (uintptr_t page = first; page < first + kReady; page += kLargePage) {
      madvise(reinterpret_cast<void*>(page), kLargePage, MADV_POPULATE_WRITE);  // changes no content
    }
  }).detach();
}

#else

void Heap::Reserve() {}

#endif

}  // namespace Corvana::Engine
