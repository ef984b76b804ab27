#include "foundation/BaseLoader.h"

#include "engine/base/Files.h"
#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kPlatformFolder = "Android";  // also the name of the bundle that lists the others

}  // namespace

Steplet BaseLoader::Initialize() {
  AssetBundleManager::SetBaseDownloadingURL(Files::AssetPath("AssetBundles/" + std::string(kPlatformFolder) + "/"));
  AssetBundleManager::Initialize(kPlatformFolder);
  co_await Until(AssetBundleManager::IsInitialized);
}

}  // namespace Corvana::Casual
