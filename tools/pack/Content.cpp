#include "Content.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;
namespace {

std::vector<fs::path> FilesBelow(const fs::path& folder) {
  std::vector<fs::path> files;
  for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder)) {
    if (entry.is_regular_file() && !entry.path().filename().string().starts_with('.')) files.push_back(entry.path());
  }
  std::sort(files.begin(), files.end());
  return files;
}

bool IsBelowShapes(const fs::path& file, const fs::path& content) {
  const fs::path inside = file.lexically_relative(content).parent_path();
  return std::find(inside.begin(), inside.end(), "shapes") != inside.end();
}

}  // namespace

Content FindContent(const fs::path& source) {
  if (!fs::is_directory(source)) throw Engine::MissingError("there is no folder " + source.string());
  std::vector<fs::path> folders;
  for (const fs::directory_entry& feature : fs::directory_iterator(source)) {
    if (fs::is_directory(feature.path() / "content")) folders.push_back(feature.path() / "content");
  }
  std::sort(folders.begin(), folders.end());

  Content content;
  for (const fs::path& folder : folders) {
    for (const fs::path& file : FilesBelow(folder)) {
      if (IsBelowShapes(file, folder)) {
        if (file.extension() == ".svg") content.drawings.AddShape(file);
        continue;
      }
      if (file.extension() == ".svg") content.drawings.AddSprite(file);
      if (file.extension() == ".sprites") content.drawings.AddSpriteList(file);
      content.bundles[file.lexically_relative(folder).begin()->string()].push_back(file);
    }
  }
  return content;
}

}  // namespace Corvana::Pack
