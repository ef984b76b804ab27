// Pools of effects, trails, icons and other nodes that come and go many times a second. A pool has the name of the
// template that it copies; showing a node of it only activates an idle one.
#pragma once

#include <string_view>

#include "foundation/ResourceCache.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class SceneNodeFactory {
 public:
  // Calling it again with a greater number adds nodes; none are ever taken away.
  static void CreatePool(TemplateRef sceneNode, std::string_view blueprint, int initialPoolSize);
  static void GrowPool(std::string_view blueprint, int sizeIncrease);  // does nothing without such a pool
  static int PoolSize(std::string_view blueprint);                     // its idle nodes

  // A node of the pool, active, at the world's origin, unturned and in its natural size. The rest is as its last user
  // left it. Its first Enabled still sees the old place. When all are out, a new copy, which stands nowhere until it is
  // recycled for the first time. Throws MissingError when nobody knows such a template.
  static Node& Spawn(std::string_view blueprint);

  // Deactivates it and ends its steplets and tweens. A node that is idle already stays; one without a pool is
  // destroyed.
  static void Recycle(Node& sceneNode, std::string_view blueprint);
};

}  // namespace Corvana::Casual
