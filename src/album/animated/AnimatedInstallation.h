#pragma once

namespace Corvana::Casual {

class Game;

void InstallAnimatedPictures(Game& game);

}  // namespace Corvana::Casual
