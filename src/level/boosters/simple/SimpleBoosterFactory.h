#pragma once

#include <memory>

#include "level/boosters/simple/ISimpleBooster.h"

namespace Corvana::Casual::SimpleBoosterFactory {

// 1 strikes a cell, 2 the three by three around it, 3 its row and column; none for any other id. Only while a level is
// loaded: the booster's effect is made in its world.
std::shared_ptr<ISimpleBooster> GetBooster(int boosterId);

}  // namespace Corvana::Casual::SimpleBoosterFactory
