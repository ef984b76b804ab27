/*
 * Hides the groups when the component is enabled, then lets one steplet walk the list in order, so
 * each delay counts from the end of the fade before it.
 */
#include "foundation/animation/SequentialFade.h"

#include "engine/scene/Time.h"

namespace Corvana::Casual {

COMPONENT(SequentialFade)

void SequentialFade::AnimationData::Describe(Binder& b) { FIELDS(AnimationData, canvasGroup, delay, duration); }

void SequentialFade::Describe(Binder& b) { FIELDS(SequentialFade, groups, alphaVariation); }

void SequentialFade::Enabled() {
  for (const AnimationData& group : groups) {
    if (!group.canvasGroup) continue;
    group.canvasGroup->alpha = 0;
    group.canvasGroup->takesInput = false;
  }
  StartSteplet(FadeIn());
}

Steplet SequentialFade::FadeIn() {
  for (const AnimationData& group : groups) {
    co_await Seconds(group.delay);
    const double start = Time::Now();
    // With a duration of 0 the loop is skipped: nothing is divided by 0, and the group appears at
    // once after its delay.
    while (group.canvasGroup && Time::Now() - start < group.duration) {
      group.canvasGroup->alpha = alphaVariation.At(static_cast<float>(Time::Now() - start) / group.duration);
      co_await NextFrame();
    }
    if (!group.canvasGroup) continue;
    group.canvasGroup->alpha = 1;
    group.canvasGroup->takesInput = true;
  }
}

}  // namespace Corvana::Casual
