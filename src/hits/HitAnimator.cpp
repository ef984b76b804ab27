/*
 * Picks the state that a hit starts in and drives it through a state machine. ProcessHit enters
 * that state, Update steps the machine, and IsFinished recognises the end by the type of the
 * current state.
 */
#include "hits/HitAnimator.h"

#include "board/PieceResources.h"
#include "board/PieceWhorl.h"
#include "foundation/AppSettings.h"
#include "hits/StateHitFinished.h"
#include "hits/StateHitMatchLarge.h"
#include "hits/StateHitMatchSmall.h"
#include "hits/StateHitSpecialBlast.h"
#include "hits/StateHitSpecialBomb.h"
#include "hits/StateHitSpecialCombiStart.h"
#include "hits/StateHitSpecialLightning.h"

namespace Corvana::Casual {

void HitAnimator::CacheRequiredResources() {
  PieceResources::FillPool("specialBlastTrail", 20);
  PieceResources::FillPool("specialBombExplosionFX", 3);
  PieceResources::FillPool("lightningRay", 15);
  PieceResources::FillPool("cubeLightningHitFX", 15);
  for (const char* combo : {"comboBombPlusBomb", "comboBombPlusRocketHorizontal", "comboBombPlusRocketVertical",
                            "comboRocketPlusRocket", "comboLightningPlusBomb", "comboLightningPlusRocketHorizontal",
                            "comboLightningPlusRocketVertical", "comboLightningPlusLightning"}) {
    PieceResources::FillPool(combo, 1);
  }
}

void HitAnimator::ProcessHit() { hitStateMachine.ChangeState(FirstState()); }

bool HitAnimator::IsFinished() const { return dynamic_cast<StateHitFinished*>(hitStateMachine.GetCurrentState()); }

std::shared_ptr<IState> HitAnimator::FirstState() {
  if (hit.Pieces().empty()) return std::make_shared<StateHitFinished>();
  if (!hit.IsSpecial()) {
    // Both conditions count: with a minimum of 5, a group of five cubes without a consolidation
    // position is still played as a small match.
    const bool makesSpecial = hit.Count() >= AppSettings::Current().groupMinimumBlast && hit.ConsolidationPosition();
    if (makesSpecial) return std::make_shared<StateHitMatchLarge>(hit);
    return std::make_shared<StateHitMatchSmall>(hit);
  }
  // Has to come before the tests of the tag below, which look at the first piece only and would
  // leave the second special out.
  if (hit.Pieces().size() > 1) return std::make_shared<StateHitSpecialCombiStart>(hit);

  const PieceWhorl& special = *hit.FirstPiece();
  // Set before the state is made, because the state is handed the hit as it stands at that moment.
  hit.SetTapPosition(special.Position());
  if (special.TagStartsWith("specialBlast")) return std::make_shared<StateHitSpecialBlast>(hit);
  if (special.Tag() == "specialBomb") return std::make_shared<StateHitSpecialBomb>(hit);
  if (special.TagStartsWith("specialLightning")) return std::make_shared<StateHitSpecialLightning>(hit);
  // A single special with none of these tags ends its hit at once, so whoever waits for IsFinished
  // isn't held up.
  return std::make_shared<StateHitFinished>();
}

}  // namespace Corvana::Casual
