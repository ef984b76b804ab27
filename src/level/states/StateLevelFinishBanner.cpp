#include "level/states/StateLevelFinishBanner.h"

#include "board/PieceResources.h"
#include "engine/assets/SpritePages.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "level/banners/BannerYouWonBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

void StateLevelFinishBanner::Enter(IStateMachine&) {
  timeStamp = ILevel::Current().Now();
  for (const std::string_view rocket : {"specialBlastHorizontal", "specialBlastTrail"}) {
    Node& node = PieceResources::Spawn(rocket);  // the moves that are left may become the player's very first ones
    SpritePages::Preload(node);
    SceneNodeFactory::Recycle(node, rocket);
  }
}

void StateLevelFinishBanner::UpdateState(IStateMachine&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (bannerIsShown || !level.IsPlaying() || !level.IsPast(timeStamp + 0.6)) return;
  bannerIsShown = true;
  level.FadeOutMusic();
  level.screens.bannerYouWon->Show();
}

}  // namespace Corvana::Casual
