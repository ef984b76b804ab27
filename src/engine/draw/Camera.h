// An eye on the world: it stands at its node and looks along the node's forward axis.
#pragma once

#include "engine/draw/View.h"
#include "engine/scene/Component.h"

namespace Corvana::Engine {

class Camera : public Component {
 public:
  bool isPerspective = false;
  float orthographicSize = 6.4f;  // half the height of what it sees, in world units
  float fieldOfView = 60;         // from the lower to the upper edge, in degrees; only in perspective
  Rect viewport{0, 0, 1, 1};      // the part of the screen that it fills

  View Sight() const;

  // Points on the screen are pixels from its lower left corner, as touches are.
  Vec2 ToScreen(Vec3 world) const;
  Vec3 ToWorld(Vec2 pixels, float depth = 0) const;                   // the point there whose z is `depth`
  Rect Edges(float depth = 0) const { return Sight().Edges(depth); }  // the visible part of the world

  // The one that draws the scene: of those that are enabled and not in perspective, the first. None if there is none.
  static Camera* Main();

  void Enabled();
  void Disabled();
  static void Describe(Binder& b);
};

}  // namespace Corvana::Engine
