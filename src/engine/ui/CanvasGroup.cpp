/*
 * Dims and blocks cumulatively: a group at 0.5 within another gives 0.25, and none inside reopens
 * input.
 */
#include "engine/ui/CanvasGroup.h"

namespace Corvana::Engine {

COMPONENT(CanvasGroup)

void CanvasGroup::Describe(Binder& b) { FIELDS(CanvasGroup, alpha, interactable, takesInput); }

void CanvasGroup::Surround(Surroundings& below) const {
  below.alpha *= alpha;
  below.takesPointer = below.takesPointer && takesInput;
}

}  // namespace Corvana::Engine
