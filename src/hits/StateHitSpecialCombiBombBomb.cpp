/*
 * Replaces both bombs by one effect, then strikes everything within two cells of the tap in a
 * single call.
 */
#include "hits/StateHitSpecialCombiBombBomb.h"

#include "hits/Strikes.h"

namespace Corvana::Casual {

void StateHitSpecialCombiBombBomb::Enter(IStateMachine&) {
  ConsumePair("comboBombPlusBomb", "comboBombPlusBomb").RecycleAfter(3.5f);
}

void StateHitSpecialCombiBombBomb::Work(IStateMachine&) {
  StrikeBlock(hit.TapPosition(), 2, kComboSourceId);
  ILevel::Current().ShakeCamera(3.3f, 0.21f, 0.45f);
  Close();
}

}  // namespace Corvana::Casual
