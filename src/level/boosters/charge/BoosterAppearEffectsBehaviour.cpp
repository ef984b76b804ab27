#include "level/boosters/charge/BoosterAppearEffectsBehaviour.h"

#include "board/ILevel.h"

namespace Corvana::Casual {

COMPONENT(BoosterAppearEffectsBehaviour)

void BoosterAppearEffectsBehaviour::Describe(Binder& b) {
  FIELDS(BoosterAppearEffectsBehaviour, animator, fxGodRays, fxSpark, localColor, remoteColor);
}

void BoosterAppearEffectsBehaviour::Show() {
  fxGodRays->colour = fxSpark->colour = ILevel::Current().LocalPlayerIsActive() ? localColor : remoteColor;
  animator->PlayFromStart("Appear");
}

}  // namespace Corvana::Casual
