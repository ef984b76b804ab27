#include "boosters/charge/BoosterAppearEffectsBehaviour.h"

#include "board/ILevel.h"

namespace Corvana::Casual {

COMPONENT(BoosterAppearEffectsBehaviour)

void BoosterAppearEffectsBehaviour::Describe(Binder& b) {
  b.Field("animator", &BoosterAppearEffectsBehaviour::animator);
  b.Field("fxGodRays", &BoosterAppearEffectsBehaviour::fxGodRays);
  b.Field("fxSpark", &BoosterAppearEffectsBehaviour::fxSpark);
  b.Field("localColor", &BoosterAppearEffectsBehaviour::localColor);
  b.Field("remoteColor", &BoosterAppearEffectsBehaviour::remoteColor);
}

void BoosterAppearEffectsBehaviour::Show() {
  fxGodRays->colour = fxSpark->colour = ILevel::Current().LocalPlayerIsActive() ? localColor : remoteColor;
  animator->PlayFromStart("Appear");
}

}  // namespace Corvana::Casual
