/*
 * Hands the sprite down as a mask over the node's box; without a sprite or box, the mask from
 * above stays.
 */
#include "engine/ui/SoftMask.h"

#include "engine/scene/Names.h"

namespace Corvana::Engine {

COMPONENT(SoftMask)

void SoftMask::Describe(Binder& b) { FIELDS(SoftMask, sprite); }

void SoftMask::Surround(Surroundings& below) const {
  if (sprite && Owner().GetBox()) below.mask = Mask{sprite, Owner().World(), Owner().GetBox()->Area()};
}

}  // namespace Corvana::Engine
