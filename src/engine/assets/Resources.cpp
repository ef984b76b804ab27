#include "engine/assets/Resources.h"

#include <map>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace Corvana::Engine::Resources {
namespace {

std::map<std::string, std::shared_ptr<Bundle>> bundles;  // those that were asked for

Bundle* Find(const std::string& name) {
  std::shared_ptr<Bundle>& bundle = bundles[name];
  const std::string path = Engine::Files::AssetPath("Resources/" + name);
  if (!bundle && Engine::Files::Exists(path)) bundle = Bundle::Read(path);
  return bundle.get();
}

}  // namespace

Bundle& Files() {
  if (Bundle* files = Find("resources")) return *files;
  throw MissingError("the built-in resources are missing");
}

std::vector<SpriteRef> Folder(const std::string& folder) {
  Bundle* sprites = Find(folder);
  return sprites ? sprites->LoadAll<Sprite>() : std::vector<SpriteRef>();
}

void Forget() { bundles.clear(); }

}  // namespace Corvana::Engine::Resources
