/*
 * Clips everything below to the node's box, carried into world space by two opposite corners; a
 * node without a box clips nothing.
 */
#include "engine/ui/Crop.h"

#include "engine/scene/Node.h"

namespace Corvana::Engine {

COMPONENT(Crop)

void Crop::Surround(Surroundings& below) const {
  if (!Owner().GetBox()) return;
  const Rect area = Owner().GetBox()->Area();
  const Vec3 low = Owner().ToWorld({area.x, area.y}),
             high = Owner().ToWorld({area.x + area.width, area.y + area.height});
  below.ClipTo({low.x, low.y, high.x - low.x, high.y - low.y});
}

}  // namespace Corvana::Engine
