#include "platform/consent/PrivacyPopUp.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"

namespace Corvana::Casual {

void PrivacyPopUp::Describe(Binder& b) {
  FIELDS(PrivacyPopUp, buttonCloseModal);
  OPERATIONS(PrivacyPopUp, OnClickButtonClose);
}

Node& PrivacyPopUp::MakeNode(std::string_view templateName) {
  return CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("global", templateName), 2);
}

bool PrivacyPopUp::Open(bool withCloseButton) {
  if (popUp.IsVisible()) return false;
  closeButtonEnabled = withCloseButton;
  buttonCloseModal->SetActive(withCloseButton);
  return popUp.Show(withCloseButton ? std::function<void()>([this] { Hide(); }) : nullptr);
}

}  // namespace Corvana::Casual
