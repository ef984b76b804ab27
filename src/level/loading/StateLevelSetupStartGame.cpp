#include "level/loading/StateLevelSetupStartGame.h"

#include "config/SegmentationManager.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/banners/BannerObjectiveBehaviour.h"
#include "level/duel/Duel.h"
#include "level/duel/Header2Behaviour.h"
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
  } else if (ingameUIVisible && !gameIsStarted && Time::FixedIsPast(startTimeStamp + 0.7)) {
    gameIsStarted = true;
    LevelPlay& level = *Game::Instance().LevelPlay();
    level.Duel() ? StartDuel() : level.screens.bannerObjective->Show();
  }
}

// As the banner of other levels does it: a tap that was meant for the screen before is no move.
void StateLevelSetupStartGame::StartDuel() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.Board().AddLock();
  level.StartGame();
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(0.15), [&level] { level.Board().RemoveLock(); });
}

void StateLevelSetupStartGame::ShowLevel() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.Duel() ? level.Duel()->screens.header->Show() : ShowSinglePlayerInterface();
  GameSparksPlayer& player = level.LocalPlayer().Player();
  player.SetLevelAttempt(player.LevelAttempt() + 1);
  Game::Instance().SegmentationManager()->OnLevelAttemptStarted();
  level.BoardView().Show();
}

void StateLevelSetupStartGame::ShowSinglePlayerInterface() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.HeaderSinglePlayer()->Show();
  const Tutorial* step = level.CurrentTutorial();
  if (!step || step->IsBoosterTutorial()) level.FooterSinglePlayer()->Show();  // else the last step brings it
}

}  // namespace Corvana::Casual
