// The content that lies with the features: src/FEATURE/content/BUNDLE/... A folder further below that holds a
// bundle.txt is a bundle of its own, named by its path ("boosters/meteors"). Features may add to the same bundle.
#pragma once

#include <filesystem>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "Drawings.h"

namespace Corvana::Pack {

constexpr const char* kResources = "resources";  // the bundle that is built in: always there, never loaded

struct BundleContent {
  std::vector<std::filesystem::path> files;  // all but drawings
  std::vector<std::string> sprites;          // names
  std::vector<std::string> pictures;
  std::set<std::string> needs;  // the bundles that bundle.txt names
};

struct Content {
  std::map<std::string, BundleContent> bundles;
  std::vector<std::filesystem::path> texts;  // of all bundles: they go into the resources together, by language
  Drawings drawings;                         // the sprites and shapes of all bundles
};

// `source` is the folder that holds the features. Throws FormatError as "file:line: what".
Content FindContent(const std::filesystem::path& source);

}  // namespace Corvana::Pack
