#pragma once

namespace Corvana::Casual {

class Game;

void InstallAlbum(Game& game);

}  // namespace Corvana::Casual
