// The part of an Image that shows a loose picture file (assets/Pictures.h).
#pragma once

#include <optional>
#include <string>

#include "engine/draw/Painter.h"

namespace Corvana::Engine {

class ShownPicture {
 public:
  struct Frame {
    Sprite sprite;      // the part of the picture that covers the box
    float opacity = 0;  // 0 while it is on its way, missing or out of sight
  };

  // What to draw in this frame. Asks the loader for the size that the box has on the screen.
  Frame Ask(const std::string& name, Vec2 focus, const Painter& painter, const Placement& placement, Rect box);

  // A sprite cut in the same way, so that a placeholder keeps its proportion.
  static Sprite Covering(Sprite sprite, Vec2 box);

 private:
  std::string lastName;
  bool isWaiting = false;
  std::optional<double> arrival;  // of one that had to be waited for: it fades in
};

}  // namespace Corvana::Engine
