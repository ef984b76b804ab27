#include "config/Installation.h"

#include "config/CurrentLevelList.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void InstallConfig(Game& game) {
  game.GetCurrentLevelList.Install(
      {.make = [&game] { return LoadCurrentLevelList(*game.DataAdapter(), *game.LocalPlayer()); }});
}

}  // namespace Corvana::Casual
