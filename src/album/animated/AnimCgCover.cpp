#include "album/animated/AnimCgCover.h"

namespace Corvana::Casual {

COMPONENT(AnimCgCover)

void AnimCgCover::Show(const AnimCg& cg) {
  for (int part = 0; part < AnimCg::kTotalParts; ++part) PieceAt(part).SetActive(!cg.IsUnlocked(part));
}

Node& AnimCgCover::PieceAt(int part) const { return *Owner().Children()[static_cast<size_t>(part)]; }

}  // namespace Corvana::Casual
