// What a picture's pixels cover, so that nobody draws its empty parts, nor what its opaque part hides.
#pragma once

#include <cstdint>
#include <span>
#include <vector>

#include "engine/assets/BundleFile.h"
#include "engine/draw/Sprite.h"

namespace Corvana::Engine {

struct Coverage {
  using Box = BundleIndex::Box;
  std::vector<Box> ink;  // outside of these boxes nothing shows; they don't overlap
  Box opaque;            // the largest box through which nothing shines
  static void Describe(Binder& b);

  // Of rows from the top, four bytes a pixel. The boxes hold for the enlarged and for the shrunken picture, too, whose
  // pixels are mixed with their neighbours.
  static Coverage Of(std::span<const uint8_t> pixels, int width, int height);
  void Tell(Sprite& sprite, int x = 0, int y = 0) const;  // whose picture begins there on its texture
};

}  // namespace Corvana::Engine
