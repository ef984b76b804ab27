#include "level/states/StateLevelFinishBanner.h"

#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/banners/BannerYouWonBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

void StateLevelFinishBanner::Enter(IStateMachine&) { timeStamp = Time::Fixed(); }

void StateLevelFinishBanner::UpdateState(IStateMachine&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (bannerIsShown || !level.IsPlaying() || !Time::FixedIsPast(timeStamp + 0.6)) return;
  bannerIsShown = true;
  level.FadeOutMusic();
  level.screens.bannerYouWon->Show();
}

}  // namespace Corvana::Casual
