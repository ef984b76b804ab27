// What bundles there are. The manifest is the asset "AssetBundleManifest" of a bundle of its own:
//   bundle->Load<BundleManifest>("AssetBundleManifest")
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Engine {

struct BundleManifest {
  struct Entry {
    std::string name;                       // of one with variants "ingame-sprites.sm", one entry for each
    std::vector<std::string> dependencies;  // all of them, those of the dependencies included; variants as ".sm"
    std::string hash;                       // of its content
    static void Describe(Binder& b);
  };
  std::vector<Entry> bundles;
  static void Describe(Binder& b);

  const Entry* Find(std::string_view name) const;
  std::vector<std::string> BundlesWithVariants() const;
};

}  // namespace Corvana::Engine
