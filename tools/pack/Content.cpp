/*
 * Walks the content folder of each feature and sorts every file by its place and ending: drawings
 * and lists of sprites go to the shared Drawings, texts to one common list, and the rest to the
 * bundle whose folder holds them. Bundles come into being when a first file asks for them, so
 * features can fill the same one. What the bundles need is checked at the very end, because a
 * bundle may name another that is found later.
 */
#include "Content.h"

#include <algorithm>
#include <fstream>
#include <sstream>

#include "engine/base/Errors.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;
using Engine::FormatError;
namespace {

constexpr const char* kBundleFile = "bundle.txt";

std::vector<fs::path> FilesBelow(const fs::path& folder) {
  std::vector<fs::path> files;
  for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder)) {
    if (entry.is_regular_file() && !entry.path().filename().string().starts_with('.')) files.push_back(entry.path());
  }
  // A directory is listed in no fixed order; sorted, the same files give the same bundles on every
  // machine.
  std::sort(files.begin(), files.end());
  return files;
}

// Looks at the folders between `content` and the file, at any depth. The file's own name doesn't
// count.
bool IsBelowShapes(const fs::path& file, const fs::path& content) {
  const fs::path inside = file.lexically_relative(content).parent_path();
  return std::find(inside.begin(), inside.end(), "shapes") != inside.end();
}

fs::path BundleFolderOf(const fs::path& file, const fs::path& content) {
  fs::path folder = file.parent_path();
  if (folder == content) throw FormatError(file.string() + ":1: a file belongs in the folder of a bundle");
  while (folder.parent_path() != content && !fs::exists(folder / kBundleFile)) folder = folder.parent_path();
  return folder;
}

// Names are split at blanks, and "needs:" must be a word of its own: "needs:a" is refused. Several
// such lines add up.
void ReadNeeds(const fs::path& file, std::set<std::string>& needs) {
  std::ifstream text(file);
  int number = 0;
  for (std::string line; std::getline(text, line);) {
    ++number;
    std::istringstream words(line);
    std::string word;
    if (!(words >> word) || word.starts_with('#')) continue;
    if (word != "needs:") throw FormatError(file.string() + ":" + std::to_string(number) + ": expected \"needs: ...\"");
    while (words >> word) needs.insert(word);
  }
}

std::vector<fs::path> ContentFolders(const fs::path& source) {
  std::vector<fs::path> folders;
  for (const fs::directory_entry& feature : fs::directory_iterator(source)) {
    if (fs::is_directory(feature.path() / "content")) folders.push_back(feature.path() / "content");
  }
  std::sort(folders.begin(), folders.end());
  return folders;
}

void AddToBundle(const fs::path& file, BundleContent& bundle, Drawings& drawings) {
  const fs::path ending = file.extension();
  const size_t before = drawings.Sprites().size();
  if (ending == ".svg") {
    drawings.AddSprite(file);
  } else if (ending == ".sprites" || ending == ".pictures") {
    drawings.AddSpriteList(file);
  } else if (file.filename() == kBundleFile) {
    ReadNeeds(file, bundle.needs);
  } else {
    bundle.files.push_back(file);
  }
  // One list can add many sprites or none, so all that came since `before` belong to this bundle.
  for (size_t i = before; i < drawings.Sprites().size(); ++i) {
    const SpriteSource& sprite = drawings.Sprites()[i];
    (sprite.isPicture ? bundle.pictures : bundle.sprites).push_back(sprite.name);
  }
}

void AddFile(const fs::path& file, const fs::path& folder, Content& content) {
  const fs::path ending = file.extension();
  if (IsBelowShapes(file, folder)) {
    if (ending == ".svg") content.drawings.AddShape(file);
  } else if (ending == ".level" || ending == ".list" || ending == ".gathering") {
    // The level database is made of the first two, and a picture file is drawn from the last.
  } else if (ending == ".texts" || ending == ".person" || ending == ".story") {
    content.texts.push_back(file);
    // Creates the bundle if need be, so that texts have one to go into even when no other file
    // does.
    content.bundles[kResources];
  } else {
    const std::string bundle = BundleFolderOf(file, folder).lexically_relative(folder).generic_string();
    AddToBundle(file, content.bundles[bundle], content.drawings);
  }
}

void CheckNeeds(const Content& content) {
  for (const auto& [name, bundle] : content.bundles) {
    for (const std::string& need : bundle.needs) {
      if (content.bundles.contains(need) && need != kResources) continue;
      throw FormatError("bundle " + name + " needs " + need + ", which is no bundle that can be loaded");
    }
  }
}

}  // namespace

Content FindContent(const fs::path& source) {
  if (!fs::is_directory(source)) throw Engine::MissingError("there is no folder " + source.string());
  Content content;
  for (const fs::path& folder : ContentFolders(source)) {
    for (const fs::path& file : FilesBelow(folder)) AddFile(file, folder, content);
  }
  CheckNeeds(content);
  return content;
}

}  // namespace Corvana::Pack
