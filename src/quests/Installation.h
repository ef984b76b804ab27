#pragma once

namespace Corvana::Casual {

class Game;

void InstallQuests(Game& game);

}  // namespace Corvana::Casual
