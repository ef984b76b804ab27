#pragma once

#include "album/animated/AnimCg.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// What lies over a picture until all of it is uncovered: this node's children, one for each piece.
class AnimCgCover : public StagioBaseComponent {
 public:
  void Show(const AnimCg& cg);
  Node& PieceAt(int part) const;
};

}  // namespace Corvana::Casual
