#pragma once

namespace Corvana::Casual {

class Game;

void InstallPass(Game& game);

}  // namespace Corvana::Casual
