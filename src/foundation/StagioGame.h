#pragma once

#include "foundation/StagioBase.h"

namespace Corvana::Casual::StagioGame {

// The node "Cache", under which everything stands that survives scene changes. Made when there is none.
Node& Cache();

}  // namespace Corvana::Casual::StagioGame
