// How a bundle lies on the disk: its index, then every asset and texture page, each compressed on its own and with a
// checksum, so that one is read without the others and a damaged one is noticed. The packer writes what Bundle reads.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Describe.h"
#include "engine/base/Files.h"

namespace Corvana::Engine {

// Where a part lies: counted from the end of the index, as compressed.
struct BundlePart {
  int64_t at = 0, size = 0;
  static void Describe(Binder& b);
};

struct BundleIndex {
  struct Asset {
    std::string name, ending;
    BundlePart part;
    static void Describe(Binder& b);
  };
  // Rows from the top, four bytes a pixel, colours multiplied by alpha.
  struct Page {
    int width = 0, height = 0;
    BundlePart part;
    static void Describe(Binder& b);
  };
  struct Box {
    int x = 0, y = 0, width = 0, height = 0;  // in pixels, y downwards
    static void Describe(Binder& b);
  };
  struct Area {
    std::string name;
    int page = 0, x = 0, y = 0, width = 0, height = 0;  // in pixels, y downwards
    float sizeX = 0, sizeY = 0, pivotX = 0.5f, pivotY = 0.5f;
    float left = 0, right = 0, top = 0, bottom = 0;  // borders
    std::vector<Box> ink;                            // as a Sprite has it, from the area's upper left corner
    Box opaque;
    static void Describe(Binder& b);
  };
  std::vector<Asset> assets;
  std::vector<Page> pages;
  std::vector<Area> sprites;
  static void Describe(Binder& b);
};

class BundleFile {
 public:
  explicit BundleFile(std::string fullPath);  // throws MissingError or FormatError
  const BundleIndex& Index() const { return index; }
  const std::string& Path() const { return path; }
  // Throws FormatError when it is damaged. The content takes the memory of `place`, if that has enough.
  std::string Read(const BundlePart& part, std::string place = {}) const;

 private:
  bool IsWhole() const;

  std::string path;
  Files::OpenFile file;
  BundleIndex index;
  int64_t partsBegin = 0;
};

// The writing side.
std::string CompressPart(std::string_view content, int level);
std::string DecompressPart(std::string_view compressed, std::string place = {});           // as BundleFile::Read
std::string WriteBundle(const BundleIndex& index, const std::vector<std::string>& parts);  // parts in their order

}  // namespace Corvana::Engine
