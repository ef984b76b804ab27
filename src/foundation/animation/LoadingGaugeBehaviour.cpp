/*
 * Shows a value as the width of the node Fill, by scaling and shifting it together. Initialize has
 * to run first: it stores the scale, position and width of the full bar, from which SetPercentage
 * works out each pose afresh. Until then SetPercentage returns at once.
 */
#include "foundation/animation/LoadingGaugeBehaviour.h"

#include "engine/draw/SpriteRenderer.h"
#include "engine/motion/Tween.h"

namespace Corvana::Casual {

COMPONENT(LoadingGaugeBehaviour)

void LoadingGaugeBehaviour::Describe(Binder& b) { FIELDS(LoadingGaugeBehaviour, reverseColors); }

void LoadingGaugeBehaviour::Initialize(float newMin, float newMax) {
  min = newMin;
  max = newMax;
  fill = Owner().FindBelow("Fill");
  if (!fill) throw MissingError("a gauge needs a node Fill");
  startScale = fill->Scale();
  startPosition = fill->Position();
  const auto* renderer = fill->Get<SpriteRenderer>();
  startWidth = renderer && renderer->sprite ? renderer->sprite->size.x / 100 : 0;  // in world units
}

void LoadingGaugeBehaviour::SetValue(float value, bool animateValueChange) {
  SetPercentage(value / max, animateValueChange);
}

void LoadingGaugeBehaviour::SetPercentage(float percentageCompleted, bool animateValueChange) {
  if (!fill) return;
  const Vec3 scale{startScale.x * percentageCompleted, startScale.y, startScale.z};
  // Holds the left edge of a sprite that scales about its centre. With a width of 4 and 0.25
  // completed, the centre moves 4 * 0.75 / 2 = 1.5 to the left.
  const Vec3 position = startPosition - Vec3{startWidth * (1 - percentageCompleted) / 2, 0, 0};
  const float seconds = animateValueChange ? 0.2f : 0;
  if (seconds > 0) {
    Tween::Scale(*fill, scale, seconds).By(Ease::InCubic);
    Tween::MoveLocal(*fill, position, seconds).By(Ease::InCubic);
  } else {
    fill->SetScale(scale);
    fill->SetPosition(position);
  }
}

}  // namespace Corvana::Casual
