/*
 * Stores the fraction even without an image, capped at 1, so 1.3 becomes 1, and copies it to the
 * image's fill amount.
 */
#include "foundation/animation/SimpleGaugeBehaviour.h"

#include <algorithm>

namespace Corvana::Casual {

COMPONENT(SimpleGaugeBehaviour)

void SimpleGaugeBehaviour::Describe(Binder& b) { FIELDS(SimpleGaugeBehaviour, fill); }

void SimpleGaugeBehaviour::SetPercentage(float newPercentage) {
  percentageCompleted = std::min(newPercentage, 1.0f);
  if (fill) fill->fillAmount = percentageCompleted;
}

}  // namespace Corvana::Casual
