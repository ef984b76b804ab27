#include <gtest/gtest.h>
#include <sys/resource.h>

#include <memory>
#include <thread>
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

// What is free may add up to enough, and no piece be large enough.
TEST(Heap, OneLargePictureMoreIsMadeReadyOnAnotherThread) {
#ifdef __SANITIZE_ADDRESS__
  GTEST_SKIP() << "The sanitizer has an allocator of its own";
#endif
  constexpr size_t kBytes = 6 << 20, kPiece = 1 << 20;
  std::vector<std::unique_ptr<char[]>> pieces(300);
  for (auto& piece : pieces) piece.reset(new char[kPiece]);
  for (size_t i = 0; i < pieces.size(); i += 2) pieces[i] = nullptr;
  Heap::Room room;
  std::thread([&room] { room = Heap::TakeRoom(kBytes); }).join();
  const long before = NewPages();
  room = nullptr;
  const std::vector<char> picture(kBytes, 'x');
  EXPECT_LT(NewPages() - before, static_cast<long>(kBytes / 4096 / 10));
}

}  // namespace
}  // namespace Corvana::Engine
