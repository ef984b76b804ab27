#include "album/voices/VoicesInstallation.h"

#include "album/voices/VoiceoversManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

void InstallVoices(Game& game) {
  game.VoiceoversManager.Install(
      {.make = [] { return std::make_shared<VoiceoversManager>(); }, .start = &VoiceoversManager::Load});
  game.Menu()->AddStart(MenuStart::VoiceoversManager, [&game] { game.VoiceoversManager()->Init(); });
}

}  // namespace Corvana::Casual
