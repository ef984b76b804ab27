// A range of level positions whose versions are loaded and shown together.
#pragma once

#include "engine/scene/Node.h"

namespace Corvana::Casual {

struct LevelSection {
  int sectionID = 0;
  int fromLevel = 0;  // both included
  int toLevel = 0;
  bool levelVersionsLoaded = false;
  bool assetBundleLoaded = false;
  bool visible = false;
  Engine::Ref<Engine::Node> sectionSceneNode = {};

  bool ReadyToDraw() const { return assetBundleLoaded && levelVersionsLoaded; }
};

}  // namespace Corvana::Casual
