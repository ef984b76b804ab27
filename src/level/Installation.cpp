#include "level/Installation.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/AnalyticsFacts.h"

namespace Corvana::Casual {

void InstallLevel(Game& game) {
  game.LevelPlay.Install({.make = [] { return std::make_shared<LevelPlay>(); },
                          .update = &LevelPlay::Update,
                          .fixedUpdate = &LevelPlay::FixedUpdate});
  game.starsWon = [&game] { return game.LevelPlay()->StarsWon(); };
  game.Owned<AnalyticsFacts>().runningLevel = [&game] {
    const LevelPlay& level = *game.LevelPlay();
    return AnalyticsFacts::Level{level.LevelPosition(), level.MovesRemainingInTurn(), level.GetSecondsSinceStartGame()};
  };
}

}  // namespace Corvana::Casual
