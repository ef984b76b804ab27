#pragma once

namespace Corvana::Casual {

class Game;

// Levels that have something to teach get a TutorialRenderer.
void InstallTutorial(Game& game);

}  // namespace Corvana::Casual
