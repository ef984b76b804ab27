/*
 * Registers with the game how the data stores and the player are made, and has the player's
 * updates report regenerated lives.
 */
#include "data/Installation.h"

#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void InstallData(Game& game, bool (*givesTutorial)(int position), void (*onLivesRegenerated)(int periods)) {
  game.DataAdapter.Install({.make = [givesTutorial] { return std::make_shared<DataAdapter>(givesTutorial); }});
  game.LocalPlayer.Install({
      .make = [] { return std::make_shared<GameSparksPlayer>(); },
      .start = [](GameSparksPlayer& player) { player.ReadFromLocalStorage(); },
      .update =
          [onLivesRegenerated](GameSparksPlayer& player) {
            // An update that yields 0 periods reports nothing, so the callback runs only when
            // lives were regenerated.
            if (const int periods = player.Update()) onLivesRegenerated(periods);
          },
  });
}

}  // namespace Corvana::Casual
