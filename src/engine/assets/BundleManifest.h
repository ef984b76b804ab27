// What bundles there are. The manifest is the asset "AssetBundleManifest" of a bundle of its own.
#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/assets/Bundle.h"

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

template <>
struct AssetOf<BundleManifest> {
  static constexpr std::string_view kEndings[] = {"json"};
  static constexpr bool kIsKept = true;
  static std::shared_ptr<BundleManifest> Make(std::string name, std::string content);
};

}  // namespace Corvana::Engine
