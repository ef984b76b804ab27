// Writes the game's bundles from the content of its features.
#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace Corvana::Pack {

struct PackOrder {
  std::filesystem::path source;  // the folder that holds the features
  std::filesystem::path assets;  // gets AssetBundles/Android/ and Resources/
  std::filesystem::path cache;
  std::string toolsVersion = "";  // what other tools have left in the cache isn't used
};

struct PackResult {
  int made = 0;                     // how many parts weren't there from earlier runs
  std::vector<std::string> errors;  // "file:line: what"; with any, the bundles stay as they were
};

PackResult PackAll(const PackOrder& order);

}  // namespace Corvana::Pack
