/*
 * Starts an operator's scene: after the base set-up it loads the developers' bundle, waits for the
 * connection manager, holds the connection and only then creates the configured screen, which can
 * thus rely on all of them.
 */
#include "devtools/operators/OperatorScene.h"

#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "online/HeldConnection.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {

COMPONENT(OperatorScene)

void OperatorScene::Describe(Binder& b) { FIELDS(OperatorScene, screen); }

void OperatorScene::Update() { Game::Instance().Update(); }

Steplet OperatorScene::StartUp() {
  co_await Initialize();
  bundle.emplace("developer");
  co_await bundle->UntilLoaded();
  co_await Until([] { return Game::Instance().NakamaManager()->IsInitialized(); });
  connection = HoldConnection();
  CanvasUtil::InstantiateSceneNode(bundle->Load<Template>(screen), 1, true);
}

}  // namespace Corvana::Casual
