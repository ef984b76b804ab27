#pragma once

namespace Corvana::Casual {

class Game;

// What the player has in stock for levels.
void InstallBoosters(Game& game);

}  // namespace Corvana::Casual
