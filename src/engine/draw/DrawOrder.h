// What lies in front of what. Never left to chance: equal pictures lie in the order in which the tree has them.
#pragma once

#include <compare>
#include <cstdint>

#include "engine/base/Enum.h"

namespace Corvana::Engine {

// From the back to the front. Pieces and effects of the board pass between the canvases.
enum class SortingLayer : uint8_t { Default, UI1, Canvas0, UI2, Canvas1, UI3, Canvas2 };
ENUM_NAMES(SortingLayer, Default, UI1, Canvas0, UI2, Canvas1, UI3, Canvas2)

// Layer first, then order (higher is in front), then depth (a greater z is farther away), then the place in the tree.
struct DrawOrder {
  uint64_t key = 0;

  DrawOrder() = default;
  DrawOrder(SortingLayer layer, int order, float depth, uint32_t sequence);
  auto operator<=>(const DrawOrder&) const = default;
};

}  // namespace Corvana::Engine
