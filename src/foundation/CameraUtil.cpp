/*
 * Turns the screen's pixels into an orthographic size and a scale for the canvases, both measured
 * against one target area in world units. The shorter overloads of ConfigureCamera fill in what is
 * left out and end in the longest, which picks the leading side and writes the result to the
 * camera. The visible edges are read back only after that, and the perspective camera's angle is
 * computed from those edges, so these steps must keep their order.
 */
#include "foundation/CameraUtil.h"

#include <algorithm>
#include <cmath>

#include "engine/draw/Screen.h"
#include "engine/ui/Canvas.h"

namespace Corvana::Casual {

namespace {

// 1080 by 1920 pixels give 1.78 and count as tall; 1536 by 2048 give 1.33 and don't.
constexpr float kTallScreen = 1.7f;  // height by width

bool IsLandscape(ScreenOrientation orientation) {
  return orientation == ScreenOrientation::LandscapeLeft || orientation == ScreenOrientation::LandscapeRight;
}

}  // namespace

CameraUtil::CameraUtil(float targetWidthWorldUnits, float targetHeightWorldUnits, bool heightIsLeading,
                       CanvasUtil::Canvases uiCanvas)
    : targetWidthWorldUnits(targetWidthWorldUnits),
      targetHeightWorldUnits(targetHeightWorldUnits),
      heightIsLeading(heightIsLeading),
      uiCanvas(std::move(uiCanvas)) {
  logEnabled = false;
}

void CameraUtil::ConfigureCamera() {
  ConfigureCamera(Camera::Main(), ScreenOrientation::Portrait, zoomLandscapeMode, 1);
}

void CameraUtil::ConfigureCamera(Camera* camera, ScreenOrientation screenOrientation, bool landscapeZoomIn,
                                 float scaleFactorShowPercentage) {
  const Vec2 screen = Screen::Size();
  // A desktop's window can be pulled wider than it is high without being turned. Only its height counts then.
  const float width = IsLandscape(screenOrientation) ? screen.x : std::min(screen.x, screen.y);
  ConfigureCamera(camera, screenOrientation, landscapeZoomIn, scaleFactorShowPercentage, screen.y, width);
}

void CameraUtil::ConfigureCamera(Camera* camera, ScreenOrientation screenOrientation, bool landscapeZoomIn,
                                 float scaleFactorShowPercentage, float height, float width) {
  // Stored before the branch, because the fixed height hands this member on when it gives way to
  // the fixed width. A later call without arguments uses it again.
  zoomLandscapeMode = landscapeZoomIn;
  // The pair holds references to the two parameters, which live long enough; temporaries passed
  // here would not.
  const auto [screenWidth, screenHeight] = std::minmax(width, height);
  if (heightIsLeading) {
    ConfigureCameraFixedHeight(screenOrientation, screenWidth, screenHeight, scaleFactorShowPercentage);
  } else {
    ConfigureCameraFixedWidth(screenOrientation, screenWidth, screenHeight, scaleFactorShowPercentage, landscapeZoomIn);
  }
  if (!camera) return;
  camera->orthographicSize = orthographicSize;
  camera->viewport = ViewportRect();
  DetermineScreenBounderies();
  ConfigurePerspectiveCamera();
}

void CameraUtil::ConfigureCameraFixedHeight(ScreenOrientation screenOrientation, float screenWidth, float screenHeight,
                                            float scaleFactorShowPercentage) {
  // With an area of 10 by 15 units on 1000 by 2000 pixels, a fixed height would show only 7.5
  // units of the width. The fixed width shows all 10, and 20 in height.
  if (screenHeight / screenWidth > kTallScreen) {
    return ConfigureCameraFixedWidth(screenOrientation, screenWidth, screenHeight, scaleFactorShowPercentage,
                                     zoomLandscapeMode);
  }
  orthographicSize = targetHeightWorldUnits / 2;
  ScaleCanvases(screenHeight / targetHeightWorldUnits * scaleFactorShowPercentage);
}

void CameraUtil::ConfigureCameraFixedWidth(ScreenOrientation screenOrientation, float screenWidth, float screenHeight,
                                           float scaleFactorShowPercentage, bool landscapeZoomIn) {
  // Half the visible height. For 10 units on 1000 by 2000 pixels it becomes 10 in portrait. In
  // landscape it stays 5, where the short side spans the target width, or becomes 2.5 with the
  // zoom, where the long side does.
  orthographicSize = targetWidthWorldUnits / 2;
  if (!IsLandscape(screenOrientation)) {
    orthographicSize *= screenHeight / screenWidth;
  } else if (landscapeZoomIn) {
    orthographicSize *= screenWidth / screenHeight;
  }
  ScaleCanvases(screenWidth / targetWidthWorldUnits * scaleFactorShowPercentage);
}

void CameraUtil::ScaleCanvases(float pixelsPerWorldUnit) {
  constexpr float kInterfaceUnits = 100;  // in a world unit
  for (const Ref<Node>& canvas : uiCanvas) {
    // A canvas that the scene lacks is an empty entry and is skipped. 150 pixels for a world unit
    // give a factor of 1.5.
    if (canvas) canvas->Get<Canvas>()->SetScaleFactor(pixelsPerWorldUnit / kInterfaceUnits);
  }
}

void CameraUtil::DetermineScreenBounderies() {
  const Camera* camera = Camera::Main();
  // Without a main camera the earlier edges stay in force.
  if (!camera) return;
  const Rect edges = camera->Edges();
  screenBounderyUpperLeft = {edges.x, edges.y + edges.height};
  screenBounderyLowerRight = {edges.x + edges.width, edges.y};
}

Camera* CameraUtil::PerspectiveCamera() const {
  const Node* node = FindSceneNode(nullptr, "Perspective Camera", false);
  return node ? node->Get<Camera>() : nullptr;
}

void CameraUtil::ConfigurePerspectiveCamera() {
  Camera* camera = PerspectiveCamera();
  if (!camera) return;
  // Half the height over the distance to depth 0 is the tangent of half the angle. From z = -10, a
  // height of 20 gives a tangent of 1 and so a right angle in all. The camera must stand at a
  // negative z.
  const float halfHeight = (screenBounderyUpperLeft.y - screenBounderyLowerRight.y) / 2;
  camera->fieldOfView = 2 * std::atan(halfHeight / -camera->Owner().Position().z) / kDegrees;
  camera->viewport = ViewportRect();
}

}  // namespace Corvana::Casual
