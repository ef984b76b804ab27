#include "data/Installation.h"

#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void InstallData(Game& game, bool (*givesTutorial)(int position)) {
  game.DataAdapter.Install({.make = [givesTutorial] { return std::make_shared<DataAdapter>(givesTutorial); }});
  game.LocalPlayer.Install({
      .make = [] { return std::make_shared<GameSparksPlayer>(); },
      .start = [](GameSparksPlayer& player) { player.ReadFromLocalStorage(); },
      .update = &GameSparksPlayer::Update,
  });
}

}  // namespace Corvana::Casual
