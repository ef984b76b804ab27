#pragma once

namespace Corvana::Casual {

class Game;

void InstallQuestScreens(Game& game);  // all that shows the quest events

}  // namespace Corvana::Casual
