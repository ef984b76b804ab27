/*
 * Waits, plays the animation for the number of stars, and calls back when its time is over.
 */
#include "level/effects/YouWonStarsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(YouWonStarsBehaviour)

void YouWonStarsBehaviour::Describe(Binder& b) { FIELDS(YouWonStarsBehaviour, animator); }

void YouWonStarsBehaviour::Show(float delay, int stars, std::function<void()> whenShown) {
  StartSteplet(Play(delay, stars, std::move(whenShown)));
}

Steplet YouWonStarsBehaviour::Play(float delay, int stars, std::function<void()> whenShown) {
  static constexpr const char* kStates[] = {"1Star", "2Stars", "3Stars"};
  co_await Seconds(delay);
  const bool hasState = stars >= 1 && stars <= 3;
  if (hasState) animator->PlayFromStart(kStates[stars - 1]);
  // Two stars take 0.85 + 0.5 = 1.35 seconds. A count outside one to three plays nothing, but the
  // callback still comes, after 0.6.
  co_await Seconds(hasState ? 0.85 + 0.25 * stars : 0.6);
  if (whenShown) whenShown();
}

}  // namespace Corvana::Casual
