#pragma once

namespace Corvana::Casual {

class Game;

void InstallDevTools(Game& game);

}  // namespace Corvana::Casual
