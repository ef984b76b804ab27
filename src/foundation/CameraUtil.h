// Fits the play area into any screen, and the interface with it. With the height leading, as the game has it, a tall
// screen shows the area's whole width and more above and below; any other shows its whole height and more at the sides.
#pragma once

#include "engine/draw/Camera.h"
#include "foundation/CanvasUtil.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

enum class ScreenOrientation { Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight };

class CameraUtil : public StagioBase {
 public:
  CameraUtil(float targetWidthWorldUnits, float targetHeightWorldUnits, bool heightIsLeading,
             CanvasUtil::Canvases uiCanvas);
  void SetCanvas(CanvasUtil::Canvases newUiCanvas) { uiCanvas = std::move(newUiCanvas); }

  // Cameras and canvases: at start, and whenever one of them or the screen has changed. The percentage scales the
  // interface alone; 1 makes it agree with the world.
  void ConfigureCamera();
  void ConfigureCamera(Camera* camera, ScreenOrientation screenOrientation, bool landscapeZoomIn,
                       float scaleFactorShowPercentage);
  void ConfigureCamera(Camera* camera, ScreenOrientation screenOrientation, bool landscapeZoomIn,
                       float scaleFactorShowPercentage, float height, float width);

  // The steps of that. `screenWidth` is the screen's shorter side in pixels, however it is held.
  void ConfigureCameraFixedHeight(ScreenOrientation screenOrientation, float screenWidth, float screenHeight,
                                  float scaleFactorShowPercentage);
  void ConfigureCameraFixedWidth(ScreenOrientation screenOrientation, float screenWidth, float screenHeight,
                                 float scaleFactorShowPercentage, bool landscapeZoomIn);
  void DetermineScreenBounderies();
  void ConfigurePerspectiveCamera();

  Camera* PerspectiveCamera() const;  // the one that looks at the home world; it sees as much of it at depth 0
  float CameraSize() const { return orthographicSize; }  // half the visible height, in world units
  static Rect ViewportRect() { return {0, 0, 1, 1}; }
  Vec2 ScreenBounderyUpperLeft() const { return screenBounderyUpperLeft; }  // in the world
  Vec2 ScreenBounderyLowerRight() const { return screenBounderyLowerRight; }

 private:
  void ScaleCanvases(float pixelsPerWorldUnit);

  float targetWidthWorldUnits, targetHeightWorldUnits;
  bool heightIsLeading;
  CanvasUtil::Canvases uiCanvas;
  float orthographicSize = 0;
  bool zoomLandscapeMode = false;
  Vec2 screenBounderyUpperLeft, screenBounderyLowerRight;
};

}  // namespace Corvana::Casual
