/*
 * Points AssetBundleManager at the platform's own folder, asks for the list of bundles that lies
 * there and waits until it has come.
 */
#include "foundation/BaseLoader.h"

#include "engine/base/Files.h"
#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

Steplet BaseLoader::Initialize() {
  // The folder's name is also that of the bundle which lists the others.
  const std::string folder = GetPlatformFolderForAssetBundles(StagioGame::GetActivePlatform());
  // This comes first, since the request for the list already needs the folder.
  AssetBundleManager::SetBaseDownloadingURL(GetRelativePath() + "/AssetBundles/" + folder + "/");
  AssetBundleManager::Initialize(folder);
  // No bundle can be asked for before the list is there, so callers must await this coroutine to
  // its end.
  co_await Until(AssetBundleManager::IsInitialized);
}

std::string BaseLoader::GetRelativePath() { return Files::AssetPath("."); }

std::string BaseLoader::GetPlatformFolderForAssetBundles(StagioGame::Platform platform) {
  using enum StagioGame::Platform;
  switch (platform) {
    case OSX:
      return "OSX";
    case Windows:
      return "Windows";
    case iOS:
      return "iOS";
    case Android:
      return "Android";
    case WebGL:
      return "WebGL";
  }
  return "";
}

}  // namespace Corvana::Casual
