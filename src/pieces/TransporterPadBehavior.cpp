/*
 * Fits a pad between two rows by shrinking and lowering its node, and moves its sorting group to
 * another drawing layer.
 */
#include "pieces/TransporterPadBehavior.h"

#include "engine/draw/SortingGroup.h"

namespace Corvana::Casual {

COMPONENT(TransporterPadBehavior)

void TransporterPadBehavior::FitBetweenRows() {
  Node& pad = *Owner().At("pad");
  pad.SetScale(0.62f);
  pad.SetWorldPosition(Owner().WorldPosition() + Vec3(0, -0.3f));
}

void TransporterPadBehavior::MoveTo(SortingLayer layer) { Owner().Get<SortingGroup>()->sortingLayer = layer; }

}  // namespace Corvana::Casual
