#include "foundation/StagioGame.h"

#include "engine/scene/Scene.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

Node& StagioGame::Cache() {
  struct CacheNode : Ref<Node> {};
  Ref<Node>& cache = Game::Instance().Owned<CacheNode>();
  if (!cache) {
    cache = &Node::Make("Cache");
    Scene::KeepAcrossScenes(*cache);
  }
  return *cache;
}

}  // namespace Corvana::Casual
