/*
 * Finds out from a picture's alpha where it shows at all and where it hides what lies behind.
 * FindInk marks touched cells in a coarse grid and turns them into boxes; FindOpaque looks for the
 * largest fully opaque rectangle. Both pass their result through Grown, as scaling mixes
 * neighbouring pixels: ink gets a pixel larger, the opaque box a pixel smaller. Tell then turns
 * the pixel boxes into fractions of a texture for a sprite.
 */
#include "engine/assets/Coverage.h"

#include <algorithm>

#include "engine/draw/Cells.h"

namespace Corvana::Engine {
namespace {

using PixelBox = Coverage::Box;

constexpr size_t kFewBoxes = 24, kManyBoxes = 256;
constexpr float kWorthBoxes = 0.25f;      // of the picture: what they must leave out besides
constexpr int kWorthLookingCloser = 128;  // pixels along a side: smaller pictures have one box

class CoveredPixels {
 public:
  CoveredPixels(std::span<const uint8_t> pixels, int width, int height)
      : width(width), height(height), pixels(pixels) {}
  const int width, height;
  int Alpha(int x, int y) const { return pixels[(static_cast<size_t>(y) * static_cast<size_t>(width) + x) * 4 + 3]; }

 private:
  std::span<const uint8_t> pixels;
};

// Mixing reaches one pixel further, but not beyond the picture's own edge, whose pixels are repeated around it.
PixelBox Grown(int left, int top, int right, int bottom, int by, const CoveredPixels& picture) {
  // With by = 1 a left edge at 5 becomes 4, with by = -1 it becomes 6, but an edge at 0 stays
  // there. A box that shrinks away gets the size 0, not a negative one.
  const auto low = [&](int edge) { return edge == 0 ? 0 : edge - by; };
  const auto high = [&](int edge, int end) { return edge == end ? end : edge + by; };
  const int x = low(left), y = low(top);
  return {x, y, std::max(0, high(right, picture.width) - x), std::max(0, high(bottom, picture.height) - y)};
}

std::vector<PixelBox> FindInk(const CoveredPixels& picture) {
  // Rounded up, so that the grid reaches the picture's far edge and no pixel falls outside of it.
  const int cellWidth = (picture.width + Cells::kColumns - 1) / Cells::kColumns;
  const int cellHeight = (picture.height + Cells::kRows - 1) / Cells::kRows;
  Cells cells;
  int left = picture.width, top = picture.height, right = 0, bottom = 0;
  for (int y = 0; y < picture.height; ++y) {
    const int fromY = std::max(0, y - 1) / cellHeight, toY = std::min(picture.height - 1, y + 1) / cellHeight;
    for (int x = 0; x < picture.width; ++x) {
      if (picture.Alpha(x, y) == 0) continue;
      const int begin = x;
      while (x < picture.width && picture.Alpha(x, y) != 0) ++x;
      // x now stands one behind the run, so right and bottom are exclusive. A run over the pixels
      // 3 to 5 ends with x = 6, which is also the right neighbour to be marked.
      left = std::min(left, begin), right = std::max(right, x), top = std::min(top, y), bottom = y + 1;
      // With its neighbours, into which it is mixed.
      const int fromX = std::max(0, begin - 1) / cellWidth, toX = std::min(picture.width - 1, x) / cellWidth;
      cells.Set({fromX, fromY, toX + 1, toY + 1});
    }
  }
  if (right == 0) return {{0, 0, 1, 1}};  // an empty picture still has a place
  const PixelBox around = Grown(left, top, right, bottom, 1, picture);
  if (std::max(picture.width, picture.height) < kWorthLookingCloser) return {around};
  const auto areaOf = [](const PixelBox& box) {
    return static_cast<float>(box.width) * static_cast<float>(box.height);
  };
  std::vector<PixelBox> best{around};
  float least = areaOf(around);
  for (const size_t most : {kFewBoxes, kManyBoxes}) {
    std::vector<PixelBox> boxes;
    float area = 0;
    for (const CellBox& cell : cells.BoxesOfSet({0, 0, Cells::kColumns, Cells::kRows}, most)) {
      // Cells are coarser than the ink's outline, so their boxes are cut to it.
      const int x = std::max(around.x, cell.left * cellWidth), y = std::max(around.y, cell.low * cellHeight);
      const int farX = std::min(around.x + around.width, cell.right * cellWidth);
      const int farY = std::min(around.y + around.height, cell.high * cellHeight);
      if (x >= farX || y >= farY) continue;
      boxes.push_back({x, y, farX - x, farY - y});
      area += areaOf(boxes.back());
    }
    // A set of boxes must save at least a quarter of the outline's area over the best so far. With
    // an outline of 10000 pixels the few boxes may cover 7500 at most; if they cover 7000, the
    // many must get down to 4500.
    if (boxes.empty() || area > least - kWorthBoxes * areaOf(around)) continue;
    best = std::move(boxes);
    least = area;
  }
  return best;
}

// Row by row: how many opaque pixels stand above each one, and the largest box under that outline.
PixelBox FindOpaque(const CoveredPixels& picture) {
  PixelBox largest;
  // `open` holds columns whose heights rise from bottom to top; each waits for a lower column that
  // ends its box.
  std::vector<int> heights(static_cast<size_t>(picture.width) + 1), open;
  for (int y = 0; y < picture.height; ++y) {
    for (int x = 0; x < picture.width; ++x) heights[x] = picture.Alpha(x, y) == 255 ? heights[x] + 1 : 0;
    open.clear();
    for (int x = 0; x <= picture.width; ++x) {  // the last height is 0 and closes all
      while (!open.empty() && heights[open.back()] > heights[x]) {
        const int height = heights[open.back()];
        open.pop_back();
        // The box reaches left to just behind the next lower column. With the heights 2, 3, 1 the
        // column at 2 closes first a box of height 3 from 1 to 2, then one of height 2 from 0 to
        // 2.
        const int left = open.empty() ? 0 : open.back() + 1;
        const PixelBox box = Grown(left, y + 1 - height, x, y + 1, -1, picture);
        // Compared after shrinking, since a long thin box can lose all of its area by it.
        if (static_cast<long>(box.width) * box.height > static_cast<long>(largest.width) * largest.height)
          largest = box;
      }
      if (!open.empty() && heights[open.back()] == heights[x]) open.pop_back();  // its box goes on
      open.push_back(x);
    }
  }
  return largest;
}

}  // namespace

void Coverage::Describe(Binder& b) { FIELDS(Coverage, ink, opaque); }

Coverage Coverage::Of(std::span<const uint8_t> pixels, int width, int height) {
  const CoveredPixels picture(pixels, width, height);
  return {FindInk(picture), FindOpaque(picture)};
}

void Coverage::Tell(Sprite& sprite, int x, int y) const {
  const auto wide = static_cast<float>(sprite.texture->Width()), high = static_cast<float>(sprite.texture->Height());
  // x and y shift the box to the picture's place on a shared page: a box at 10 in a picture at 100
  // begins at 0.11 of a texture 1000 wide.
  const auto part = [&](Box box) {
    return Rect{static_cast<float>(x + box.x) / wide, static_cast<float>(y + box.y) / high,
                static_cast<float>(box.width) / wide, static_cast<float>(box.height) / high};
  };
  sprite.ink.clear();
  for (const Box& box : ink) sprite.ink.push_back(part(box));
  sprite.opaque = part(opaque);
}

}  // namespace Corvana::Engine
