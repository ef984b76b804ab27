// The part of its parent's box that no cut-out or round corner of the phone's screen touches.
#pragma once

#include "engine/ui/Layout.h"

namespace Corvana::Engine {

class SafeArea : public Layout {
 public:
  struct Insets {
    float left = 0, right = 0, top = 0, bottom = 0;
  };
  static void SetInsets(Insets pixels);  // what the device tells of its screen

  void Created() { Arrange(); }
  bool Arrange() override;
};

}  // namespace Corvana::Engine
