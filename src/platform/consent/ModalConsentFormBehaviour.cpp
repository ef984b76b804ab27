#include "platform/consent/ModalConsentFormBehaviour.h"

#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalConsentFormBehaviour)

void ModalConsentFormBehaviour::Describe(Binder& b) {
  OPERATIONS(ModalConsentFormBehaviour, OnClickButtonAccept, OnClickButtonRefuse, OnClickButtonPolicy);
}

void ModalConsentFormBehaviour::Open(std::function<void(bool)> onAnswered) {
  auto& form = Make<ModalConsentFormBehaviour>("modalConsentForm");
  form.onAnswered = std::move(onAnswered);
  form.popUp.style.showSound = "";  // it may come before the game's sounds are loaded
  form.popUp.Show([] {});
}

void ModalConsentFormBehaviour::OnClickButtonPolicy() { Browser::OpenPage(Browser::Page::PrivacyPolicy); }

void ModalConsentFormBehaviour::Answer(bool isGiven) {
  if (popUp.Hide()) onAnswered(isGiven);
}

}  // namespace Corvana::Casual
