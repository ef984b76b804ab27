/*
 * Finds bundles in the Resources asset folder by name and keeps each one that it has read. Open
 * offers those that exist to the library, and Folder lists the sprites of one.
 */
#include "engine/assets/Resources.h"

#include <map>

#include "engine/base/Files.h"

namespace Corvana::Engine::Resources {
namespace {

std::map<std::string, std::shared_ptr<Bundle>> bundles;  // those that were asked for

}  // namespace

std::shared_ptr<Bundle> Find(const std::string& bundle) {
  // A bundle whose file is missing leaves an empty entry here, so the next call looks for the file
  // again.
  std::shared_ptr<Bundle>& place = bundles[bundle];
  const std::string path = Files::AssetPath("Resources/" + bundle);
  if (!place && Files::Exists(path)) place = Bundle::Read(path);
  return place;
}

void Open(const std::string& size) {
  for (const std::string& name : {std::string("resources"), "sprites-" + size + "/resources"}) {
    if (auto bundle = Find(name)) Library::Open(std::move(bundle));
  }
}

std::vector<SpriteRef> Folder(const std::string& folder) {
  const std::shared_ptr<Bundle> sprites = Find(folder);
  return sprites ? sprites->LoadAll<Sprite>() : std::vector<SpriteRef>();
}

void Forget() { bundles.clear(); }

}  // namespace Corvana::Engine::Resources
