#pragma once

namespace Corvana::Casual {

class Game;

void InstallDating(Game& game);

}  // namespace Corvana::Casual
