#include "level/banners/BannerYouLostBehaviour.h"

#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "level/screens/ScreenLevelFailedBehaviour.h"

namespace Corvana::Casual {

COMPONENT(BannerYouLostBehaviour)

void BannerYouLostBehaviour::Describe(Binder& b) { FIELDS(BannerYouLostBehaviour, energyIcon); }

void BannerYouLostBehaviour::Show() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  energyIcon->SetActive(!level.LocalPlayer().Player().HasUnlimitedEnergy());
  level.PlaySound("music-lose");
  Appear();
}

Steplet BannerYouLostBehaviour::GoOn() {
  co_await Seconds(0.35);
  Game::Instance().LevelPlay()->screens.levelFailed->Show();
}

}  // namespace Corvana::Casual
