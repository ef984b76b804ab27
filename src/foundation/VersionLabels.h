// Two places where a screen could show the game's version. Players see neither.
#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Hidden from the start. Once somebody activates it, it stays in front of its siblings.
class VersionBehaviour : public StagioBaseComponent {
 public:
  void Created() { Owner().SetActive(false); }
  void Update() { Owner().ToFront(); }
};

// Empties the label on its node.
class VersionNumberBehaviour : public StagioBaseComponent {
 public:
  void Started();
};

}  // namespace Corvana::Casual
