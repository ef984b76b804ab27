#include "pieces/TransporterPadBehavior.h"

#include "engine/draw/SortingGroup.h"

namespace Corvana::Casual {

COMPONENT(TransporterPadBehavior)

void TransporterPadBehavior::MoveTo(SortingLayer layer) { Owner().Get<SortingGroup>()->sortingLayer = layer; }

}  // namespace Corvana::Casual
