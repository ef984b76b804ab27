#pragma once

namespace Corvana::Casual {

class Game;

// The game server, and what is kept there.
void InstallOnline(Game& game);

}  // namespace Corvana::Casual
