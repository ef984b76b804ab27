// What a frame is made of.
#pragma once

#include <array>
#include <cstdint>

#include "engine/base/Maths.h"
#include "engine/draw/Material.h"
#include "engine/draw/Sprite.h"

namespace Corvana::Engine {

// What gives a picture its colours, packed as the graphics card takes it. Make it once for each thing, not for each
// quad.
struct Ink {
  std::array<uint8_t, 4> tint{255, 255, 255, 255};   // red, green, blue, alpha
  std::array<uint8_t, 4> effects{127, 127, 0, 255};  // saturation, value (127 is 1), additive share, textured

  Ink() = default;
  Ink(Colour tint, const Material* material = nullptr);
  bool IsVisible() const { return tint[3] > 0; }
  bool LetsNothingThrough() const { return tint[3] == 255 && effects[2] == 0; }
  bool IsPlain() const { return effects[0] == 127 && effects[1] == 127; }
  bool IsTextured() const { return effects[3] != 0; }
};

struct Corner {
  Vec3 position;  // in the world
  Vec2 texture;   // from 0 to 1, y downwards as the rows are
  Ink ink;
};

// Another picture's alpha, laid over the world: what is drawn below it shows only as far as the mask is there.
struct Mask {
  SpriteRef sprite;
  Placement placement;
  Rect box;  // where the sprite lies in the placement
  bool operator==(const Mask&) const = default;
  bool HasPicture() const { return sprite && sprite->texture; }
};

}  // namespace Corvana::Engine
