// The root of the game's plain objects: managers, models, readers. Scene components have StagioBaseComponent. Both can
// own callbacks (WhileAlive) and be held by a Ref.
#pragma once

#include <string_view>

#include "engine/base/Callback.h"
#include "engine/scene/Node.h"

namespace Corvana::Casual {

// The game speaks of nodes, sprites and tweens all the time, and so it knows the engine's names as its own.
using namespace Corvana::Engine;

enum class LogLevel { Debug, Warning, Error };

class StagioBase : public Trackable {
 public:
  bool logEnabled = true;
  LogLevel logLevel = LogLevel::Debug;

  // Below `node` (never the node itself), children before later siblings; or, without `searchInChildren`, the first
  // active node of that name anywhere.
  static Node* FindSceneNode(const Node* node, std::string_view nameToFind, bool searchInChildren,
                             bool searchOnlyActive = false);
};

}  // namespace Corvana::Casual
