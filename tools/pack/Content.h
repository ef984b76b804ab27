// The content that lies with the features: src/FEATURE/content/BUNDLE/...
#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "Drawings.h"

namespace Corvana::Pack {

struct Content {
  std::map<std::string, std::vector<std::filesystem::path>> bundles;  // every file, in order of its path
  Drawings drawings;                                                  // the sprites and shapes of all bundles
};

// `source` is the folder that holds the features.
Content FindContent(const std::filesystem::path& source);

}  // namespace Corvana::Pack
