#include "engine/draw/Shapes.h"

#include <algorithm>

namespace Corvana::Engine {
namespace {

uint8_t ToByte(float value, float one = 255) {
  return static_cast<uint8_t>(std::clamp(value * one + 0.5f, 0.0f, 255.0f));
}

}  // namespace

Ink::Ink(Colour colour, const Material* material) {
  if (material) {
    colour = colour * material->colour;
    // Greying out what was made paler is the same as making it paler still.
    effects[0] = ToByte(material->saturation * (1 - std::clamp(material->effectAmount, 0.0f, 1.0f)), 127);
    effects[1] = ToByte(material->value, 127);
    effects[2] = material->isAdditive ? 255 : 0;
  }
  tint = {ToByte(colour.r), ToByte(colour.g), ToByte(colour.b), ToByte(colour.a)};
}

}  // namespace Corvana::Engine
