/*
 * Computes an RGB picture in memory and encodes it with libwebp.
 */
#include "tests/engine/TestPictures.h"

#include <webp/encode.h>

#include <vector>

namespace Corvana::Engine {

std::string TwoColourWebP(int width, int height) {
  std::vector<uint8_t> pixels;
  for (int y = 0; y < height; ++y) {
    for (int x = 0; x < width; ++x) {
      // The grain is 0 to 31 in green, in blocks of 3 by 3 pixels. With an odd height the middle
      // row is blue.
      const uint8_t red = y < height / 2 ? 255 : 0, grain = static_cast<uint8_t>((x / 3 ^ y / 3) * 7 % 32);
      pixels.insert(pixels.end(), {red, grain, static_cast<uint8_t>(255 - red)});
    }
  }
  uint8_t* bytes = nullptr;
  const size_t size = WebPEncodeRGB(pixels.data(), width, height, width * 3, 80, &bytes);
  // Copied first, since the encoder's buffer is freed next.
  std::string file(reinterpret_cast<const char*>(bytes), size);
  WebPFree(bytes);
  return file;
}

}  // namespace Corvana::Engine
