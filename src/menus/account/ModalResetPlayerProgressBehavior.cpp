#include "menus/account/ModalResetPlayerProgressBehavior.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "menus/account/PlayerWipe.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

namespace {

template <class Modal>
Modal* MakeResetModal(std::string_view templateName) {
  return PopUp::Make<Modal>(AssetBundleManager::LoadAsset<Template>("global", templateName), 1, true);
}

}  // namespace

// --- The question

COMPONENT(ModalResetPlayerProgressBehavior)

void ModalResetPlayerProgressBehavior::Describe(Binder& b) {
  FIELDS(ModalResetPlayerProgressBehavior, textMessage);
  OPERATIONS(ModalResetPlayerProgressBehavior, OnClickButtonReset, OnClickButtonNotNow, OnClickButtonCancel);
}

void ModalResetPlayerProgressBehavior::Open(Offer offer) {
  auto* modal = MakeResetModal<ModalResetPlayerProgressBehavior>("modalResetPlayerProgress");
  if (!modal) return;
  modal->textMessage->text = EscapeMarkup(offer.message);
  modal->offer = std::move(offer);
  modal->popUp.Show([modal] { modal->OnClickButtonNotNow(); });
}

std::shared_ptr<Loading> ModalResetPlayerProgressBehavior::Cover() {
  auto loading = std::make_shared<Loading>();
  loading->DisableGauge();
  loading->ShowInstantly();
  return loading;
}

void ModalResetPlayerProgressBehavior::Close() {
  if (popUp.Hide() && offer.whenClosed) offer.whenClosed();
}

void ModalResetPlayerProgressBehavior::OnClickButtonReset() {
  if (!popUp.IsVisible()) return;
  FirebaseHelper::LogResetProgress("reset");
  Reset();
  Close();
}

void ModalResetPlayerProgressBehavior::Reset(std::function<void()> whenEnded) {
  Game::Instance().Loading.Install(Cover());
  PlayerWipe::Perform([whenEnded = std::move(whenEnded)](bool isWiped) {
    Loading::HideCurrent();
    if (whenEnded) whenEnded();
    isWiped ? ModalResetPlayerProgressCompleteBehavior::Open() : PlayerWipe::TellOfFailure();
  });
}

void ModalResetPlayerProgressBehavior::OnClickButtonNotNow() {
  if (!popUp.IsVisible()) return;
  FirebaseHelper::LogResetProgress("not-now");
  Close();
}

void ModalResetPlayerProgressBehavior::OnClickButtonCancel() {
  if (!popUp.IsVisible()) return;
  FirebaseHelper::LogResetProgress("cancel");
  if (offer.withdraw) offer.withdraw();
  popUp.Run(CloseAfterCancel());
}

Steplet ModalResetPlayerProgressBehavior::CloseAfterCancel() {
  const auto loading = Cover();
  co_await Seconds(3);
  loading->Hide();
  Close();
}

// --- The end

COMPONENT(ModalResetPlayerProgressCompleteBehavior)

void ModalResetPlayerProgressCompleteBehavior::Describe(Binder& b) {
  OPERATIONS(ModalResetPlayerProgressCompleteBehavior, OnClickButtonHow);
}

void ModalResetPlayerProgressCompleteBehavior::Open() {
  auto* modal = MakeResetModal<ModalResetPlayerProgressCompleteBehavior>("modalResetPlayerProgressComplete");
  if (modal) modal->popUp.Show([] {});
}

void ModalResetPlayerProgressCompleteBehavior::OnClickButtonHow() { Browser::OpenPage(Browser::Page::AfterReset); }

}  // namespace Corvana::Casual
