#include "platform/consent/ModalHelpImproveBehaviour.h"

#include "platform/consent/Consent.h"
#include "platform/consent/ModalPrivacySettingsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ModalHelpImproveBehaviour)

void ModalHelpImproveBehaviour::Describe(Binder& b) {
  PrivacyPopUp::Describe(b);
  OPERATIONS(ModalHelpImproveBehaviour, OnClickButtonAccept, OnClickButtonSettings);
}

void ModalHelpImproveBehaviour::Show(bool withCloseButton) {
  if (Open(withCloseButton)) Game::Instance().FirebaseEngine()->LogEvent("popup_gdpr_show");
}

void ModalHelpImproveBehaviour::OnClickButtonAccept() {
  if (popUp.Hide()) Consent::Answer(true, true);
}

void ModalHelpImproveBehaviour::OnClickButtonSettings() {
  if (popUp.Hide()) ModalPrivacySettingsBehaviour::Instance().Show(closeButtonEnabled);
}

}  // namespace Corvana::Casual
