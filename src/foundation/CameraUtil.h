// Fits the play area, 7.2 by 12.8 world units, into any screen, and the interface with it. A screen that is taller than
// the play area shows its whole width and more above and below; any other shows its whole height and more at the sides.
#pragma once

#include "engine/draw/Camera.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class CameraUtil : public StagioBase {
 public:
  CameraUtil();
  void ConfigureCamera();  // cameras and canvases; at start, and whenever one of them or the screen has changed
  void DetermineScreenBounderies();
  void ConfigurePerspectiveCamera();

  Camera* PerspectiveCamera() const;  // the one that looks at the home world; it sees as much of it at depth 0
  float CameraSize() const { return orthographicSize; }                     // half the visible height, in world units
  Vec2 ScreenBounderyUpperLeft() const { return screenBounderyUpperLeft; }  // in the world
  Vec2 ScreenBounderyLowerRight() const { return screenBounderyLowerRight; }

 private:
  float orthographicSize = 0;
  Vec2 screenBounderyUpperLeft, screenBounderyLowerRight;
};

}  // namespace Corvana::Casual
