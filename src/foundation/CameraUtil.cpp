#include "foundation/CameraUtil.h"

#include <cmath>

#include "engine/draw/Screen.h"
#include "engine/ui/Canvas.h"
#include "foundation/AppSettings.h"
#include "foundation/CanvasUtil.h"

namespace Corvana::Casual {

namespace {

constexpr float kTallScreen = 1.7f;  // height by width

}  // namespace

CameraUtil::CameraUtil() { logEnabled = false; }

void CameraUtil::ConfigureCamera() {
  const Vec2 screen = Screen::Size();
  const float ratio = screen.y / screen.x;
  orthographicSize = ratio > kTallScreen ? AppSettings::kScreenTargetWidthWorldUnits / 2 * ratio
                                         : AppSettings::kScreenTargetHeightWorldUnits / 2;
  for (int i = 0; i < CanvasUtil::kCanvases; ++i) {
    constexpr float kInterfaceUnits = 100;  // in a world unit
    if (Canvas* canvas = Canvas::Find(i)) canvas->SetScaleFactor(screen.y / (2 * orthographicSize * kInterfaceUnits));
  }
  if (Camera* camera = Camera::Main()) {
    camera->orthographicSize = orthographicSize;
    camera->viewport = {0, 0, 1, 1};
    DetermineScreenBounderies();
    ConfigurePerspectiveCamera();
  }
}

void CameraUtil::DetermineScreenBounderies() {
  const Camera* camera = Camera::Main();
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
  const float halfHeight = (screenBounderyUpperLeft.y - screenBounderyLowerRight.y) / 2;
  camera->fieldOfView = 2 * std::atan(halfHeight / -camera->Owner().Position().z) / kDegrees;
  camera->viewport = {0, 0, 1, 1};
}

}  // namespace Corvana::Casual
