#pragma once

#include <string>

#include "data/levels/LevelVersion.h"

namespace Corvana::Casual {

std::string LevelTitle(const LevelVersion& version);  // "Level 12", "Hard level 20", "Bonus 2"

}  // namespace Corvana::Casual
