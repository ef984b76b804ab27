#include "online/Installation.h"

#include "foundation/Game.h"
#include "online/NakamaEngine.h"

namespace Corvana::Casual {

void InstallOnline(Game& game) { game.NakamaEngine.Install(std::make_shared<NakamaEngine>()); }

}  // namespace Corvana::Casual
