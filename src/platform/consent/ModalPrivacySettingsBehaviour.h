#pragma once

#include "engine/ui/Toggle.h"
#include "platform/consent/PrivacyPopUp.h"

namespace Corvana::Casual {

// A switch each for personalised advertising and for analytics, and the ways to everybody's privacy policies.
class ModalPrivacySettingsBehaviour : public PrivacyPopUp {
 public:
  static ModalPrivacySettingsBehaviour& Instance() {
    return Kept<ModalPrivacySettingsBehaviour>("modalPrivacySettings");
  }
  void Show(bool withCloseButton);

  void ProcessToggleChange();
  void OnClickButtonAccept();
  void OnClickButtonBack();
  void OnClickButtonText2();   // the policy of the game,
  void OnClickButtonText4();   // of the ad mediation,
  void OnClickButtonText7();   // of attribution
  void OnClickButtonText10();  // and of analytics
  static void Describe(Binder& b);

 private:
  Ref<Toggle> personalizedAds, analytics;
  Ref<Node> btnBack_Text, btnBack_Button, btnAccept_Text, btnAccept_Button;
  Ref<Node> listItemRelevantAds, optionPersonalizedAds;
};

}  // namespace Corvana::Casual
