#pragma once

namespace Corvana::Casual {

class Game;

// The adapters to sound, languages and outside services.
void InstallPlatform(Game& game);

}  // namespace Corvana::Casual
