#include "tutorial/Installation.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "tutorial/TutorialRenderer.h"

namespace Corvana::Casual {

void InstallTutorial(Game& game) {
  game.LevelPlay()->Loader().AddStep(LevelLoadStage::Board, [&game] {
    LevelPlay& level = *game.LevelPlay();
    const bool isPlayedByComputer = level.makeMoveGenerator != nullptr;
    if (isPlayedByComputer) return level.Tutorials().clear();
    if (level.Tutorials().empty() && !TutorialRenderer::WantsSpecialPieceStep()) return;
    if (level.Challenge().IsTrial()) return;
    level.tutorialRenderer = &Node::Make("tutorial", &level.ContainerWorld()).Add<TutorialRenderer>();
  });
}

}  // namespace Corvana::Casual
