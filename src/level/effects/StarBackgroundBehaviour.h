#pragma once

#include "engine/motion/Tween.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A starry sky that turns, almost too slowly to be seen.
class StarBackgroundBehaviour : public StagioBaseComponent {
 public:
  void Rotate();
  void Pause() { rotation.Cancel(); }

  void Enabled() { Rotate(); }
  static void Describe(Binder& b);

 private:
  Ref<Node> baseSceneNode;
  Tween rotation;
};

}  // namespace Corvana::Casual
