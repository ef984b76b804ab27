// The rectangle of an interface node. It hangs on its parent's box by anchors, so that screens fit any phone.
#pragma once

#include "engine/base/Maths.h"

namespace Corvana::Engine {

// All lengths in interface units. The anchors are points of the parent's box, from (0, 0) lower left to (1, 1) upper
// right. Where both anchors agree on an axis, `extra` is the size there; where they differ the box stretches between
// them, and `extra` is what it has more (or less, when negative) than the room between them.
struct Box {
  Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f};
  Vec2 pivot{0.5f, 0.5f};  // the point of the box that is the node's position, and about which it turns and scales
  Vec2 place{};            // where the pivot lies, seen from the same point between the anchors
  Vec2 extra{100, 100};

  Vec2 size{};  // what comes of it

  Rect Area() const { return {-pivot.x * size.x, -pivot.y * size.y, size.x, size.y}; }  // in the node's own space
};

}  // namespace Corvana::Engine
