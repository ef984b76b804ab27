// A sheet that the interface lies on. Three lie over each other, with effects of the board passing between them. The
// sheet is part of the world: 100 of its units are one world unit, its middle is where its node stands, and every
// control on it has a true place that pieces and coins can fly to.
#pragma once

#include "engine/base/Enum.h"
#include "engine/draw/Renderer.h"
#include "engine/draw/View.h"

namespace Corvana::Engine {

enum class CanvasMode {
  Screen,  // it stays on the screen, wherever the camera looks
  World    // it stays in the world, and the camera may look away or shake
};
ENUM_TEXTS(CanvasMode, {CanvasMode::Screen, "screen"}, {CanvasMode::World, "world"})

class Canvas : public Surrounding {
 public:
  int number = 0;  // 0 to 2, from the back to the front
  CanvasMode mode = CanvasMode::Screen;

  // Pixels of the screen for each interface unit. Who fits the camera sets it, so that both agree.
  float ScaleFactor() const { return scaleFactor; }
  void SetScaleFactor(float pixelsPerUnit);

  static Canvas* Find(int number);  // none while no such canvas is active

  // How a node is seen: through its canvas, or else through the main camera.
  static View ViewOf(const Node& node);
  static Vec2 PixelsOf(const Node& node);                 // where it is on the screen
  static Vec3 WorldPoint(const Node& node, Vec2 pixels);  // the point at that place of the screen, as deep as the node
  static Vec2 LocalPoint(const Node& node, Vec2 pixels);  // the same in the node's own space

  void Enabled();
  void Disabled();
  void Surround(Surroundings& below) const override;
  static void Describe(Binder& b);

  // For the frame loop: gives every canvas the size of the screen.
  static void FitAll();

 private:
  void Fit();
  View OwnView() const;
  float scaleFactor = 1;
};

}  // namespace Corvana::Engine
