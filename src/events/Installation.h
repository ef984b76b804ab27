#pragma once

namespace Corvana::Casual {

class Game;

void InstallEvents(Game& game);  // the season pass and the treasure

}  // namespace Corvana::Casual
