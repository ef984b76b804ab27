#include "album/animated/AnimatedInstallation.h"

#include "album/animated/AnimatedCgManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

void InstallAnimatedPictures(Game& game) {
  game.AnimatedCgManager.Install(
      {.make = [] { return std::make_shared<AnimatedCgManager>(); }, .start = &AnimatedCgManager::Load});
  game.Menu()->AddStart(MenuStart::AnimatedCgManager, [&game] { game.AnimatedCgManager()->Init(); });
}

}  // namespace Corvana::Casual
