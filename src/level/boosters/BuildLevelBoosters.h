#pragma once

#include <string_view>

#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class LevelPlay;

// Fills the level's LevelBoosters: what aiming needs, and on a friend level the friend.
void BuildLevelBoosters(LevelPlay& level);

// A copy of a template in the running level's world, with which it ends.
Node& MakeInLevelWorld(std::string_view blueprint, std::string_view bundle = "ingame");

}  // namespace Corvana::Casual
