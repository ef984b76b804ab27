/*
 * Reads PNG and JPEG bytes into rows of RGBA pixels with colours multiplied by alpha, and writes
 * such pixels back as a PNG. SizeOfImage looks only at the header, while ImageReader decodes the
 * whole picture once and then converts the rows it is asked for. ReadImage is both steps in one.
 * WritePng divides the alpha out again before it saves, as PNG files hold plain colours.
 */
#include "engine/draw/Bitmap.h"

#include <SDL_image.h>

#include <algorithm>
#include <memory>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

constexpr std::string_view kJpeg = "\xff\xd8";  // how such a file begins

using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// Collects what is written to it: SDL offers files and fixed memory only.
SDL_RWops* WriterInto(std::string& bytes) {
  // The writer keeps only the address of `bytes`, so the string must outlive it. Closing the
  // writer also frees it.
  SDL_RWops* writer = SDL_AllocRW();
  if (!writer) throw GameError(SDL_GetError());
  writer->hidden.unknown.data1 = &bytes;
  writer->size = [](SDL_RWops*) -> Sint64 { return -1; };
  writer->seek = [](SDL_RWops*, Sint64, int) -> Sint64 { return -1; };
  writer->read = [](SDL_RWops*, void*, size_t, size_t) -> size_t { return 0; };
  writer->write = [](SDL_RWops* self, const void* data, size_t size, size_t count) -> size_t {
    static_cast<std::string*>(self->hidden.unknown.data1)->append(static_cast<const char*>(data), size * count);
    return count;
  };
  writer->close = [](SDL_RWops* self) {
    SDL_FreeRW(self);
    return 0;
  };
  return writer;
}

// The mask drops the top bits before each shift, so the result is never negative. The bytes 01 02
// give 1 * 256 + 2 = 258.
int BigEndian(std::string_view bytes) {
  int number = 0;
  for (const char byte : bytes) number = (number & 0x7fffff) << 8 | static_cast<uint8_t>(byte);
  return number;
}

}  // namespace

std::pair<int, int> SizeOfImage(std::string_view file) {
  // Eight bytes of signature, four of length and four of chunk type come before the width at 16
  // and the height at 20, hence 24 bytes at least.
  if (file.starts_with("\x89PNG\r\n") && file.size() >= 24) {
    return {BigEndian(file.substr(16, 4)), BigEndian(file.substr(20, 4))};
  }
  if (!IsPhotograph(file)) return {0, 0};
  for (size_t at = 2; at + 9 <= file.size() && file[at] == '\xff';) {  // segment by segment, up to the frame's
    const int kind = static_cast<uint8_t>(file[at + 1]);
    // These three kinds lie in the range of frame headers but hold tables or are reserved.
    const bool isFrame = kind >= 0xc0 && kind <= 0xcf && kind != 0xc4 && kind != 0xc8 && kind != 0xcc;
    // A JPEG frame names its height before its width.
    if (isFrame) return {BigEndian(file.substr(at + 7, 2)), BigEndian(file.substr(at + 5, 2))};
    // The length counts its own two bytes but not the marker's: 16 moves on by 18. Even a length
    // of 0 moves on by 2, so the loop ends.
    at += 2 + static_cast<size_t>(BigEndian(file.substr(at + 2, 2)));
  }
  return {0, 0};
}

bool IsPhotograph(std::string_view file) { return file.starts_with(kJpeg); }

ImageReader::ImageReader(std::string_view file) : isOpaque(IsPhotograph(file)) {
  SDL_RWops* reader = SDL_RWFromConstMem(file.data(), static_cast<int>(file.size()));
  decoded = Surface(reader ? IMG_Load_RW(reader, 1) : nullptr, SDL_FreeSurface);
  if (!decoded) throw FormatError(std::string("not a picture: ") + SDL_GetError());
  SDL_SetSurfaceBlendMode(decoded.get(), SDL_BLENDMODE_NONE);  // the alpha is copied, too
}

int ImageReader::Width() const { return decoded->w; }
int ImageReader::Height() const { return decoded->h; }

Bitmap ImageReader::Rows(int first, int count) const {
  const int width = Width();
  Bitmap rows{width, count, std::vector<uint8_t>(static_cast<size_t>(width) * static_cast<size_t>(count) * 4)};
  // This surface borrows the memory of `rows`, so the blit converts straight into the result.
  const Surface plain(
      SDL_CreateRGBSurfaceWithFormatFrom(rows.pixels.data(), width, count, 32, width * 4, SDL_PIXELFORMAT_RGBA32),
      SDL_FreeSurface);
  const SDL_Rect area{0, first, width, count};
  if (!plain || SDL_BlitSurface(decoded.get(), &area, plain.get(), nullptr) != 0) {
    throw FormatError(std::string("not a picture: ") + SDL_GetError());
  }
  for (size_t i = 0; i < rows.pixels.size(); i += 4) {
    uint8_t* pixel = &rows.pixels[i];
    const int alpha = pixel[3];
    if (alpha == 255) continue;
    for (int channel = 0; channel < 3; ++channel) {
      // Adding 127 rounds to the nearest: 200 at alpha 128 gives 25727 / 255 = 100.
      pixel[channel] = static_cast<uint8_t>((pixel[channel] * alpha + 127) / 255);
    }
  }
  return rows;
}

Bitmap ReadImage(std::string_view file) {
  const ImageReader picture(file);
  return picture.Rows(0, picture.Height());
}

std::string WritePng(const Bitmap& picture) {
  const Surface plain(SDL_CreateRGBSurfaceWithFormat(0, picture.width, picture.height, 32, SDL_PIXELFORMAT_RGBA32),
                      SDL_FreeSurface);
  if (!plain) throw GameError(std::string("can't make a picture: ") + SDL_GetError());
  const uint8_t* from = picture.pixels.data();
  for (int y = 0; y < picture.height; ++y) {
    // A surface's rows may be padded, so each starts at a multiple of the pitch, not of the width.
    uint8_t* to = static_cast<uint8_t*>(plain->pixels) + static_cast<size_t>(y) * plain->pitch;
    for (int x = 0; x < picture.width; ++x, from += 4, to += 4) {
      const int alpha = from[3];
      for (int i = 0; i < 3; ++i) {
        // 100 at alpha 128 becomes 25564 / 128 = 199. The cap catches colours greater than their
        // alpha, and alpha 0 must not be divided by.
        to[i] = alpha ? static_cast<uint8_t>(std::min(255, (from[i] * 255 + alpha / 2) / alpha)) : 0;
      }
      to[3] = from[3];
    }
  }
  std::string bytes;
  // The 1 has the writer closed, and so freed, after saving.
  if (IMG_SavePNG_RW(plain.get(), WriterInto(bytes), 1) != 0) {
    throw GameError(std::string("can't make a picture: ") + SDL_GetError());
  }
  return bytes;
}

}  // namespace Corvana::Engine
