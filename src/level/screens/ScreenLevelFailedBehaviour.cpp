#include "level/screens/ScreenLevelFailedBehaviour.h"

#include "config/SegmentationManager.h"
#include "data/levels/LevelAttemptCounter.h"
#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/ScreenOutOfLivesBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ScreenLevelFailedBehaviour)

namespace {

void CountNewAttempt(int position) {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  LevelAttemptCounter::AddAttempt(position);
  FirebaseHelper::LogLevelStartEvent(position);
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, player.HasUnlimitedEnergy() ? "unlimitedEnergy" : "levelStart",
                                               "energy", {.level = position});
  SingularHelper::LogSpentCreditsEvent("energy", 1, player.Lives().CurrentLives());
}

}  // namespace

void ScreenLevelFailedBehaviour::Describe(Binder& b) {
  b.Field("title", &ScreenLevelFailedBehaviour::title);
  b.Field("star1", &ScreenLevelFailedBehaviour::star1);
  b.Field("star2", &ScreenLevelFailedBehaviour::star2);
  b.Field("star3", &ScreenLevelFailedBehaviour::star3);
  b.Field("objective", &ScreenLevelFailedBehaviour::objective);
  b.Field("buttonHome", &ScreenLevelFailedBehaviour::buttonHome);
  b.Field("pleaseWait", &ScreenLevelFailedBehaviour::pleaseWait);
  b.Operation("OnClickButtonPlay", &ScreenLevelFailedBehaviour::OnClickButtonPlay);
  b.Operation("OnClickButtonLeft", &ScreenLevelFailedBehaviour::OnClickButtonLeft);
}

void ScreenLevelFailedBehaviour::Show() {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  title->text = Game::Instance().LocalizationEngine()->Get("level") + " " + std::to_string(level.LevelPosition());
  objective->Show(*level.LevelVersion());
  buttonHome->SetActive(level.LevelPosition() != 1);  // a new player tries once more
  if (!std::exchange(isCounted, true)) Game::Instance().SegmentationManager()->OnLevelAttemptFinished(false);
  if (!popUp.Show([this] { OnClickButtonLeft(); })) return;
  popUp.Run(ShowStars());
  popUp.Run(Game::Instance().AdManager()->ShowInterstitialIfDue({.pleaseWait = pleaseWait, .waitSeconds = 3}));
}

// The first star is a consolation.
Steplet ScreenLevelFailedBehaviour::ShowStars() {
  co_await Seconds(0.25);
  const int stars = Game::Instance().LevelPlay()->CurrentStarsUnlocked();
  star1->AppearFull();
  stars >= 2 ? star2->AppearFull() : star2->AppearEmpty();
  stars >= 3 ? star3->AppearFull() : star3->AppearEmpty();
}

void ScreenLevelFailedBehaviour::OnClickButtonPlay() {
  if (ScreenOutOfLivesBehaviour::MayPlay()) return LeaveLevel(true);
  if (popUp.Hide()) ScreenOutOfLivesBehaviour::Open(WhileAlive(this, &ScreenLevelFailedBehaviour::Show));
}

void ScreenLevelFailedBehaviour::OnClickButtonLeft() { LeaveLevel(false); }

// The screen stays in sight while the loading screen covers it: nobody wants to see the lost board again.
void ScreenLevelFailedBehaviour::LeaveLevel(bool isReloading) {
  if (!popUp.Leave()) return;
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (isReloading) CountNewAttempt(level.LevelPosition());
  level.Loader().isReloading = isReloading;
  level.Loader().Unload();
}

}  // namespace Corvana::Casual
