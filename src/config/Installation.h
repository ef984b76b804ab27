#pragma once

namespace Corvana::Casual {

class Game;

// What remote configuration decides for the whole run: the list of levels, and the player's segments.
void InstallConfig(Game& game);

}  // namespace Corvana::Casual
