#pragma once

namespace Corvana::Casual {

class Game;

void InstallEvents(Game& game);  // the season pass, the treasure, the calendar and the daily basket

}  // namespace Corvana::Casual
