#pragma once

namespace Corvana::Casual {

// The specials that the player has armed for the next level. More than one of a kind still places one.
struct LevelPlaySpecials {
  int rocket = 0;
  int bomb = 0;
  int cloud = 0;  // a lightning
};

}  // namespace Corvana::Casual
