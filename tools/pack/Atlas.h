// Finds each sprite a place on the texture pages of its bundle.
#pragma once

#include <vector>

namespace Corvana::Pack {

struct Place {
  int width = 0, height = 0;   // given
  int page = 0, x = 0, y = 0;  // found
};
struct PageSize {
  int width = 0, height = 0;
};

// Pages are no wider and no higher than `side`, except for a sprite that needs more: it gets a page of its own. Around
// each sprite `rim` pixels stay free, also at the page's edge.
std::vector<PageSize> Arrange(std::vector<Place>& places, int side, int rim);

// The same, but each page takes as many of the next ones as it can: neighbours stay together. Pages are whole squares,
// so that in the game one can take the place of another; only the last and those of large sprites are cut to size.
std::vector<PageSize> ArrangeInOrder(std::vector<Place>& places, int side, int rim);

}  // namespace Corvana::Pack
