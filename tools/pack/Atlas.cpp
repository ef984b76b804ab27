#include "Atlas.h"

#include <algorithm>
#include <numeric>
#include <optional>

namespace Corvana::Pack {
namespace {

// What is used of a page has an upper outline of level stretches; a new sprite goes where its lower edge is highest up.
class Page {
 public:
  explicit Page(int side) : side(side), outline{{0, 0, side}} {}

  bool Put(Place& place, int width, int height) {
    std::optional<size_t> best;
    int bestY = 0;
    for (size_t i = 0; i < outline.size(); ++i) {
      const std::optional<int> y = RoomAt(i, width, height);
      if (y && (!best || *y < bestY)) {
        best = i;
        bestY = *y;
      }
    }
    if (!best) return false;
    place.x = outline[*best].x;
    place.y = bestY;
    Raise(*best, width, bestY + height);
    used.width = std::max(used.width, place.x + width);
    used.height = std::max(used.height, place.y + height);
    return true;
  }
  PageSize used;

 private:
  struct Stretch {
    int x, y, width;
  };

  std::optional<int> RoomAt(size_t first, int width, int height) const {
    if (outline[first].x + width > side) return std::nullopt;
    int y = 0;
    for (size_t i = first; width > 0; ++i) {
      y = std::max(y, outline[i].y);
      width -= outline[i].width;
    }
    return y + height <= side ? std::optional(y) : std::nullopt;
  }

  void Raise(size_t first, int width, int y) {
    const int x = outline[first].x;
    size_t last = first;
    while (last < outline.size() && outline[last].x + outline[last].width <= x + width) ++last;
    if (last < outline.size() && outline[last].x < x + width) {
      outline[last].width -= x + width - outline[last].x;
      outline[last].x = x + width;
    }
    outline.erase(outline.begin() + static_cast<long>(first), outline.begin() + static_cast<long>(last));
    outline.insert(outline.begin() + static_cast<long>(first), {x, y, width});
  }

  int side;
  std::vector<Stretch> outline;
};

}  // namespace

std::vector<PageSize> Arrange(std::vector<Place>& places, int side, int rim) {
  std::vector<size_t> order(places.size());
  std::iota(order.begin(), order.end(), 0);
  std::stable_sort(order.begin(), order.end(), [&](size_t a, size_t b) {
    return std::pair(places[a].height, places[a].width) > std::pair(places[b].height, places[b].width);
  });
  std::vector<Page> pages;
  for (const size_t i : order) {
    Place& place = places[i];
    const int width = place.width + 2 * rim, height = place.height + 2 * rim;
    size_t page = 0;
    while (page < pages.size() && !pages[page].Put(place, width, height)) ++page;
    if (page == pages.size()) {
      pages.emplace_back(std::max({side, width, height}));
      pages.back().Put(place, width, height);
    }
    place.page = static_cast<int>(page);
    place.x += rim;
    place.y += rim;
  }
  std::vector<PageSize> sizes;
  for (const Page& page : pages) sizes.push_back(page.used);
  return sizes;
}

std::vector<PageSize> ArrangeInOrder(std::vector<Place>& places, int side, int rim) {
  constexpr int kMostLeftOut = 12;  // of those that would come next: larger ones, that wait for the next page
  std::vector<PageSize> sizes;
  std::vector<Place*> waiting;
  for (Place& place : places) waiting.push_back(&place);
  while (!waiting.empty()) {
    std::vector<Place*> page, leftOut;
    std::vector<Place> arranged;
    PageSize used;
    for (size_t i = 0; i < waiting.size(); ++i) {
      std::vector<Place> more = arranged;
      more.push_back(*waiting[i]);
      const std::vector<PageSize> pages = Arrange(more, side, rim);
      const bool isTooMuch = pages.size() > 1 || std::max(pages[0].width, pages[0].height) > side;
      if (!page.empty() && (isTooMuch || leftOut.size() > kMostLeftOut)) {
        leftOut.push_back(waiting[i]);
        continue;
      }
      page.push_back(waiting[i]);
      arranged = std::move(more);
      used = pages[0];
    }
    for (size_t i = 0; i < page.size(); ++i) {
      *page[i] = arranged[i];
      page[i]->page = static_cast<int>(sizes.size());
    }
    const bool isWhole = !leftOut.empty() && std::max(used.width, used.height) <= side;
    sizes.push_back(isWhole ? PageSize{side, side} : used);
    waiting = std::move(leftOut);
  }
  return sizes;
}

}  // namespace Corvana::Pack
