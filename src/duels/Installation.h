#pragma once

namespace Corvana::Casual {

class Game;

void InstallDuels(Game& game);

}  // namespace Corvana::Casual
