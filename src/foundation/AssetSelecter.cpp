/*
 * Turns the screen's size into an ordered list of sizes for AssetBundleManager and keeps the best
 * of them as the active one.
 */
#include "foundation/AssetSelecter.h"

#include "engine/draw/Screen.h"
#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

namespace {

const AssetSize kSizes[] = {{1280, 0, "lg"}, {960, 0, "md"}, {0, 0, "sm"}};  // the finest first

}  // namespace

void AssetSelecter::ConfigureAssetSize() {
  if (isConfigured) return;
  isConfigured = true;
  const Vec2 screen = Screen::Size();
  std::vector<std::string> variants;  // the best that fits, then all that are smaller
  // A screen 1100 pixels high skips lg, prefers md and passes on md and sm. The list can't stay
  // empty, since sm asks for no height.
  for (const AssetSize& size : kSizes) {
    if (screen.y < size.minHeight || screen.x < size.minWidth) continue;
    if (variants.empty()) preferredAssetSize = size;
    variants.push_back(size.name);
  }
  AssetBundleManager::SetVariants(std::move(variants));
}

void AssetSelecter::ConfigureAssetSize(std::string_view size) {
  for (const AssetSize& known : kSizes) {
    if (known.name != size) continue;
    preferredAssetSize = known;
    AssetBundleManager::SetVariants({known.name});
  }
}

}  // namespace Corvana::Casual
