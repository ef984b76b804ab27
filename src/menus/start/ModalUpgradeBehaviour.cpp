#include "menus/start/ModalUpgradeBehaviour.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalUpgradeBehaviour)

void ModalUpgradeBehaviour::Describe(Binder& b) { OPERATIONS(ModalUpgradeBehaviour, OnClickButtonUpgrade); }

void ModalUpgradeBehaviour::Open() {
  constexpr std::string_view kName = "modalUpgradeMessage";
  if (Node* open = StagioBase::FindSceneNode(nullptr, kName, false)) return open->ToFront();
  Node& node = CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("global", kName), 2);
  CanvasUtil::FixName(node);
  node.Get<ModalUpgradeBehaviour>()->popUp.Show();
}

void ModalUpgradeBehaviour::OnClickButtonUpgrade() { Browser::OpenStorePage(); }

}  // namespace Corvana::Casual
