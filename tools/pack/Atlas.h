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

}  // namespace Corvana::Pack
