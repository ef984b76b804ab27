#include "level/ModalLevelMissingBehaviour.h"

#include "engine/scene/Names.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(ModalLevelMissingBehaviour)

void ModalLevelMissingBehaviour::Describe(Binder& b) {
  b.Field("animator", &ModalLevelMissingBehaviour::animator);
  b.Operation("OnClickButtonClose", &ModalLevelMissingBehaviour::OnClickButtonClose);
}

void ModalLevelMissingBehaviour::Open() {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", "modalLevelMissing");
  auto& modal = *CanvasUtil::InstantiateSceneNode(blueprint, 2).Get<ModalLevelMissingBehaviour>();
  modal.popUp.Show([&modal] { modal.OnClickButtonClose(); });
  modal.animator->Play("Appear");
}

void ModalLevelMissingBehaviour::OnClickButtonClose() {
  if (!popUp.IsVisible()) return;
  popUp.Hide();
  Owner().Destroy();
  Game::Instance().LevelPlay()->Loader().Unload();
}

}  // namespace Corvana::Casual
