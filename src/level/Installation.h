#pragma once

namespace Corvana::Casual {

class Game;

// The running level. Features that add steps to its loader are installed after it.
void InstallLevel(Game& game);

}  // namespace Corvana::Casual
