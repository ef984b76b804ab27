/*
 * Names the manifest's fields for reading and searches its entries one after another by their full
 * names, variant ending included.
 */
#include "engine/assets/BundleManifest.h"

namespace Corvana::Engine {

void BundleManifest::Entry::Describe(Binder& b) { FIELDS(Entry, name, dependencies, hash); }

void BundleManifest::Describe(Binder& b) { FIELDS(BundleManifest, bundles); }

const BundleManifest::Entry* BundleManifest::Find(std::string_view name) const {
  for (const Entry& entry : bundles) {
    if (entry.name == name) return &entry;
  }
  // A found entry belongs to the manifest and lives no longer than it.
  return nullptr;
}

std::vector<std::string> BundleManifest::BundlesWithVariants() const {
  std::vector<std::string> names;
  for (const Entry& entry : bundles) {
    // The dot is what tells a variant.
    if (entry.name.find('.') != std::string::npos) names.push_back(entry.name);
  }
  return names;
}

}  // namespace Corvana::Engine
