// The sprites and templates of a feature, in memory only while something of the feature holds them. What only one
// feature shows lies in a bundle of its own (src/FEATURE/content/NAME/, with a bundle.txt that says "needs: global"),
// and not in one that is always there.
//
//   bundle.emplace("album");  // a std::optional<FeatureBundle> of what shows it; the loading begins
//   co_await bundle->UntilLoaded();
//   CanvasUtil::InstantiateSceneNode(bundle->Load<Template>("screenAlbum"));
//
// The last holder that goes unloads it. Nodes that are still there keep their sprites until they are destroyed.
#pragma once

#include <string>

#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {

class FeatureBundle {
 public:
  explicit FeatureBundle(std::string name);
  ~FeatureBundle();
  FeatureBundle(const FeatureBundle&) = delete;
  FeatureBundle& operator=(const FeatureBundle&) = delete;

  bool IsLoaded() const;
  Wait UntilLoaded() const;  // if it can't be read, the player is asked to try again meanwhile

  template <class T>
  std::shared_ptr<const T> Load(std::string_view asset) const {  // throws MissingError until it is loaded
    return AssetBundleManager::LoadAsset<T>(name, asset);
  }

 private:
  std::string name;
};

}  // namespace Corvana::Casual
