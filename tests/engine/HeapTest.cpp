#include <gtest/gtest.h>
#include <sys/resource.h>

#include <vector>

#include "engine/base/Heap.h"

namespace Corvana::Engine {
namespace {

// That the system had to bring, for this thread.
long NewPages() {
  rusage usage{};
  getrusage(RUSAGE_THREAD, &usage);
  return usage.ru_minflt;
}

// Where the system brings it page by page, a picture's memory takes longer than a frame may.
TEST(Heap, MemoryIsThereBeforePicturesNeedIt) {
#ifdef __SANITIZE_ADDRESS__
  GTEST_SKIP() << "The sanitizer has an allocator of its own";
#endif
  constexpr int kPictures = 20, kBytes = 1 << 20, kPages = kPictures * kBytes / 4096;
  Heap::Reserve();
  for (int screen = 0; screen < 2; ++screen) {
    Heap::GiveBack();
    const long before = NewPages();
    std::vector<std::vector<char>> pictures(kPictures);
    for (std::vector<char>& pixels : pictures) pixels.assign(kBytes, 'x');
    EXPECT_LT(NewPages() - before, kPages / 10);
  }
}

}  // namespace
}  // namespace Corvana::Engine
