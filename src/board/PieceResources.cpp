/*
 * Finds templates and sprites by name, first in the ResourceCache and then in the bundles, and
 * caches only what was found. Spawn makes sure that a pool exists before it takes a node from it.
 */
#include "board/PieceResources.h"

#include <string>

#include "engine/assets/Library.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual::PieceResources {

TemplateRef GetTemplate(std::string_view name) {
  if (const auto known = ResourceCache::GetResource<TemplateRef>(name)) return known;
  const TemplateRef found = Library::Find<Template>(name);
  if (!found) throw MissingError("no template " + std::string(name) + ": is the bundle ingame loaded?");
  ResourceCache::AddResource(name, found, "pieces");
  return found;
}

// An unknown name is not cached, so each later call searches the bundles and logs again. The
// caller must be ready for an empty reference, whereas GetTemplate throws.
SpriteRef GetSprite(std::string_view name) {
  if (const SpriteRef known = ResourceCache::GetSprite(name)) return known;
  const SpriteRef found = Library::Find<Sprite>(name);
  if (found) {
    ResourceCache::AddResource(name, found, "piece-sprites");
  } else {
    Log::Error("no sprite " + std::string(name));
  }
  return found;
}

void FillPool(std::string_view name, int size) { SceneNodeFactory::CreatePool(GetTemplate(name), name, size); }

Node& Spawn(std::string_view name) {
  FillPool(name, 0);  // there may be none yet
  return SceneNodeFactory::Spawn(name);
}

}  // namespace Corvana::Casual::PieceResources
