#pragma once

namespace Corvana::Casual {

class Game;

void InstallQuests(Game& game);
void StartDailyQuests(Game& game);  // the older ones; they are off, unless remote configuration says otherwise

}  // namespace Corvana::Casual
