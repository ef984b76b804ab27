#pragma once

#include "engine/ui/Layout.h"

namespace Corvana::Casual {

// The room that the board leaves above it, down from the top of what the node hangs on. What stands there is made for a
// certain height, and gets smaller only where the room is lower than that. What stands at the sides then takes the
// width that becomes free beside the middle.
class HeaderRoom : public Engine::Layout {
 public:
  void Created() { Arrange(); }
  bool Arrange() override;
  static void Describe(Engine::Binder& b);

 private:
  float ScaleOfSides() const;

  float boardTop = 0;  // above the middle of the screen, in interface units
  float madeFor = 478;
  Engine::Ref<Engine::Node> left, between, right;  // all or none
};

}  // namespace Corvana::Casual
