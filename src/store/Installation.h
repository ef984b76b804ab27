#pragma once

namespace Corvana::Casual {

class Game;

// What is for sale, and how it is delivered.
void InstallStore(Game& game);

}  // namespace Corvana::Casual
