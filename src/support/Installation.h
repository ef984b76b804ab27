#pragma once

namespace Corvana::Casual {

class Game;

void InstallSupport(Game& game);

}  // namespace Corvana::Casual
