// What quests find in a move.
#pragma once

#include <string_view>

namespace Corvana::Casual {

class Hit;

namespace MoveObjectives {

int CubesOfColor(const Hit& move, int color);
// "rocket", "bomb" or "lightning" for a special that is tapped on its own; a combination is named "bomb+rocket",
// "lightning+bomb", "lightning+rocket", or with the same name twice.
bool Fires(const Hit& move, std::string_view special);

}  // namespace MoveObjectives

}  // namespace Corvana::Casual
