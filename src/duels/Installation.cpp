#include "duels/Installation.h"

#include "duels/Arena.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void InstallDuels(Game& game) {
  game.ArenaCollection.Install({.make = [] { return std::make_shared<ArenaCollection>(); }});
}

}  // namespace Corvana::Casual
