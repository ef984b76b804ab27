#pragma once

#include <memory>

#include "level/boosters/charge/IBooster.h"

namespace Corvana::Casual::BoosterFactory {

// By the id of its BoosterType: 1 the laser zapper, 2 the row blaster hero, 3 the meteors; none for any other. Only
// while a level is loaded, for its nodes are made in the level's world. The meteors also need their type's bundle.
std::shared_ptr<IBooster> GetBooster(int boosterTypeId);

}  // namespace Corvana::Casual::BoosterFactory
