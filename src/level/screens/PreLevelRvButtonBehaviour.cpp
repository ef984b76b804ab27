#include "level/screens/PreLevelRvButtonBehaviour.h"

#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"

namespace Corvana::Casual {

COMPONENT(PreLevelRvButtonBehaviour)

namespace {
constexpr std::string_view kSpecialVideo = "preLevelSpecial";
}

void PreLevelRvButtonBehaviour::Describe(Binder& b) {
  FIELDS(PreLevelRvButtonBehaviour, animator);
  OPERATIONS(PreLevelRvButtonBehaviour, OnClickButton);
}

void PreLevelRvButtonBehaviour::OnClickButton() {
  if (!isVisible) return;
  const bool isAskedFor = Game::Instance().AdManager()->WatchVideo(
      this, {.onRewarded = [this] { OnRewarded(); },
             .onClosed = [] { FirebaseHelper::LogAdWatchEvent(kSpecialVideo, false, "reward"); }});
  if (isAskedFor) FirebaseHelper::LogSpendVirtualCurrencyEvent(1, kSpecialVideo, "ad");
}

void PreLevelRvButtonBehaviour::OnRewarded() {
  FirebaseHelper::LogAdWatchEvent(kSpecialVideo, true, "reward");
  SingularHelper::LogAdReward(kSpecialVideo);
  armRandomSpecialCallback();
}

void PreLevelRvButtonBehaviour::Show() {
  if (!std::exchange(isVisible, true)) animator->Play("Appear");
}

void PreLevelRvButtonBehaviour::Visible() {
  if (!std::exchange(isVisible, true)) animator->Play("Visible");
}

void PreLevelRvButtonBehaviour::Hide() {
  if (std::exchange(isVisible, false)) animator->Play("Disappear");
}

void PreLevelRvButtonBehaviour::Hidden() {
  isVisible = false;
  animator->Play("Hidden");
}

}  // namespace Corvana::Casual
