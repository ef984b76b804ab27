// A picture on the graphics card. Sprites, glyphs and decoded photographs are areas of one.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Engine {

class ImageReader;

class Texture {
 public:
  // Pixels are rows from the top, four bytes each (red, green, blue, alpha), colours already multiplied by alpha.
  // Without a window (tests that draw nothing) a texture keeps its size alone.
  static std::shared_ptr<Texture> Make(int width, int height, std::span<const uint8_t> pixels = {});
  static std::shared_ptr<Texture> FromImage(std::string_view file);  // a PNG or JPEG file's bytes; throws FormatError
  // Its pixels are read when it is first drawn. All such textures keep to a budget: what was drawn longest ago gives
  // its pixels back, and reads them again when it is needed.
  static std::shared_ptr<Texture> OnDemand(int width, int height, std::function<std::string()> read);
  // For large ones that nobody waits for: it is there once BringPart says so.
  static std::shared_ptr<Texture> MakeInParts(int width, int height, std::vector<uint8_t> pixels);
  // For letters, in white: two bytes a pixel, both of them how much of it is covered.
  static std::shared_ptr<Texture> MakeCover(int width, int height);
  ~Texture();

  int Width() const { return width; }
  int Height() const { return height; }
  void SetOpaque() { isOpaque = true; }  // nothing shines through it, whatever it will show
  bool IsOpaque() const { return isOpaque; }
  void Update(int x, int y, int width, int height, std::span<const uint8_t> pixels);  // an area, in place
  void LoadImage(std::string_view file);  // another picture in place: whoever shows this texture shows it at once
  void SetRepeating(bool repeating);      // for strips that scroll; the sides must be powers of two
  void BringForDrawing();                 // whoever draws it calls this first, in each frame
  bool BringPart(size_t mostBytes);       // the same over several frames; true once all of it is there
  bool IsWhole() const { return Handle() && arriving.pixels.empty(); }
  uint64_t LastDrawn() const { return lastDrawn; }  // the frame
  void GiveBack();                                  // its memory, for good, though somebody may still hold it
  unsigned Handle() const;                          // 0 when the window that it was made for is gone: it shows nothing

  // A lost graphics context takes the pixels with it. A texture made from a file's bytes fills itself again; any other
  // does if it was told how.
  void SetRestore(std::function<void(Texture&)> fillAgain);
  static void RestoreAll();

 private:
  Texture() = default;
  static std::shared_ptr<Texture> MakeOf(bool isCover, int width, int height, std::span<const uint8_t> pixels);
  void Bind();
  unsigned Format() const;
  size_t BytesOf(int areaWidth, int areaHeight) const;
  size_t Bytes() const { return BytesOf(width, height); }
  void CheckPixels(int areaWidth, int areaHeight, std::span<const uint8_t> pixels) const;
  void ReadPixels();
  void Fill(std::span<const uint8_t> pixels);  // none: they come later
  void RestoreFrom(std::string_view file);
  void TakeFrom(const ImageReader& picture);
  static void MakeRoomFor(const Texture& next);

  std::function<void(Texture&)> restore;
  std::function<std::string()> read;  // only for one that is read on demand
  uint64_t lastDrawn = 0;
  struct {
    std::span<const uint8_t> pixels;
    std::shared_ptr<const void> owner;  // of the pixels
    int rows = 0;                       // that are there
  } arriving;
  int width = 0, height = 0;
  unsigned handle = 0;
  unsigned graphicsContext = 0;  // that the handle belongs to
  bool isRepeating = false, isCover = false, isOpaque = false;
};

}  // namespace Corvana::Engine
