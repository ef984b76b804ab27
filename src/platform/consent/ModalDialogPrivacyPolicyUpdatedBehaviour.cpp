#include "platform/consent/ModalDialogPrivacyPolicyUpdatedBehaviour.h"

#include "config/RemoteConfigPopUps.h"
#include "engine/base/Preferences.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "platform/TextEngine.h"
#include "platform/consent/Consent.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalDialogPrivacyPolicyUpdatedBehaviour)

void ModalDialogPrivacyPolicyUpdatedBehaviour::Describe(Binder& b) {
  FIELDS(ModalDialogPrivacyPolicyUpdatedBehaviour, textUpdate);
  OPERATIONS(ModalDialogPrivacyPolicyUpdatedBehaviour, OnClickButtonOK);
}

bool ModalDialogPrivacyPolicyUpdatedBehaviour::PrivacyPolicyUpdateMustBeConfirmed() {
  const int version = RemoteConfigPrivacyPolicy().version;
  if (version == 0) return false;
  if (Preferences::HasKey(kPrivacyPolicyKey)) return Preferences::GetInt(kPrivacyPolicyKey) < version;
  if (Consent::IsAnsweredInGame()) return true;
  Preferences::SetInt(kPrivacyPolicyKey, version);
  return false;
}

void ModalDialogPrivacyPolicyUpdatedBehaviour::Show() {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", "modalDialog_PrivacyPolicyUpdated");
  if (auto* modal = PopUp::Make<ModalDialogPrivacyPolicyUpdatedBehaviour>(blueprint, 2)) {
    modal->popUp.Show([] { Game::Instance().AndroidHelper()->AskToQuit(); });
  }
}

void ModalDialogPrivacyPolicyUpdatedBehaviour::OnPointerClick(const Pointer& pointer) {
  if (ITextEngine::GetTextEngine(&*textUpdate)->FindClickedLink(pointer.position) == "urlPrivacyPolicy") {
    Browser::OpenPage(Browser::Page::PrivacyPolicy);
  }
}

void ModalDialogPrivacyPolicyUpdatedBehaviour::OnClickButtonOK() {
  if (!popUp.Hide()) return;
  Preferences::SetInt(kPrivacyPolicyKey, RemoteConfigPrivacyPolicy().version);
  Preferences::Flush();
}

}  // namespace Corvana::Casual
