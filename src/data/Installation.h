#pragma once

namespace Corvana::Casual {

class Game;

// The stores and the player's profile. `givesTutorial` says at which positions a level brings its tutorials along.
void InstallData(Game& game, bool (*givesTutorial)(int position), void (*onLivesRegenerated)(int periods));

}  // namespace Corvana::Casual
