/*
 * Describes the layer and order that Surround hands down as `together`.
 */
#include "engine/draw/SortingGroup.h"

namespace Corvana::Engine {

COMPONENT(SortingGroup)

void SortingGroup::Describe(Binder& b) { FIELDS(SortingGroup, sortingLayer, sortingOrder); }

}  // namespace Corvana::Engine
