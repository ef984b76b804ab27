#pragma once

namespace Corvana::Casual {

class Game;

// What remote configuration decides for the whole run: the list of levels.
void InstallConfig(Game& game);

}  // namespace Corvana::Casual
