/*
 * Merges a lightning with a bomb or a rocket and hands over to the ordinary lightning state. Enter
 * picks the effect by the partner; Work makes the lightning's view visible again and passes on the
 * hit, the squares and the kind of special to make.
 */
#include "hits/StateHitSpecialCombiLightning.h"

#include "hits/StateHitSpecialLightning.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

PieceWhorl& StateHitSpecialCombiLightning::Lightning() const {
  const auto& [first, second] = std::pair(hit.Pieces().front().piece, hit.Pieces().back().piece);
  return first->TagStartsWith("specialLightning") ? *first : *second;
}

void StateHitSpecialCombiLightning::Enter(IStateMachine&) {
  if (hit.BombCount() > 0) {
    effect = &ConsumePair("comboLightningPlusBomb", "comboLightningPlusBomb", &Lightning());
  } else {
    const auto* name = IsHorizontal() ? "comboLightningPlusRocketHorizontal" : "comboLightningPlusRocketVertical";
    effect = &ConsumePair("comboLightningPlusRocket", name, &Lightning());
  }
  ShowCredited();  // the new specials will show their own
}

void StateHitSpecialCombiLightning::Work(IStateMachine& stateMachine) {
  ViewOf(Lightning()).Show();
  const CubeSymbol madeSpecials = hit.BombCount() > 0 ? CubeSymbol::Bomb : CubeSymbol::Blast;
  // The squares are moved, so this state must not use them afterwards. The effect goes along, as
  // the next state recycles it.
  stateMachine.ChangeState(
      std::make_shared<StateHitSpecialLightning>(hit, std::move(busySquares), LightningCombo{madeSpecials, effect}));
}

}  // namespace Corvana::Casual
