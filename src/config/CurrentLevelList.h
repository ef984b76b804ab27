// The list of levels that the player plays, as remote configuration says.
#pragma once

#include <memory>

#include "data/database/DataAdapter.h"
#include "data/levels/LevelList.h"
#include "data/player/GameSparksPlayer.h"

namespace Corvana::Casual {

// Testers play the one that is still to be released. A list that the level database doesn't have is named in the log,
// and the built-in one takes its place. Throws MissingError when there isn't even that.
std::shared_ptr<LevelList> LoadCurrentLevelList(DataAdapter& data, const GameSparksPlayer& player);

// Levels bring their tutorials along only where the current list gives one.
bool GivesTutorial(int position);

}  // namespace Corvana::Casual
