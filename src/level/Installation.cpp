#include "level/Installation.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

void InstallLevel(Game& game) {
  game.LevelPlay.Install({.make = [] { return std::make_shared<LevelPlay>(); },
                          .update = &LevelPlay::Update,
                          .fixedUpdate = &LevelPlay::FixedUpdate});
  game.starsWon = [&game] { return game.LevelPlay()->StarsWon(); };
}

}  // namespace Corvana::Casual
