#include "foundation/StagioBase.h"

#include "engine/scene/Scene.h"

namespace Corvana::Casual {

Node* StagioBase::FindSceneNode(const Node* node, std::string_view nameToFind, bool searchInChildren,
                                bool searchOnlyActive) {
  if (!searchInChildren) return Scene::Find(nameToFind);
  return node ? node->FindBelow(nameToFind, searchOnlyActive) : nullptr;
}

}  // namespace Corvana::Casual
