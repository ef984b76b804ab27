// Components that arrange boxes: rows, grids, lists. They do their work once a frame, just before it is drawn, and only
// for what can be seen.
//
// A layout moves the children that have a box and are active, along its own way only: where a child hangs across it is
// the child's anchor's affair. Children that stretch along the way are backgrounds, and stay as they are.
#pragma once

#include "engine/scene/Component.h"

namespace Corvana::Engine {

class Layout : public Component {
 public:
  virtual bool Arrange() = 0;  // answers whether it changed anything

  static void Now(Node& node);  // this node and all below it, whether they can be seen or not
  static void Now();            // all that can be seen
};

}  // namespace Corvana::Engine
