// How a picture's colours are changed. Whoever holds the same material changes together; a copy goes its own way.
#pragma once

#include <memory>

#include "engine/base/Describe.h"
#include "engine/base/Maths.h"

namespace Corvana::Engine {

struct Material {
  float saturation = 1;    // "_Sat": 0 is grey, up to 2
  float value = 1;         // "_Val": the brightness, 0 is black, up to 2
  float effectAmount = 0;  // "_EffectAmount": how far the picture is greyed out, up to 1
  Colour colour;
  Vec2 textureOffset;       // "_MainTex": in parts of the picture, from its lower left corner
  Vec2 textureScale{1, 1};  // how much of the picture is seen; above 1 it repeats, which needs a repeating texture
  bool isAdditive = false;  // light: it brightens what lies below

  static void Describe(Binder& b);
};

using MaterialRef = std::shared_ptr<Material>;

// In templates a material's name. Copies of a node share it.
template <>
struct ValueOf<MaterialRef> {
  static void Read(MaterialRef& value, const Data& data, const Names* names);
};

}  // namespace Corvana::Engine
