#pragma once

namespace Corvana::Casual {

class Game;

void InstallVoices(Game& game);

}  // namespace Corvana::Casual
