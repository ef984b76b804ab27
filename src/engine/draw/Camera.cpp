/*
 * Turns a camera's node, lens and viewport into a View, through which points pass between world
 * and screen. Enabled and Disabled keep the list that Main searches.
 */
#include "engine/draw/Camera.h"

#include <cmath>
#include <vector>

#include "engine/draw/Screen.h"
#include "engine/scene/Node.h"

namespace Corvana::Engine {

COMPONENT(Camera)

namespace {

std::vector<Ref<Camera>> cameras;  // the enabled ones, in that order

}  // namespace

void Camera::Describe(Binder& b) {
  b.Field("perspective", &Camera::isPerspective);
  FIELDS(Camera, orthographicSize, fieldOfView);
}

View Camera::Sight() const {
  View view;
  view.eye = Owner().World();
  view.isPerspective = isPerspective;
  // In perspective this is half the height seen at distance 1: 60 degrees give tan(30°), about
  // 0.577.
  view.halfHeight = isPerspective ? std::tan(fieldOfView * kDegrees / 2) : orthographicSize;
  // On a screen of 1000 by 500, a viewport of half the width and full height gives 500 / 500 = 1.
  view.aspect = Screen::Size().x * viewport.width / (Screen::Size().y * viewport.height);
  view.port = viewport;
  return view;
}

Vec2 Camera::ToScreen(Vec3 world) const { return Sight().ToScreen(world) * Screen::Size(); }

Vec3 Camera::ToWorld(Vec2 pixels, float depth) const {
  return Sight().ToWorld({pixels.x / Screen::Size().x, pixels.y / Screen::Size().y}, depth);
}

Camera* Camera::Main() {
  for (const Ref<Camera>& camera : cameras) {
    if (camera && !camera->isPerspective) return camera.Get();
  }
  return nullptr;
}

void Camera::Enabled() {
  // Emptied references are dropped here, so the list doesn't grow with cameras that are gone.
  std::erase_if(cameras, [](const Ref<Camera>& camera) { return !camera; });
  cameras.push_back(this);
}

void Camera::Disabled() { std::erase(cameras, Ref<Camera>(this)); }

}  // namespace Corvana::Engine
