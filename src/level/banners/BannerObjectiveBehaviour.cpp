#include "level/banners/BannerObjectiveBehaviour.h"

#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(BannerObjectiveBehaviour)

void BannerObjectiveBehaviour::Describe(Binder& b) { FIELDS(BannerObjectiveBehaviour, objective); }

void BannerObjectiveBehaviour::Show() {
  objective->Show(*Game::Instance().LevelPlay()->LevelVersion());
  Appear();
}

Steplet BannerObjectiveBehaviour::GoOn() {
  co_await Seconds(0.2);
  co_await Until([] { return !Game::Instance().ModalIsVisible(); });
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.Board().RemoveAllLocks();
  level.Board().AddLock();  // the tap that took the banner away is no move
  level.StartGame();
  co_await Seconds(0.15);
  level.Board().RemoveLock();
}

}  // namespace Corvana::Casual
