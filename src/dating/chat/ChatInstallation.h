#pragma once

namespace Corvana::Casual {

class Game;

void InstallChat(Game& game);  // its screens, banners and overlays into the menu

}  // namespace Corvana::Casual
