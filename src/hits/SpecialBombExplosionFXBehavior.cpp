/*
 * Places an explosion effect in the board's world where the bomb's node is, then starts a steplet
 * that gives the effect's node back to its pool half a second later.
 */
#include "hits/SpecialBombExplosionFXBehavior.h"

#include "board/ILevel.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual {

COMPONENT(SpecialBombExplosionFXBehavior)

void SpecialBombExplosionFXBehavior::Explode(const PieceWhorl& bomb) {
  Owner().SetParent(&ILevel::Current().ContainerWorld());
  Owner().SetWorldPosition(bomb.SceneNode()->WorldPosition());
  StartSteplet(RecycleLater());
}

Steplet SpecialBombExplosionFXBehavior::RecycleLater() {
  co_await Seconds(0.5);
  SceneNodeFactory::Recycle(Owner(), "specialBombExplosionFX");
}

}  // namespace Corvana::Casual
