// The bundles that hold the game's art, screens and sounds. A bundle is asked for by name and comes some frames later,
// with all that it needs; the asker looks each frame whether it is there. Its assets can then be had from here, and by
// their names from the engine's library, where templates find them.
//
// Bundles of sprites come in three sizes. Callers ask for the small one, "home-sprites.sm", and get the one that suits
// the screen.
#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/assets/Bundle.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

struct LoadedAssetBundle {
  std::shared_ptr<Bundle> assetBundle;
  int referencedCount = 1;

  template <class T>
  std::shared_ptr<const T> LoadAsset(std::string_view assetName) const {  // none if it has no such asset
    return assetBundle->Load<T>(assetName);
  }
  template <class T>
  std::vector<std::shared_ptr<const T>> LoadAllAssets() const {
    return assetBundle->LoadAll<T>();
  }
};

template <class T>
class AssetBundleLoadAssetOperation;

class AssetBundleManager : public StagioBaseComponent {
 public:
  // --- At start
  static void SetBaseDownloadingURL(std::string url);          // the folder of the bundles, with its last "/"
  static void SetVariants(std::vector<std::string> variants);  // the sizes that may be used, the best first
  static void Initialize(std::string manifestAssetBundle);     // asks for the list of all bundles
  static bool IsInitialized();                                 // the list is there: bundles can be asked for

  // --- Bundles
  static void LoadAssetBundleAsync(std::string_view assetBundleName);  // also tries a failed one again
  // None while it or something that it needs is missing. `error` says why that won't change without another request; a
  // bundle that only lacks something that it needs is returned with the error.
  static const LoadedAssetBundle* GetLoadedAssetBundle(std::string_view assetBundleName, std::string* error = nullptr);
  static bool IsReady(std::string_view assetBundleName);  // it is there with all that it needs: what screens wait for
  // From 0 to 1, of the slowest among the bundle and what it needs; 1 when none of them is on its way.
  static float AssetBundleDownloadProgress(std::string_view assetBundleName);
  static int CurrentAssetBundleDownloads();
  static void UnloadAssetBundle(std::string_view assetBundleName, bool unloadDependencies = true,
                                std::string_view calledBy = "AssetBundleManager.UnloadAssetBundle");

  // An asset of a bundle that is there, or none if the bundle has no such asset.
  template <class T>
  static std::shared_ptr<const T> LoadAsset(std::string_view bundle, std::string_view asset) {
    return Loaded(bundle).LoadAsset<T>(asset);
  }

  // The same from a bundle that may still be on its way, or wasn't asked for yet:
  //   const auto shop = AssetBundleManager::LoadAssetAsync<Template>("home", "screenShop");
  //   co_await Until([&] { return shop.IsDone(); });
  template <class T>
  static AssetBundleLoadAssetOperation<T> LoadAssetAsync(std::string assetBundleName, std::string assetName);
  template <class T>
  static AssetBundleLoadAssetOperation<T> LoadAllAssetsAsync(std::string assetBundleName);

  // Hears of each bundle that could not be read, after several attempts. It tells the player, who may try again.
  static void SetOnFailed(std::function<void(const std::string& bundle, const std::string& error)> onFailed);

  void Update();

 private:
  static const LoadedAssetBundle& Loaded(std::string_view bundle);  // throws MissingError
};

template <class T>
class AssetBundleLoadAssetOperation {
 public:
  AssetBundleLoadAssetOperation(std::string bundle, std::string asset)
      : bundle(std::move(bundle)), asset(std::move(asset)) {}

  bool IsDone() const {  // well or badly
    std::string error;
    return AssetBundleManager::GetLoadedAssetBundle(bundle, &error) || !error.empty();
  }
  std::shared_ptr<const T> GetAsset() const {  // none before the end, and after a bad one
    return AssetBundleManager::IsReady(bundle) ? AssetBundleManager::LoadAsset<T>(bundle, asset) : nullptr;
  }
  std::vector<std::shared_ptr<const T>> GetAllAssets() const {
    if (!AssetBundleManager::IsReady(bundle)) return {};
    return AssetBundleManager::GetLoadedAssetBundle(bundle)->LoadAllAssets<T>();
  }

 private:
  std::string bundle, asset;
};

template <class T>
AssetBundleLoadAssetOperation<T> AssetBundleManager::LoadAssetAsync(std::string bundle, std::string asset) {
  LoadAssetBundleAsync(bundle);
  return {std::move(bundle), std::move(asset)};
}

template <class T>
AssetBundleLoadAssetOperation<T> AssetBundleManager::LoadAllAssetsAsync(std::string bundle) {
  return LoadAssetAsync<T>(std::move(bundle), "");
}

}  // namespace Corvana::Casual
