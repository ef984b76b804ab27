// The pad below a column, on which teddies leave the board.
#pragma once

#include "engine/draw/DrawOrder.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class TransporterPadBehavior : public StagioBaseComponent {
 public:
  void Raise() { MoveTo(SortingLayer::UI3); }  // above a tutorial's mask
  void Lower() { MoveTo(SortingLayer::Default); }
  void FitBetweenRows();  // smaller, where it would cover the pieces of a row below

 private:
  void MoveTo(SortingLayer layer);
};

}  // namespace Corvana::Casual
