/*
 * Keeps one endless turn running on the base node, started by Enabled and cancelled by Pause.
 */
#include "level/effects/StarBackgroundBehaviour.h"

namespace Corvana::Casual {

COMPONENT(StarBackgroundBehaviour)

void StarBackgroundBehaviour::Describe(Binder& b) { FIELDS(StarBackgroundBehaviour, baseSceneNode); }

void StarBackgroundBehaviour::Rotate() {
  constexpr float kSecondsForATurn = 2220;
  // A turn takes 37 minutes. The check keeps repeated calls from restarting it.
  if (!rotation.IsRunning()) rotation = Tween::Rotate(*baseSceneNode, {0, 0, 360}, kSecondsForATurn).Repeat();
}

}  // namespace Corvana::Casual
