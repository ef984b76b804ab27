#include "level/loading/StateLevelSetupStartGame.h"

#include "config/SegmentationManager.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/banners/BannerObjectiveBehaviour.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

void StateLevelSetupStartGame::Enter(IStateMachine&) { startTimeStamp = Time::Fixed(); }

void StateLevelSetupStartGame::UpdateState(IStateMachine&) {
  if (!ingameUIVisible && Time::FixedIsPast(startTimeStamp + 0.35)) {
    ShowLevel();
    startTimeStamp = Time::Fixed();
    ingameUIVisible = true;
  } else if (ingameUIVisible && !bannerIsShown && Time::FixedIsPast(startTimeStamp + 0.7)) {
    bannerIsShown = true;
    Game::Instance().LevelPlay()->screens.bannerObjective->Show();
  }
}

void StateLevelSetupStartGame::ShowLevel() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.HeaderSinglePlayer()->Show();
  const Tutorial* step = level.CurrentTutorial();
  if (!step || step->IsBoosterTutorial()) level.FooterSinglePlayer()->Show();  // else the last step brings it
  GameSparksPlayer& player = level.LocalPlayer().Player();
  player.SetLevelAttempt(player.LevelAttempt() + 1);
  Game::Instance().SegmentationManager()->OnLevelAttemptStarted();
  level.BoardView().Show();
}

}  // namespace Corvana::Casual
