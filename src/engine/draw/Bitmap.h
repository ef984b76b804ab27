// Pictures as files: what Texture shows and what Window saves pass through here.
#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

struct SDL_Surface;

namespace Corvana::Engine {

// Rows from the top, four bytes a pixel (red, green, blue, alpha), colours already multiplied by alpha.
struct Bitmap {
  int width = 0, height = 0;
  std::vector<uint8_t> pixels;

  const uint8_t* At(int x, int y) const { return &pixels[(static_cast<size_t>(y) * width + x) * 4]; }
};

// A PNG or JPEG file's picture. Its pixels are asked for some rows at a time, so that a large one isn't held twice.
class ImageReader {
 public:
  explicit ImageReader(std::string_view file);  // its bytes; throws FormatError
  int Width() const;
  int Height() const;
  bool IsOpaque() const { return isOpaque; }  // nothing shines through it, as through no photograph
  Bitmap Rows(int first, int count) const;

 private:
  std::shared_ptr<SDL_Surface> decoded;
  bool isOpaque;
};

std::pair<int, int> SizeOfImage(std::string_view file);  // of a PNG or JPEG file, from its header alone; 0, 0 for none
bool IsPhotograph(std::string_view file);                // a JPEG: nothing shines through it
Bitmap ReadImage(std::string_view file);                 // all rows of it
std::string WritePng(const Bitmap& picture);             // the bytes of a PNG file

}  // namespace Corvana::Engine
