/*
 * Makes a pop-up from a named template and keeps what to call once it has gone: Open prepares the
 * instance and shows it, Hide takes it away.
 */
#include "online/social/ModalFacebookConnectBehaviour.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"

namespace Corvana::Casual {

COMPONENT(ModalFacebookConnectBehaviour)

void ModalFacebookConnectBehaviour::Describe(Binder& b) {
  FIELDS(ModalFacebookConnectBehaviour, isSilent);
  OPERATIONS(ModalFacebookConnectBehaviour, Hide);
}

Ref<ModalFacebookConnectBehaviour> ModalFacebookConnectBehaviour::Open(std::string_view templateName,
                                                                       std::function<void()> onClosed) {
  Node& node =
      CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("global", templateName), 2, true);
  Ref<ModalFacebookConnectBehaviour> modal = node.Get<ModalFacebookConnectBehaviour>();
  modal->onClosed = std::move(onClosed);
  // The style has to be settled before Show starts the pop-up.
  if (modal->isSilent) modal->popUp.style.showSound = modal->popUp.style.hideSound = "";
  modal->popUp.Show([modal] { modal->Hide(); });
  return modal;
}

void ModalFacebookConnectBehaviour::Hide() {
  // onClosed runs only when PopUp::Hide returns true; otherwise nobody is told.
  if (popUp.Hide() && onClosed) onClosed();
}

}  // namespace Corvana::Casual
