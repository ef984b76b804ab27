// In the list that everyone plays each lesson stands where the game gives it, and no kind of piece or square comes
// before its lesson.
#pragma once

#include <string>

#include "data/levels/LevelVersion.h"

namespace Corvana::Casual {

// What is wrong with this level at this position; empty when nothing is. Specials may be given at any time.
std::string WhyMisplaced(const std::string& name, const LevelVersion& level, int position);

}  // namespace Corvana::Casual
