#include "foundation/FeatureBundle.h"

#include <map>

#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

struct BundleHolders {
  std::map<std::string, int> countOf;
};

}  // namespace

FeatureBundle::FeatureBundle(std::string name) : name(std::move(name)) {
  ++Game::Instance().Owned<BundleHolders>().countOf[this->name];
  AssetBundleManager::LoadAssetBundleAsync(this->name);
}

FeatureBundle::~FeatureBundle() {
  if (!Game::Exists() || --Game::Instance().Owned<BundleHolders>().countOf[name] > 0) return;
  // Of what it needs only its own sprites go: the other bundles are those that all features share.
  AssetBundleManager::UnloadAssetBundle(name, false, "FeatureBundle");
  AssetBundleManager::UnloadAssetBundle(name + "-sprites.sm", false, "FeatureBundle");
}

bool FeatureBundle::IsLoaded() const { return AssetBundleManager::IsReady(name); }

Wait FeatureBundle::UntilLoaded() const {
  return Until([this] { return IsLoaded(); });
}

}  // namespace Corvana::Casual
