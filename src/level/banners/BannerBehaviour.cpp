#include "level/banners/BannerBehaviour.h"

#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

namespace {
constexpr double kSecondsBeforeTaps = 0.4;  // the last tap of the game isn't meant for the banner
constexpr double kSecondsToRead = 1.7;
}  // namespace

void BannerBehaviour::Describe(Binder& b) { b.Field("animator", &BannerBehaviour::animator); }

void BannerBehaviour::Appear() {
  Owner().ToFront();
  animator->Play("Appear");
  Game::Instance().LevelPlay()->PlaySound("sfx-woosh-in");
  delayedHideRoutine = StartSteplet(DelayedHide());
}

Steplet BannerBehaviour::DelayedHide() {
  co_await Seconds(kSecondsBeforeTaps);
  bannerIsVisible = true;
  co_await Seconds(kSecondsToRead);
  co_await Until([] { return !Game::Instance().ModalIsVisible(); });
  Leave();
}

void BannerBehaviour::Update() {
  const bool isTapped = PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began;
  if (!bannerIsVisible || !isTapped || Game::Instance().ModalIsVisible()) return;
  delayedHideRoutine.Stop();
  Leave();
}

void BannerBehaviour::Leave() {
  bannerIsVisible = false;
  OnLeaving();
  animator->Play("Disappear");
  Game::Instance().LevelPlay()->PlaySound("sfx-woosh-out");
  StartSteplet(GoOn());
}

}  // namespace Corvana::Casual
