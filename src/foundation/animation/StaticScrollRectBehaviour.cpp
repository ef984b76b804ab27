/*
 * Only registers the component; the methods are all inline in the header.
 */
#include "foundation/animation/StaticScrollRectBehaviour.h"

namespace Corvana::Casual {

COMPONENT(StaticScrollRectBehaviour)

}  // namespace Corvana::Casual
