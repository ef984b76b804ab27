// A named picture: an area of a texture, with the size at which it is drawn.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/base/Maths.h"
#include "engine/draw/Texture.h"

namespace Corvana::Engine {

struct Sprite {
  std::string name;
  std::shared_ptr<Texture> texture;
  Rect area;               // of the texture, from 0 to 1, y downwards as its rows are
  Vec2 size;               // in interface units (100 are one world unit), whatever the resolution of the texture
  Vec2 pivot{0.5f, 0.5f};  // the point that lies on the node, from the lower left corner
  struct Borders {
    float left = 0, right = 0, top = 0, bottom = 0;
  } borders;  // in interface units: the rim that keeps its width when the middle is stretched

  // Parts of the texture, too. They spare the graphics card what isn't there, and what lies behind.
  std::vector<Rect> ink;  // nothing is to be seen outside of these boxes; with none, the whole area counts
  Rect opaque;            // nothing shines through here

  bool IsStretchable() const { return borders.left + borders.right + borders.top + borders.bottom > 0; }
};

using SpriteRef = std::shared_ptr<const Sprite>;

// Where `part` of a texture lies in an area of it: from (0, 0), the lower left corner, to (1, 1).
Rect ShareOf(Rect part, Rect area);

}  // namespace Corvana::Engine
