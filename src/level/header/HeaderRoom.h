#pragma once

#include "engine/ui/Layout.h"

namespace Corvana::Casual {

// The room that the board leaves above it, down from the top of what the node hangs on. What stands there is made for a
// certain height, and gets smaller only where the room is lower than that.
class HeaderRoom : public Engine::Layout {
 public:
  void Created() { Arrange(); }
  bool Arrange() override;
  static void Describe(Engine::Binder& b) { FIELDS(HeaderRoom, boardTop, madeFor); }

 private:
  float boardTop = 0;  // above the middle of the screen, in interface units
  float madeFor = 478;
};

}  // namespace Corvana::Casual
