// Pictures as files: what Texture shows and what Window saves pass through here.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace Corvana::Engine {

// Rows from the top, four bytes a pixel (red, green, blue, alpha), colours already multiplied by alpha.
struct Bitmap {
  int width = 0, height = 0;
  std::vector<uint8_t> pixels;

  const uint8_t* At(int x, int y) const { return &pixels[(static_cast<size_t>(y) * width + x) * 4]; }
};

std::pair<int, int> SizeOfImage(std::string_view file);  // of a PNG or JPEG file, from its header alone; 0, 0 for none
Bitmap ReadImage(std::string_view file);                 // a PNG or JPEG file's bytes; throws FormatError
std::string WritePng(const Bitmap& picture);             // the bytes of a PNG file

}  // namespace Corvana::Engine
