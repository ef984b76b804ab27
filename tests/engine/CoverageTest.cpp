/*
 * Checks the boxes that tell which parts of a picture are fully opaque and which hold anything to
 * draw. Random pictures go through Coverage::Of, and the result is compared with a slow search
 * around each pixel. Finally a picture without any gap must come out opaque as a whole.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <random>

#include "engine/assets/Coverage.h"

namespace Corvana::Engine {
namespace {

// Boxes too large leave holes in the game, boxes too small cut pictures off. Pixels are mixed with their neighbours.
TEST(Coverage, HoldsForEachPixelAndItsNeighbours) {
  // A fixed seed gives the same pictures in each run, so a failure can be repeated.
  std::mt19937 dice(3);
  const auto below = [&](int most) { return static_cast<int>(dice() % static_cast<unsigned>(most)); };
  bool hasSeenSeveralBoxes = false;
  for (int round = 0; round < 150; ++round) {
    const int width = 1 + below(260), height = 1 + below(260);
    std::vector<uint8_t> pixels(static_cast<size_t>(width) * height * 4);
    for (int i = below(4); i >= 0; --i) {  // a few ellipses and boxes
      const int x = below(width), y = below(height), w = 1 + below(width), h = 1 + below(height), alpha = below(3);
      const bool isRound = below(2) == 0;
      for (int row = std::max(0, y - h / 2); row < std::min(height, y + h / 2 + 1); ++row) {
        for (int column = std::max(0, x - w / 2); column < std::min(width, x + w / 2 + 1); ++column) {
          const double across = 2.0 * (column - x) / w, down = 2.0 * (row - y) / h;
          if (isRound && across * across + down * down > 1) continue;
          // Gives alpha 0, 127 or 255. As later shapes overwrite earlier ones, those with 0 cut
          // holes.
          pixels[(static_cast<size_t>(row) * width + column) * 4 + 3] = static_cast<uint8_t>(alpha * 127 + alpha / 2);
        }
      }
    }
    const Coverage coverage = Coverage::Of(pixels, width, height);
    hasSeenSeveralBoxes |= coverage.ink.size() > 1;
    for (int y = 0; y < height; ++y) {
      for (int x = 0; x < width; ++x) {
        // The least and most alpha among the pixel and its neighbours, as smoothing may mix any of
        // them into it. At the border just the pixels that exist count.
        int least = 255, most = 0, boxes = 0;
        for (int row = std::max(0, y - 1); row <= std::min(height - 1, y + 1); ++row) {
          for (int column = std::max(0, x - 1); column <= std::min(width - 1, x + 1); ++column) {
            const int alpha = pixels[(static_cast<size_t>(row) * width + column) * 4 + 3];
            least = std::min(least, alpha);
            most = std::max(most, alpha);
          }
        }
        const auto isIn = [&](const Coverage::Box& box) {
          return x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;
        };
        for (const Coverage::Box& box : coverage.ink) boxes += isIn(box);
        ASSERT_FALSE(isIn(coverage.opaque) && least < 255) << "a hole at " << x << " " << y;
        ASSERT_FALSE(most > 0 && boxes == 0) << "cut off at " << x << " " << y;
        ASSERT_LE(boxes, 1) << "drawn twice at " << x << " " << y;
      }
    }
  }
  // With a single box in each picture, the check for drawing twice would prove nothing.
  EXPECT_TRUE(hasSeenSeveralBoxes);
  // The opaque box must reach the edges here: pixels beyond the border don't count as transparent.
  const Coverage whole = Coverage::Of(std::vector<uint8_t>(40 * 30 * 4, 255), 40, 30);
  EXPECT_EQ(whole.opaque.width, 40);
  EXPECT_EQ(whole.opaque.height, 30);
}

}  // namespace
}  // namespace Corvana::Engine
