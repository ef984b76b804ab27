#pragma once

#include "engine/ui/Pointers.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Has the player confirm a privacy policy that is newer than the last one confirmed.
class ModalDialogPrivacyPolicyUpdatedBehaviour : public StagioBaseComponent, public PressHandler {
 public:
  static constexpr std::string_view kPrivacyPolicyKey = "privacyPolicyVersion";

  // Ask before a new player answers the consent pop-up: that answer is about the current policy, which is noted here.
  static bool PrivacyPolicyUpdateMustBeConfirmed();
  static void Show();

  void OnPointerClick(const Pointer& pointer) override;
  void OnClickButtonOK();
  static void Describe(Binder& b);

 private:
  Ref<Node> textUpdate;
  PopUp popUp{*this, {.showSound = "", .hideSound = "", .afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
