#pragma once

namespace Corvana::Casual {

class Game;

void InstallFlashEvents(Game& game);
void InstallEventList(Game& game);

}  // namespace Corvana::Casual
