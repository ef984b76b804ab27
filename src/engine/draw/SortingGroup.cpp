#include "engine/draw/SortingGroup.h"

namespace Corvana::Engine {

COMPONENT(SortingGroup)

void SortingGroup::Describe(Binder& b) {
  b.Field("sortingLayer", &SortingGroup::sortingLayer);
  b.Field("sortingOrder", &SortingGroup::sortingOrder);
}

}  // namespace Corvana::Engine
