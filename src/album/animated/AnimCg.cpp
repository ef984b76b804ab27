#include "album/animated/AnimCg.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;

void AnimCg::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Property("TotalParts", &AnimCg::TotalParts);
  b.Field("Id", &AnimCg::id);
  b.Field("UnlockedParts", &AnimCg::unlockedParts);
}

bool AnimCg::IsUnlocked(int part) const { return std::ranges::count(unlockedParts, part) > 0; }

std::vector<int> AnimCg::LockedParts() const {
  std::vector<int> locked;
  for (int part = 0; part < kTotalParts; ++part) {
    if (!IsUnlocked(part)) locked.push_back(part);
  }
  return locked;
}

}  // namespace Corvana::Casual
