#include "app/Installation.h"

#include "config/RemoteConfigTutorial.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void InstallGame() {
  Game& game = Game::Instance();
  game.DataAdapter.Install({.make = [] { return std::make_shared<DataAdapter>(); }});
  game.LocalPlayer.Install({
      .make = [] { return std::make_shared<GameSparksPlayer>(); },
      .start = [](GameSparksPlayer& player) { player.ReadFromLocalStorage(); },
      .update = &GameSparksPlayer::Update,
  });
}

}  // namespace Corvana::Casual
