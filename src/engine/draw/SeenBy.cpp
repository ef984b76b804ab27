#include "engine/draw/SeenBy.h"

namespace Corvana::Engine {

COMPONENT(SeenBy)

}  // namespace Corvana::Engine
