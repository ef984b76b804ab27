// Makes a node of the world something that a finger can point at: board squares, a planet. It gets no events; who
// wants to know asks what lies under a point.
#pragma once

#include "engine/scene/Component.h"

namespace Corvana::Engine {

class Collider : public Component {
 public:
  int layer = 0;    // 8: the squares of the board
  Vec2 size{1, 1};  // in the node's own space, about its centre
  bool isRound = false;

  // The foremost one of the layer that the camera sees at that point of the screen; none if there is none. Without a
  // camera it is the main one.
  static Node* Under(Vec2 pixels, int layer, const class Camera* camera = nullptr);

  void Enabled();
  void Disabled();
  static void Describe(Binder& b);

 private:
  bool Covers(Vec2 pixels, const Camera& camera) const;
};

}  // namespace Corvana::Engine
