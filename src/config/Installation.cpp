#include "config/Installation.h"

#include "config/CurrentLevelList.h"
#include "config/SegmentationManager.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void InstallConfig(Game& game) {
  game.SegmentationManager.Install({.make = [] { return std::make_shared<SegmentationManager>(); }});
  game.GetCurrentLevelList.Install(
      {.make = [&game] { return LoadCurrentLevelList(*game.DataAdapter(), *game.LocalPlayer()); }});
}

}  // namespace Corvana::Casual
