#include "engine/draw/Material.h"

namespace Corvana::Engine {

void Material::Describe(Binder& b) {
  b.Field("_Sat", &Material::saturation);
  b.Field("_Val", &Material::value);
  b.Field("_EffectAmount", &Material::effectAmount);
  b.Field("colour", &Material::colour);
  b.Field("textureOffset", &Material::textureOffset);
  b.Field("textureScale", &Material::textureScale);
  b.Field("additive", &Material::isAdditive);
}

}  // namespace Corvana::Engine
