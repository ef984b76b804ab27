#include "level/header/GaugeStarBehaviour.h"

#include "board/ILevel.h"
#include "engine/scene/Names.h"

namespace Corvana::Casual {

COMPONENT(GaugeStarBehaviour)

void GaugeStarBehaviour::Describe(Binder& b) { FIELDS(GaugeStarBehaviour, animator); }

void GaugeStarBehaviour::ShowCompleted(int starNumber) {
  ILevel::Current().PlaySound(starNumber == 0 ? "sfx-ingame-present-heart-full"
                                              : "sfx-ingame-heart-level-" + std::to_string(starNumber));
  animator->Play("On");
}

}  // namespace Corvana::Casual
