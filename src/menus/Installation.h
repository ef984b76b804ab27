#pragma once

namespace Corvana::Casual {

class Game;

// The menu comes before all features that fill its places. Its own screens and the way home come after the level.
void InstallMenu(Game& game);
void InstallMenuScreens(Game& game);

}  // namespace Corvana::Casual
