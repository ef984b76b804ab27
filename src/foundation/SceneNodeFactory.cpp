#include "foundation/SceneNodeFactory.h"

#include <algorithm>
#include <map>

#include "engine/scene/Scene.h"
#include "foundation/Game.h"
#include "foundation/StagioGame.h"

namespace Corvana::Casual {

namespace {

// First in, first out, in one block of memory that stays.
class IdleNodes {
 public:
  int Count() const { return static_cast<int>(nodes.size() - first); }
  bool Has(const Node& node) const { return std::find(nodes.begin() + first, nodes.end(), &node) != nodes.end(); }
  void Add(Node& node) {
    if (first > 0 && nodes.size() == nodes.capacity()) {
      nodes.erase(nodes.begin(), nodes.begin() + first);
      first = 0;
    }
    nodes.emplace_back(&node);
  }
  Node* Take() {  // passes over those that were destroyed
    while (Count() > 0) {
      if (Node* node = nodes[first++].Get()) return node;
    }
    return nullptr;
  }

 private:
  std::vector<Ref<Node>> nodes;
  ptrdiff_t first = 0;
};

struct Pool {
  Ref<Node> container;
  IdleNodes idle;
};

struct NodePools {
  std::map<std::string, Pool, std::less<>> byBlueprint;
  Ref<Node> container;
};
auto& Pools() { return Game::Instance().Owned<NodePools>().byBlueprint; }

Node& PoolContainer() {
  Ref<Node>& poolContainer = Game::Instance().Owned<NodePools>().container;
  if (!poolContainer) poolContainer = &Node::Make("SceneNodeFactory", &StagioGame::Cache());
  return *poolContainer;
}

Pool* FindPool(std::string_view blueprint) {
  const auto found = Pools().find(blueprint);
  return found == Pools().end() ? nullptr : &found->second;
}

Node& Copy(std::string_view blueprint) {
  const auto original = ResourceCache::GetResource<TemplateRef>(blueprint);
  if (!original) throw MissingError("no template " + std::string(blueprint) + " to copy");
  return original->Make();
}

}  // namespace

void SceneNodeFactory::CreatePool(TemplateRef sceneNode, std::string_view blueprint, int initialPoolSize) {
  if (!FindPool(blueprint)) {
    // Not the template's own name, so that nobody who looks for a node of it finds the pool.
    Node& container = Node::Make(std::string(blueprint) + " (pool)", &PoolContainer());
    Pools().emplace(blueprint, Pool{&container, {}});
    ResourceCache::AddResource(blueprint, std::move(sceneNode), "SceneNodeFactory");
  }
  GrowPool(blueprint, initialPoolSize - PoolSize(blueprint));
}

void SceneNodeFactory::GrowPool(std::string_view blueprint, int sizeIncrease) {
  if (!FindPool(blueprint)) return;
  for (int i = 0; i < sizeIncrease; ++i) Recycle(Copy(blueprint), blueprint);
}

int SceneNodeFactory::PoolSize(std::string_view blueprint) {
  const Pool* pool = FindPool(blueprint);
  return pool ? pool->idle.Count() : 0;
}

Node& SceneNodeFactory::Spawn(std::string_view blueprint) {
  Pool* pool = FindPool(blueprint);
  Node* node = pool ? pool->idle.Take() : nullptr;
  if (!node) return Copy(blueprint);
  node->SetActive(true);
  node->SetWorldPosition({});
  node->SetWorldRotation({});
  node->SetScale(1);
  return *node;
}

void SceneNodeFactory::Recycle(Node& sceneNode, std::string_view blueprint) {
  Pool* pool = FindPool(blueprint);
  if (!pool) return sceneNode.Destroy();
  if (pool->idle.Has(sceneNode)) return;
  sceneNode.SetActive(false);
  sceneNode.StopTweens();
  sceneNode.SetParent(pool->container.Get());
  pool->idle.Add(sceneNode);
}

}  // namespace Corvana::Casual
