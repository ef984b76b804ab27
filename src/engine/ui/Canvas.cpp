#include "engine/ui/Canvas.h"

#include <algorithm>
#include <vector>

#include "engine/draw/Camera.h"
#include "engine/draw/DrawSprite.h"
#include "engine/draw/Screen.h"
#include "engine/scene/Node.h"

namespace Corvana::Engine {

COMPONENT(Canvas)

namespace {

constexpr float kEyeDistance = 10;

std::vector<Ref<Canvas>> canvases;  // the enabled ones

}  // namespace

void Canvas::Describe(Binder& b) { FIELDS(Canvas, number, mode); }

void Canvas::Enabled() {
  canvases.push_back(this);
  Fit();
}

void Canvas::Disabled() { std::erase(canvases, Ref<Canvas>(this)); }

Canvas* Canvas::Find(int number) {
  for (const Ref<Canvas>& canvas : canvases) {
    if (canvas && canvas->number == number) return canvas.Get();
  }
  return nullptr;
}

void Canvas::SetScaleFactor(float pixelsPerUnit) {
  scaleFactor = pixelsPerUnit;
  Fit();
}

void Canvas::FitAll() {
  for (const Ref<Canvas>& canvas : canvases) {
    if (canvas) canvas->Fit();
  }
}

void Canvas::Fit() {
  const Vec2 size = Screen::Size() / scaleFactor;
  const Vec3 scale{kWorldUnit, kWorldUnit, 1};
  if (Owner().Scale() != scale) Owner().SetScale(scale);
  if (!Owner().GetBox() || Owner().Size() != size) Owner().SetSize(size);
}

View Canvas::OwnView() const {
  View view;
  view.eye.origin = Owner().WorldPosition() + Vec3{0, 0, -kEyeDistance};
  view.halfHeight = Owner().Size().y / 2 * kWorldUnit;
  view.aspect = Screen::Size().x / Screen::Size().y;
  return view;
}

void Canvas::Surround(Surroundings& below) const {
  constexpr SortingLayer kLayers[] = {SortingLayer::Canvas0, SortingLayer::Canvas1, SortingLayer::Canvas2};
  below.layer = kLayers[std::clamp(number, 0, 2)];
  if (mode == CanvasMode::Screen) below.view = OwnView();
}

View Canvas::ViewOf(const Node& node) {
  const Canvas* canvas = node.GetAbove<Canvas>();
  if (canvas && canvas->mode == CanvasMode::Screen) return canvas->OwnView();
  return Camera::Main() ? Camera::Main()->Sight() : View{};
}

Vec2 Canvas::PixelsOf(const Node& node) { return ViewOf(node).ToScreen(node.WorldPosition()) * Screen::Size(); }

Vec3 Canvas::WorldPoint(const Node& node, Vec2 pixels) {
  return ViewOf(node).ToWorld({pixels.x / Screen::Size().x, pixels.y / Screen::Size().y}, node.WorldPosition().z);
}

Vec2 Canvas::LocalPoint(const Node& node, Vec2 pixels) { return node.ToLocal(WorldPoint(node, pixels)).Flat(); }

}  // namespace Corvana::Engine
