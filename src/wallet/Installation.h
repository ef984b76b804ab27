#pragma once

namespace Corvana::Casual {

class Game;

// The wallet, and the screens that fill it.
void InstallWallet(Game& game);

}  // namespace Corvana::Casual
