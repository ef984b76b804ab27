#pragma once

#include "engine/ui/Layout.h"

namespace Corvana::Casual {

// The shop's shelves are made for a phone. On a broader screen they grow with it, and still fill all of its height.
class ShopWidth : public Engine::Layout {
 public:
  void Created() { Arrange(); }
  bool Arrange() override;
};

}  // namespace Corvana::Casual
