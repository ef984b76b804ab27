#include "opponents/Installation.h"

#include "foundation/Game.h"
#include "menus/Menu.h"
#include "opponents/AIOpponentSelecter.h"

namespace Corvana::Casual {

void InstallOpponents(Game& game) {
  game.Menu()->AddStart(MenuStart::AIOpponentSelecter, [] { AIOpponentSelecter::Instance().Init(); });
}

}  // namespace Corvana::Casual
