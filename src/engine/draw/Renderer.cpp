/*
 * Sets and describes a renderer's sorting, and narrows the clip handed down to a subtree.
 */
#include "engine/draw/Renderer.h"

#include <algorithm>

namespace Corvana::Engine {

void Renderer::SetSorting(Sorting sorting) {
  sortingLayer = sorting.layer;
  sortingOrder = sorting.order;
}

void Renderer::Describe(Binder& b) { FIELDS(Renderer, sortingLayer, sortingOrder); }

void Surroundings::ClipTo(Rect world) {
  if (clip) {
    // Both far sides are needed before x and y move. Without overlap, as with 0 to 2 against 5 to
    // 8, the width becomes 0, not -3.
    const float right = std::min(world.x + world.width, clip->x + clip->width);
    const float top = std::min(world.y + world.height, clip->y + clip->height);
    world.x = std::max(world.x, clip->x);
    world.y = std::max(world.y, clip->y);
    world.width = std::max(0.0f, right - world.x);
    world.height = std::max(0.0f, top - world.y);
  }
  clip = world;
}

}  // namespace Corvana::Engine
