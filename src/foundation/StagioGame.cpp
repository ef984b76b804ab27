#include "foundation/StagioGame.h"

#include "engine/scene/Scene.h"

namespace Corvana::Casual {

Node& StagioGame::Cache() {
  static Ref<Node> cache;
  if (!cache) {
    cache = &Node::Make("Cache");
    Scene::KeepAcrossScenes(*cache);
  }
  return *cache;
}

}  // namespace Corvana::Casual
