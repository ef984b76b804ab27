#pragma once

namespace Corvana::Casual {

class Game;

void InstallRooms(Game& game);

}  // namespace Corvana::Casual
