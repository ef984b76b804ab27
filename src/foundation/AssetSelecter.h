// Chooses, once at start, which of the three sizes of the game's pictures this screen deserves.
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Casual {

struct AssetSize {
  int minHeight = 0, minWidth = 0;  // of the screen, in pixels
  std::string name;                 // "lg", "md" or "sm"
};

class AssetSelecter {
 public:
  void ConfigureAssetSize();                       // by the screen; only the first call counts
  void ConfigureAssetSize(std::string_view size);  // this one and no other
  const AssetSize& ActiveAssetSize() const { return preferredAssetSize; }

 private:
  AssetSize preferredAssetSize;
  bool isConfigured = false;
};

}  // namespace Corvana::Casual
