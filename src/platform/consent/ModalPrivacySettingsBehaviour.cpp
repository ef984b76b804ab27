#include "platform/consent/ModalPrivacySettingsBehaviour.h"

#include "foundation/AppSettings.h"
#include "platform/consent/Consent.h"
#include "platform/consent/ModalHelpImproveBehaviour.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalPrivacySettingsBehaviour)

namespace {

// A service without an address is a stand-in, of which the game's own policy tells.
void OpenPolicyAt(const std::string& url) {
  url.empty() ? Browser::OpenPage(Browser::Page::PrivacyPolicy) : Browser::Open(url);
}

}  // namespace

void ModalPrivacySettingsBehaviour::Describe(Binder& b) {
  using T = ModalPrivacySettingsBehaviour;
  PrivacyPopUp::Describe(b);
  FIELDS(T, personalizedAds, analytics, btnBack_Text, btnBack_Button, btnAccept_Text, btnAccept_Button,
         listItemRelevantAds, optionPersonalizedAds);
  OPERATIONS(T, ProcessToggleChange, OnClickButtonAccept, OnClickButtonBack, OnClickButtonText2, OnClickButtonText4,
             OnClickButtonText7, OnClickButtonText10);
}

void ModalPrivacySettingsBehaviour::Show(bool withCloseButton) {
  if (!Open(withCloseButton)) return;
  personalizedAds->SetValue(Consent::AllowsPersonalizedAds());
  analytics->SetValue(Consent::AllowsAnalytics());
  ProcessToggleChange();
  const bool systemAsksItself = Game::Instance().AppTrackingTransparencyEngine()->DeviceRequiresAuthorization();
  listItemRelevantAds->SetActive(!systemAsksItself);
  optionPersonalizedAds->SetActive(!systemAsksItself);
}

void ModalPrivacySettingsBehaviour::ProcessToggleChange() {
  const bool allowsAll = personalizedAds->Value() && analytics->Value();
  btnAccept_Button->SetActive(allowsAll);
  btnBack_Text->SetActive(allowsAll);
  btnAccept_Text->SetActive(!allowsAll);
  btnBack_Button->SetActive(!allowsAll);
}

void ModalPrivacySettingsBehaviour::OnClickButtonAccept() {
  if (popUp.Hide()) Consent::Answer(personalizedAds->Value(), analytics->Value());
}

void ModalPrivacySettingsBehaviour::OnClickButtonBack() {
  if (popUp.Hide()) ModalHelpImproveBehaviour::Instance().Show(closeButtonEnabled);
}

void ModalPrivacySettingsBehaviour::OnClickButtonText2() { Browser::OpenPage(Browser::Page::PrivacyPolicy); }
void ModalPrivacySettingsBehaviour::OnClickButtonText4() {
  OpenPolicyAt(AppSettings::Installed().adMediationPrivacyURL);
}
void ModalPrivacySettingsBehaviour::OnClickButtonText7() {
  OpenPolicyAt(AppSettings::Installed().attributionPrivacyURL);
}
void ModalPrivacySettingsBehaviour::OnClickButtonText10() {
  OpenPolicyAt(AppSettings::Installed().analyticsPrivacyURL);
}

}  // namespace Corvana::Casual
