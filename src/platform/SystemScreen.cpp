#include "platform/SystemScreen.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/ModalMessageBehaviour.h"
#include "platform/ModalNoticeBehaviour.h"

namespace Corvana::Casual {

Node& SystemScreen::MakeNode(std::string_view templateName) {
  return CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("global", templateName), 2);
}

void SystemScreen::LateUpdate() {
  const Node& front = *Owner().Parent()->Children().back();
  const bool mayCoverIt =
      front.Get<SystemScreen>() || front.Get<ModalMessageBehaviour>() || front.Get<ModalNoticeBehaviour>();
  if (!mayCoverIt) Owner().ToFront();
}

}  // namespace Corvana::Casual
