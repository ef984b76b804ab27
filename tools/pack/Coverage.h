// What a sprite's pixels cover, so that the game neither draws its empty parts nor what its opaque part hides.
#pragma once

#include <string_view>
#include <vector>

#include "engine/assets/BundleFile.h"

namespace Corvana::Pack {

struct Coverage {
  std::vector<Engine::BundleIndex::Box> ink;  // outside of these boxes nothing shows; they don't overlap
  Engine::BundleIndex::Box opaque;            // the largest box through which nothing shines
  static void Describe(Engine::Binder& b);
};

// Of rows from the top, four bytes a pixel. The boxes hold for the enlarged and for the shrunken sprite, too, whose
// pixels are mixed with their neighbours.
Coverage FindCoverage(std::string_view pixels, int width, int height);

}  // namespace Corvana::Pack
