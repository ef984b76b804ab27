#pragma once

#include <memory>

#include "data/database/DataAdapter.h"
#include "data/levels/LevelList.h"
#include "data/player/GameSparksPlayer.h"

namespace Corvana::Casual {

// The list of levels that the player plays, as remote configuration says; testers play the one that is still to be
// released. None if there is no such list.
std::shared_ptr<LevelList> LoadCurrentLevelList(DataAdapter& data, const GameSparksPlayer& player);

}  // namespace Corvana::Casual
