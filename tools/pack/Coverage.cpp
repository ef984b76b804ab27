#include "Coverage.h"

#include <algorithm>

#include "engine/draw/Cells.h"

namespace Corvana::Pack {

using Engine::CellBox;
using Engine::Cells;
using Box = Engine::BundleIndex::Box;

namespace {

constexpr int kMostInkBoxes = 24;
constexpr float kWorthBoxes = 0.75f;      // of the box around all ink, together
constexpr int kWorthLookingCloser = 128;  // pixels along a side: smaller sprites have one box

class Pixels {
 public:
  Pixels(std::string_view pixels, int width, int height) : width(width), height(height), pixels(pixels) {}
  const int width, height;
  int Alpha(int x, int y) const {
    return static_cast<uint8_t>(pixels[(static_cast<size_t>(y) * static_cast<size_t>(width) + x) * 4 + 3]);
  }

 private:
  std::string_view pixels;
};

// Mixing reaches one pixel further, but not beyond the sprite's own edge, whose pixels are repeated around it.
Box Grown(int left, int top, int right, int bottom, int by, const Pixels& sprite) {
  const auto low = [&](int edge) { return edge == 0 ? 0 : edge - by; };
  const auto high = [&](int edge, int end) { return edge == end ? end : edge + by; };
  const int x = low(left), y = low(top);
  return {x, y, std::max(0, high(right, sprite.width) - x), std::max(0, high(bottom, sprite.height) - y)};
}

std::vector<Box> FindInk(const Pixels& sprite) {
  const int cellWidth = (sprite.width + Cells::kColumns - 1) / Cells::kColumns;
  const int cellHeight = (sprite.height + Cells::kRows - 1) / Cells::kRows;
  Cells cells;
  int left = sprite.width, top = sprite.height, right = 0, bottom = 0;
  for (int y = 0; y < sprite.height; ++y) {
    for (int x = 0; x < sprite.width; ++x) {
      if (sprite.Alpha(x, y) == 0) continue;
      left = std::min(left, x), right = std::max(right, x + 1), top = std::min(top, y), bottom = y + 1;
      // With its neighbours, into which it is mixed.
      const int fromX = std::max(0, x - 1) / cellWidth, toX = std::min(sprite.width - 1, x + 1) / cellWidth;
      const int fromY = std::max(0, y - 1) / cellHeight, toY = std::min(sprite.height - 1, y + 1) / cellHeight;
      cells.Set({fromX, fromY, toX + 1, toY + 1});
    }
  }
  if (right == 0) return {{0, 0, 1, 1}};  // an empty sprite still has a place
  const Box around = Grown(left, top, right, bottom, 1, sprite);
  if (std::max(sprite.width, sprite.height) < kWorthLookingCloser) return {around};
  std::vector<Box> boxes;
  long area = 0;
  for (const CellBox& cell : cells.BoxesOfSet({0, 0, Cells::kColumns, Cells::kRows}, kMostInkBoxes)) {
    const int x = std::max(around.x, cell.left * cellWidth), y = std::max(around.y, cell.low * cellHeight);
    const int farX = std::min(around.x + around.width, cell.right * cellWidth);
    const int farY = std::min(around.y + around.height, cell.high * cellHeight);
    if (x >= farX || y >= farY) continue;
    boxes.push_back({x, y, farX - x, farY - y});
    area += static_cast<long>(farX - x) * (farY - y);
  }
  const auto whole = static_cast<float>(around.width) * static_cast<float>(around.height);
  return boxes.empty() || static_cast<float>(area) > kWorthBoxes * whole ? std::vector{around} : boxes;
}

// Row by row: how many opaque pixels stand above each one, and the largest box under that outline.
Box FindOpaque(const Pixels& sprite) {
  Box largest;
  std::vector<int> heights(static_cast<size_t>(sprite.width) + 1), open;
  for (int y = 0; y < sprite.height; ++y) {
    for (int x = 0; x < sprite.width; ++x) heights[x] = sprite.Alpha(x, y) == 255 ? heights[x] + 1 : 0;
    open.clear();
    for (int x = 0; x <= sprite.width; ++x) {  // the last height is 0 and closes all
      while (!open.empty() && heights[open.back()] >= heights[x]) {
        const int height = heights[open.back()];
        open.pop_back();
        const int left = open.empty() ? 0 : open.back() + 1;
        const Box box = Grown(left, y + 1 - height, x, y + 1, -1, sprite);
        if (static_cast<long>(box.width) * box.height > static_cast<long>(largest.width) * largest.height)
          largest = box;
      }
      open.push_back(x);
    }
  }
  return largest;
}

}  // namespace

void Coverage::Describe(Engine::Binder& b) { FIELDS(Coverage, ink, opaque); }

Coverage FindCoverage(std::string_view pixels, int width, int height) {
  const Pixels sprite(pixels, width, height);
  return {FindInk(sprite), FindOpaque(sprite)};
}

}  // namespace Corvana::Pack
