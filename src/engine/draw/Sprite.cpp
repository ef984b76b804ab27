/*
 * Finds which share of an area a part of the texture covers, side by side, cut off at the area's
 * edges.
 */
#include "engine/draw/Sprite.h"

#include <algorithm>
#include <utility>

namespace Corvana::Engine {
namespace {

std::pair<float, float> ShareOfSide(float part, float partSize, float area, float areaSize) {
  // A side without length can't be divided by: it is covered wholly or not at all.
  if (areaSize == 0) return {0, area >= part && area < part + partSize ? 1 : 0};
  const float from = std::clamp((part - area) / areaSize, 0.0f, 1.0f);
  const float to = std::clamp((part + partSize - area) / areaSize, 0.0f, 1.0f);
  return {from, std::max(0.0f, to - from)};
}

}  // namespace

Rect ShareOf(Rect part, Rect area) {
  if (part.width <= 0 || part.height <= 0) return {};
  const auto [x, width] = ShareOfSide(part.x, part.width, area.x, area.width);
  const auto [y, height] = ShareOfSide(part.y, part.height, area.y, area.height);
  // Turns y upwards: the top quarter, 0 to 0.25, starts at 0.75.
  return {x, 1 - y - height, width, height};
}

}  // namespace Corvana::Engine
