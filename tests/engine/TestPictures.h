#pragma once

#include <string>

namespace Corvana::Engine {

// A lossy WebP file whose upper half is red and whose lower half is blue, with some grain for the decoder to work on.
std::string TwoColourWebP(int width, int height);

}  // namespace Corvana::Engine
