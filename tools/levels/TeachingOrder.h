// No kind of piece or square comes before its lesson in the list that everyone plays.
#pragma once

#include <string>

#include "data/levels/LevelVersion.h"

namespace Corvana::Casual {

// What comes too early in a level at this position; empty when nothing does. Specials may be given at any time.
std::string WhyTooEarly(const LevelVersion& level, int position);

}  // namespace Corvana::Casual
