#include "level/banners/BannerYouWonBehaviour.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "level/states/StateLevelFinishMovesToSpecials.h"

namespace Corvana::Casual {

COMPONENT(BannerYouWonBehaviour)

void BannerYouWonBehaviour::Show() {
  Game::Instance().LevelPlay()->PlaySound("music-win");
  Appear();
}

Steplet BannerYouWonBehaviour::GoOn() {
  co_await Seconds(0.35);
  Game& game = Game::Instance();
  const bool isStillThere = game.LevelPlay()->IsRunningPostLevelCompleteSequence();  // and wasn't left meanwhile
  if (isStillThere) game.StateMachine().ChangeState(std::make_shared<StateLevelFinishMovesToSpecials>());
}

}  // namespace Corvana::Casual
