/*
 * Fires two rockets from the tapped cell. Enter replaces the pair by one effect, launches its
 * rockets with a delay and builds four arms for the sweep, which Work advances to its end.
 */
#include "hits/StateHitSpecialCombiBlastBlast.h"

#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {
constexpr float kWaitBeforeBlastTime = 0.66f;
}

// The state waits 0.71 seconds, slightly longer than the 0.66 given to the rockets.
StateHitSpecialCombiBlastBlast::StateHitSpecialCombiBlastBlast(Hit hit, BusySquares busySquares)
    : ComboState(std::move(hit), std::move(busySquares), kWaitBeforeBlastTime + 0.05) {}

void StateHitSpecialCombiBlastBlast::Enter(IStateMachine&) {
  const BoardPosition centre = hit.TapPosition();
  ComboBehavior& effect = ConsumePair("comboRocketPlusRocket", "comboRocketPlusRocket");
  effect.LaunchRockets({centre, centre}, kWaitBeforeBlastTime);
  for (const size_t rocket : {0, 1}) {
    for (const auto side : {SpecialBlastBehavior::First, SpecialBlastBehavior::Second}) {
      // The four arms share one source number, so they count as one special.
      sweep.Add(effect.Rocket(rocket).ArmOf(side, centre, kComboSourceId));
    }
  }
  sweep.KeepSquaresBusy(busySquares);
}

void StateHitSpecialCombiBlastBlast::Work(IStateMachine&) {
  const bool goesOn = sweep.Advance([] { ILevel::Current().ShakeCamera(2.3f, 0.21f, 0.45f); });
  if (!goesOn) Close();
}

}  // namespace Corvana::Casual
