#include "online/Installation.h"

#include "foundation/Game.h"
#include "online/NakamaEngine.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {

void InstallOnline(Game& game) {
  game.NakamaEngine.Install(std::make_shared<NakamaEngine>());
  game.NakamaCache.Install(
      {.make = [&game] { return std::make_shared<NKCache>(*game.NakamaEngine()); }, .update = &NKCache::Update});
}

}  // namespace Corvana::Casual
