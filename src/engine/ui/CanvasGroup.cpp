#include "engine/ui/CanvasGroup.h"

namespace Corvana::Engine {

COMPONENT(CanvasGroup)

void CanvasGroup::Describe(Binder& b) {
  b.Field("alpha", &CanvasGroup::alpha);
  b.Field("interactable", &CanvasGroup::interactable);
  b.Field("takesInput", &CanvasGroup::takesInput);
}

void CanvasGroup::Surround(Surroundings& below) const {
  below.alpha *= alpha;
  below.takesPointer = below.takesPointer && takesInput;
}

}  // namespace Corvana::Engine
