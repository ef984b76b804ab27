#include "platform/consent/ModalPrivacySettingsBehaviour.h"

#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "platform/consent/Consent.h"
#include "platform/consent/ModalHelpImproveBehaviour.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalPrivacySettingsBehaviour)

namespace {

void ShowStoredChoice(Toggle& toggle, std::string_view key) {
  if (Preferences::HasKey(key)) toggle.SetValue(Preferences::GetInt(key) == 1);
}

// A service without an address is a stand-in, of which the game's own policy tells.
void OpenPolicyAt(const std::string& url) {
  url.empty() ? Browser::OpenPage(Browser::Page::PrivacyPolicy) : Browser::Open(url);
}

}  // namespace

void ModalPrivacySettingsBehaviour::Describe(Binder& b) {
  using T = ModalPrivacySettingsBehaviour;
  PrivacyPopUp::Describe(b);
  b.Field("personalizedAds", &T::personalizedAds);
  b.Field("analytics", &T::analytics);
  b.Field("btnBack_Text", &T::btnBack_Text);
  b.Field("btnBack_Button", &T::btnBack_Button);
  b.Field("btnAccept_Text", &T::btnAccept_Text);
  b.Field("btnAccept_Button", &T::btnAccept_Button);
  b.Field("listItemRelevantAds", &T::listItemRelevantAds);
  b.Field("optionPersonalizedAds", &T::optionPersonalizedAds);
  b.Operation("ProcessToggleChange", &T::ProcessToggleChange);
  b.Operation("OnClickButtonAccept", &T::OnClickButtonAccept);
  b.Operation("OnClickButtonBack", &T::OnClickButtonBack);
  b.Operation("OnClickButtonText2", &T::OnClickButtonText2);
  b.Operation("OnClickButtonText4", &T::OnClickButtonText4);
  b.Operation("OnClickButtonText7", &T::OnClickButtonText7);
  b.Operation("OnClickButtonText10", &T::OnClickButtonText10);
}

void ModalPrivacySettingsBehaviour::Show(bool withCloseButton) {
  if (!Open(withCloseButton)) return;
  ShowStoredChoice(*personalizedAds, Consent::kPersonalizedAdsKey);
  ShowStoredChoice(*analytics, Consent::kAnalyticsKey);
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
