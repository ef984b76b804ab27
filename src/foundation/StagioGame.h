#pragma once

#include "foundation/StagioBase.h"

namespace Corvana::Casual::StagioGame {

// The node "Cache", under which everything stands that survives scene changes. Made when there is none.
Node& Cache();

enum class Platform { OSX = 1, Windows = 2, iOS = 8, Android = 11, WebGL = 17 };
constexpr Platform GetActivePlatform() { return Platform::Android; }  // a desktop plays the phone's files, too

}  // namespace Corvana::Casual::StagioGame
