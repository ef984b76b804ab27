#include "wallet/ModalDialogNoMoreRvBehaviour.h"

#include "foundation/Game.h"
#include "platform/ads/AdManager.h"

namespace Corvana::Casual {

COMPONENT(ModalDialogNoMoreRvBehaviour)

void ModalDialogNoMoreRvBehaviour::Describe(Binder& b) {
  FIELDS(ModalDialogNoMoreRvBehaviour, countdown, description, refreshButton, confirmButton, refreshIcon,
         refreshLoading);
  OPERATIONS(ModalDialogNoMoreRvBehaviour, OnClickRefresh, OnClickButtonQuit);
}

void ModalDialogNoMoreRvBehaviour::Show(std::function<void()> callback) {
  delayedCallback.Stop();
  refresh.Stop();
  lastCallback = std::move(callback);
  popUp.Show([this] { OnClickButtonQuit(); });
  Setup();
}

void ModalDialogNoMoreRvBehaviour::Setup() {
  const bool isLoaded = Game::Instance().AdManager()->RewardedVideoIsAvailable();
  const char* reason = isLoaded ? "noMoreAds_description" : "noMoreAds_notLoaded";
  description->text = Game::Instance().LocalizationEngine()->Get(reason) + (isLoaded ? " ❤" : "");
  confirmButton->SetActive(isLoaded);
  countdown->Owner().SetActive(isLoaded);
  refreshButton->Owner().SetActive(!isLoaded);
  SetRefreshing(false);
  if (isLoaded) countdown->Configure(Game::Instance().AdManager()->CapEndsAt(CappedVideo::Character), nullptr, true);
}

void ModalDialogNoMoreRvBehaviour::SetRefreshing(bool isRefreshing) {
  refreshButton->SetInteractable(!isRefreshing);
  refreshIcon->SetActive(!isRefreshing);
  refreshLoading->SetActive(isRefreshing);
}

void ModalDialogNoMoreRvBehaviour::OnClickRefresh() {
  refresh.Stop();
  refresh = StartSteplet(DelayRefresh());
}

Steplet ModalDialogNoMoreRvBehaviour::DelayRefresh() {
  SetRefreshing(true);
  co_await Seconds(2);
  SetRefreshing(false);
  if (Game::Instance().AdManager()->RewardedVideoIsAvailable() && popUp.HideInstantly()) {
    delayedCallback = StartSteplet(DelayedCallback());
  }
}

Steplet ModalDialogNoMoreRvBehaviour::DelayedCallback() {
  co_await Seconds(0.3);
  if (const auto callback = lastCallback) callback();
}

}  // namespace Corvana::Casual
