// How controls look that can't be used: pictures and texts are greyed, but for those with a material of their own.
#pragma once

#include "engine/draw/Material.h"

namespace Corvana::Engine {

class Node;

void ShowLocked(const Node& node, bool locked);  // with all below it
const MaterialRef& LockedMaterial();

}  // namespace Corvana::Engine
