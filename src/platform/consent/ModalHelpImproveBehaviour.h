#pragma once

#include "platform/consent/PrivacyPopUp.h"

namespace Corvana::Casual {

// Asks a new player for personalised advertising and analytics together, or leads to the privacy settings.
class ModalHelpImproveBehaviour : public PrivacyPopUp {
 public:
  static ModalHelpImproveBehaviour& Instance() { return Kept<ModalHelpImproveBehaviour>("modalHelpImprove"); }
  void Show(bool withCloseButton);

  void OnClickButtonAccept();
  void OnClickButtonSettings();
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
