/*
 * Binds a material's fields to their names in the data, and reads a material reference through the
 * reader for const assets.
 */
#include "engine/draw/Material.h"

#include "engine/scene/Names.h"

namespace Corvana::Engine {

void Material::Describe(Binder& b) {
  b.Field("_Sat", &Material::saturation);
  b.Field("_Val", &Material::value);
  b.Field("_EffectAmount", &Material::effectAmount);
  FIELDS(Material, colour, textureOffset, textureScale);
  b.Field("additive", &Material::isAdditive);
}

void ValueOf<MaterialRef>::Read(MaterialRef& value, const Data& data, const Names* names) {
  std::shared_ptr<const Material> found;
  ValueOf<std::shared_ptr<const Material>>::Read(found, data, names);
  // The cast copies nothing: `value` shares the object found, or is null if there was none.
  value = std::const_pointer_cast<Material>(found);  // of all assets, only materials are there to be changed
}

}  // namespace Corvana::Engine
