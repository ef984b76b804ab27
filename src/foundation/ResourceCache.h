// What bundles delivered, by name and for the whole run: templates, sprites, materials. Each stands in a group, so that
// a feature can ask whether its resources were added yet.
#pragma once

#include <any>
#include <memory>
#include <string>
#include <string_view>

#include "engine/draw/Material.h"
#include "engine/draw/Sprite.h"
#include "engine/scene/Template.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

using TemplateRef = std::shared_ptr<const Template>;

class ResourceCache {
 public:
  // The first resource of a name stays, whatever comes later under it. `resource` is a SpriteRef, MaterialRef ...
  template <class Resource>
  static void AddResource(std::string_view name, Resource resource, std::string_view group = "other");
  static bool GroupExists(std::string_view group);

  // None for an unknown name. Throws MissingError for a resource of another kind.
  template <class Resource>
  static Resource GetResource(std::string_view name);
  static SpriteRef GetSprite(std::string_view name) { return GetResource<SpriteRef>(name); }
  static MaterialRef GetMaterial(std::string_view name) { return GetResource<MaterialRef>(name); }

 private:
  static void Add(std::string_view name, std::any resource, std::string_view group);
  static const std::any* Find(std::string_view name);
  [[noreturn]] static void RefuseKind(std::string_view name);
};

// --- How it works ---------------------------------------------------------------------------------------------------

template <class Resource>
void ResourceCache::AddResource(std::string_view name, Resource resource, std::string_view group) {
  Add(name, std::move(resource), group);
}

template <class Resource>
Resource ResourceCache::GetResource(std::string_view name) {
  const std::any* found = Find(name);
  if (!found) return nullptr;
  const Resource* resource = std::any_cast<Resource>(found);
  if (!resource) RefuseKind(name);
  return *resource;
}

}  // namespace Corvana::Casual
