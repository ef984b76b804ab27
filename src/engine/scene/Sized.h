// What knows how large it wants to be: a text, a picture, a row of things.
#pragma once

#include "engine/base/Maths.h"

namespace Corvana::Engine {

class Sized {
 public:
  static constexpr float kUnlimited = 1e9f;
  virtual ~Sized() = default;
  virtual Vec2 SizeWithin(float width) const = 0;  // in interface units; `width` is the room that there is
};

}  // namespace Corvana::Engine
