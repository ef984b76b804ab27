#include "level/banners/BannerBehaviour.h"

#include "foundation/Game.h"
#include "foundation/PlayerInput.h"

namespace Corvana::Casual {

namespace {
constexpr double kSecondsBeforeTaps = 0.4;  // the last tap of the game isn't meant for the banner
constexpr double kSecondsToRead = 1.7;
}  // namespace

void BannerBehaviour::Appear() {
  if (popUp.Show()) popUp.Run(DelayedHide());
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
  Leave();
}

void BannerBehaviour::Leave() {
  bannerIsVisible = false;
  if (popUp.Hide()) StartSteplet(GoOn());
}

}  // namespace Corvana::Casual
