/*
 * Finds templates by name and fills the pools of the effects from them. GetTemplate asks the
 * resource cache first and goes to the library only on a miss, so the bundle has to be loaded
 * before the first request for a name.
 */
#include "hits/HitResources.h"

#include <string>

#include "engine/assets/Library.h"
#include "engine/base/Errors.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual::HitResources {

namespace {

struct Effect {
  // Names both the template and its pool, so spawning and recycling have to use the same text.
  std::string_view name;
  int poolSize;
};
constexpr Effect kEffects[] = {{"specialBlastTrail", 20},
                               {"specialBombExplosionFX", 3},
                               {"lightningRay", 15},
                               {"cubeLightningHitFX", 15},
                               {"comboBombPlusBomb", 1},
                               {"comboBombPlusRocketHorizontal", 1},
                               {"comboBombPlusRocketVertical", 1},
                               {"comboRocketPlusRocket", 1},
                               {"comboLightningPlusBomb", 1},
                               {"comboLightningPlusRocketHorizontal", 1},
                               {"comboLightningPlusRocketVertical", 1},
                               {"comboLightningPlusLightning", 1}};

}  // namespace

TemplateRef GetTemplate(std::string_view name) {
  if (const auto known = ResourceCache::GetResource<TemplateRef>(name)) return known;
  TemplateRef found = Library::Find<Template>(name);
  // Thrown before anything is cached, so a later call can still succeed once the bundle is there.
  if (!found) throw MissingError("no template " + std::string(name) + ": is the bundle ingame loaded?");
  ResourceCache::AddResource(name, found, "pieces");
  return found;
}

void CacheRequiredResources() {
  // A missing template throws out of the loop, and the pools after it in the table are not made.
  for (const auto& [name, poolSize] : kEffects) SceneNodeFactory::CreatePool(GetTemplate(name), name, poolSize);
}

}  // namespace Corvana::Casual::HitResources
