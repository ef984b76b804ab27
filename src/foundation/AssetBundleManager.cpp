#include "foundation/AssetBundleManager.h"

#include <algorithm>
#include <map>

#include "engine/assets/BundleManifest.h"
#include "engine/assets/BundleRequest.h"
#include "engine/assets/Library.h"
#include "engine/base/Log.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "foundation/StagioGame.h"

namespace Corvana::Casual {

COMPONENT(AssetBundleManager)

namespace {

constexpr int kAttempts = 3;
constexpr double kSecondsBetweenAttempts = 0.5;

struct Download {
  std::unique_ptr<BundleRequest> request;  // none while it waits for its next attempt
  int attempts = 0;
  double nextAttempt = 0;  // by the real clock
};

struct BundleState {
  std::string baseDownloadingURL;
  std::vector<std::string> variants;
  std::string manifestAssetBundleName;
  std::shared_ptr<const BundleManifest> manifest;
  std::vector<std::string> bundlesWithVariants;

  // A bundle is in one of these at the most.
  std::map<std::string, Download, std::less<>> downloads;
  std::map<std::string, std::string, std::less<>> errors;
  std::map<std::string, LoadedAssetBundle, std::less<>> loaded;

  std::map<std::string, std::vector<std::string>, std::less<>> dependencies;  // of all that were asked for
  std::function<void(const std::string&, const std::string&)> onFailed;
};
BundleState& Bundles() { return Game::Instance().Owned<BundleState>(); }

std::string_view BaseName(std::string_view name) { return name.substr(0, name.find('.')); }
std::string_view VariantName(std::string_view name) { return name.substr(name.find('.') + 1); }

std::string RemapVariantName(std::string_view assetBundleName) {
  const auto& all = Bundles().bundlesWithVariants;
  if (std::find(all.begin(), all.end(), assetBundleName) == all.end()) return std::string(assetBundleName);
  for (const std::string& variant : Bundles().variants) {
    for (const std::string& bundle : all) {
      if (BaseName(bundle) == BaseName(assetBundleName) && VariantName(bundle) == variant) return bundle;
    }
  }
  return std::string(assetBundleName);
}

// Returns true if the bundle was loaded or on its way before.
bool Request(const std::string& bundle) {
  if (const auto loaded = Bundles().loaded.find(bundle); loaded != Bundles().loaded.end()) {
    ++loaded->second.referencedCount;
    return true;
  }
  if (Bundles().downloads.contains(bundle)) return true;
  Bundles().errors.erase(bundle);
  Bundles().downloads[bundle];
  return false;
}

void RequestDependencies(const std::string& bundle) {
  const BundleManifest::Entry* entry = Bundles().manifest->Find(bundle);
  if (!entry || entry->dependencies.empty()) return;
  std::vector<std::string> dependencies;
  for (const std::string& name : entry->dependencies) dependencies.push_back(RemapVariantName(name));
  for (const std::string& name : Bundles().dependencies.emplace(bundle, std::move(dependencies)).first->second) {
    Request(name);
  }
}

void RequestFailedDependencies(const std::string& bundle) {
  for (const std::string& name : Bundles().dependencies[bundle]) {
    if (Bundles().errors.contains(name)) Request(name);
  }
}

void Arrive(const std::string& name, const std::shared_ptr<Bundle>& bundle) {
  Bundles().loaded[name] = {bundle};
  Library::Open(bundle);
  if (name != Bundles().manifestAssetBundleName) return;
  Bundles().manifest = bundle->Load<BundleManifest>("AssetBundleManifest");
  if (!Bundles().manifest) throw MissingError("the bundle " + name + " has no manifest");
  Bundles().bundlesWithVariants = Bundles().manifest->BundlesWithVariants();
}

void Fail(const std::string& name, const std::string& error) {
  Log::Error("The bundle " + name + " could not be read: " + error);
  Bundles().errors[name] = error;
  if (Bundles().onFailed) Bundles().onFailed(name, error);
}

// Returns true once the download is over.
bool Advance(const std::string& name, Download& download) {
  if (!download.request) {
    if (Time::Real() < download.nextAttempt) return false;
    ++download.attempts;
    download.request = std::make_unique<BundleRequest>(Bundles().baseDownloadingURL + name);
  }
  if (!download.request->Poll()) return false;
  if (download.request->Error().empty()) return true;
  if (download.attempts >= kAttempts) return true;
  download.request = nullptr;
  download.nextAttempt = Time::Real() + kSecondsBetweenAttempts;
  return false;
}

void Release(const std::string& bundle) {
  const auto found = Bundles().loaded.find(bundle);
  if (found == Bundles().loaded.end() || --found->second.referencedCount > 0) return;
  Library::Close(*found->second.assetBundle);
  Bundles().loaded.erase(found);
}

}  // namespace

void AssetBundleManager::SetBaseDownloadingURL(std::string url) { Bundles().baseDownloadingURL = std::move(url); }

void AssetBundleManager::SetVariants(std::vector<std::string> variants) { Bundles().variants = std::move(variants); }

void AssetBundleManager::SetOnFailed(std::function<void(const std::string&, const std::string&)> onFailed) {
  Bundles().onFailed = std::move(onFailed);
}

void AssetBundleManager::Initialize(std::string manifestAssetBundle) {
  Node::Make("AssetBundles", &StagioGame::Cache()).Add<AssetBundleManager>();
  Bundles().manifestAssetBundleName = std::move(manifestAssetBundle);
  Request(Bundles().manifestAssetBundleName);
}

bool AssetBundleManager::IsInitialized() { return Bundles().manifest != nullptr; }

void AssetBundleManager::LoadAssetBundleAsync(std::string_view assetBundleName) {
  if (assetBundleName == Bundles().manifestAssetBundleName) {
    Request(Bundles().manifestAssetBundleName);
    return;
  }
  if (!Bundles().manifest) {
    return Log::Error("Please initialize AssetBundleManifest by calling AssetBundleManager.Initialize()");
  }
  const std::string bundle = RemapVariantName(assetBundleName);
  if (!Bundles().loaded.contains(assetBundleName) && !Request(bundle)) {
    RequestDependencies(bundle);
  } else {
    RequestFailedDependencies(bundle);
  }
}

const LoadedAssetBundle* AssetBundleManager::GetLoadedAssetBundle(std::string_view assetBundleName,
                                                                  std::string* error) {
  const std::string bundle = RemapVariantName(assetBundleName);
  const auto explain = [&](const std::string& name) {
    const auto found = Bundles().errors.find(name);
    if (found != Bundles().errors.end() && error) *error = found->second;
    return found != Bundles().errors.end();
  };
  if (explain(bundle)) return nullptr;
  const auto loaded = Bundles().loaded.find(bundle);
  if (loaded == Bundles().loaded.end()) return nullptr;
  if (const auto needed = Bundles().dependencies.find(bundle); needed != Bundles().dependencies.end()) {
    for (const std::string& name : needed->second) {
      if (explain(name)) break;
      if (!Bundles().loaded.contains(name)) return nullptr;
    }
  }
  return &loaded->second;
}

bool AssetBundleManager::IsReady(std::string_view assetBundleName) {
  std::string error;
  return GetLoadedAssetBundle(assetBundleName, &error) && error.empty();
}

const LoadedAssetBundle& AssetBundleManager::Loaded(std::string_view bundle) {
  const LoadedAssetBundle* loaded = GetLoadedAssetBundle(bundle);
  if (!loaded) throw MissingError("the bundle " + std::string(bundle) + " isn't loaded");
  return *loaded;
}

float AssetBundleManager::AssetBundleDownloadProgress(std::string_view assetBundleName) {
  const std::string bundle = RemapVariantName(assetBundleName);
  const auto progress = [](const std::string& name) {
    const auto download = Bundles().downloads.find(name);
    if (download == Bundles().downloads.end()) return 1.0f;
    return download->second.request ? download->second.request->Progress() : 0.0f;
  };
  float least = progress(bundle);
  if (const auto needed = Bundles().dependencies.find(bundle); needed != Bundles().dependencies.end()) {
    for (const std::string& name : needed->second) least = std::min(least, progress(name));
  }
  return least;
}

int AssetBundleManager::CurrentAssetBundleDownloads() { return static_cast<int>(Bundles().downloads.size()); }

void AssetBundleManager::UnloadAssetBundle(std::string_view assetBundleName, bool unloadDependencies,
                                           std::string_view calledBy) {
  Log::Info("AssetBundleManager.UnloadAssetBundle " + std::string(assetBundleName) +
            " calledBy: " + std::string(calledBy));
  const std::string bundle = RemapVariantName(assetBundleName);
  if (!Bundles().downloads.erase(bundle)) Release(bundle);  // one on its way would come and stay, wanted by nobody
  const auto needed = Bundles().dependencies.find(bundle);
  if (!unloadDependencies || needed == Bundles().dependencies.end()) return;
  for (const std::string& name : needed->second) Release(name);
  Bundles().dependencies.erase(needed);
}

void AssetBundleManager::Update() {
  std::map<std::string, std::unique_ptr<BundleRequest>> finished;
  for (auto& [name, download] : Bundles().downloads) {
    if (Advance(name, download)) finished[name] = std::move(download.request);
  }
  for (const auto& [name, request] : finished) Bundles().downloads.erase(name);
  for (const auto& [name, request] : finished) {
    try {
      if (!request->Error().empty()) throw GameError(request->Error());
      Arrive(name, request->Result());
    } catch (const GameError& error) {
      Fail(name, error.what());
    }
  }
}

}  // namespace Corvana::Casual
