/*
 * Brings two specials together and chooses their combo. The constructor trims the hit around the
 * tapped cell, and Enter gives the move back if no pair remains. Otherwise it seizes both pieces
 * and slides the partner onto the tapped one; once the 0.2 seconds of the slide are over, Work
 * changes to the state that Combo picks.
 */
#include "hits/StateHitSpecialCombiStart.h"

#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/motion/Tween.h"
#include "hits/StateHitSpecialCombiBlastBlast.h"
#include "hits/StateHitSpecialCombiBombBlast.h"
#include "hits/StateHitSpecialCombiBombBomb.h"
#include "hits/StateHitSpecialCombiLightning.h"
#include "hits/StateHitSpecialCombiLightningLightning.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {
constexpr float kSlideSeconds = 0.2f;
}

StateHitSpecialCombiStart::StateHitSpecialCombiStart(Hit hit) : HitState(std::move(hit), kSlideSeconds) {
  // The parameter has been moved into the base, so the member has to be named with this; plain hit
  // would mean the parameter.
  this->hit.TrimHit(this->hit.TapPosition());
}

bool StateHitSpecialCombiStart::HasPair() const {
  return hit.Pieces().size() == 2 && hit.Contains(hit.TapPosition()) && hit.IsNeighbor(hit.TapPosition());
}

void StateHitSpecialCombiStart::Enter(IStateMachine&) {
  ILevel& level = ILevel::Current();
  level.PlaySound("sfx-ingame-pieces-tap");
  if (!HasPair()) {
    level.SetTurnMoveCount(level.TurnMoveCount() - 1);  // nothing happens, so it was no move
    return FinishLater();
  }
  level.Board().AddLock();  // until the combo ends
  StartClock();
  for (const auto& [position, piece] : hit.Pieces()) {
    Seize(*piece);
    busySquares.Add(position);
    PieceSharedBehavior& view = ViewOf(*piece);
    view.MoveToSortingLayer(SortingLayer::UI1);
    // The tapped piece is seized and raised as well, but it is the meeting place and doesn't move.
    if (position == hit.TapPosition()) continue;
    const Vec3 meetingPlace = level.BoardView().GetDefaultPiecePosition(hit.TapPosition());
    Tween::Move(view.Owner(), meetingPlace, kSlideSeconds).By(Ease::InSine);
  }
}

void StateHitSpecialCombiStart::Work(IStateMachine& stateMachine) { stateMachine.ChangeState(Combo()); }

// Lightnings are counted first, then bombs, so each case can rely on the ones before it. A
// lightning with a bomb stops at the second test, and a pair that passes all four is two rockets.
std::shared_ptr<IState> StateHitSpecialCombiStart::Combo() {
  // Each takes over the squares with the hit.
  if (hit.LightningCount() == 2) {
    return std::make_shared<StateHitSpecialCombiLightningLightning>(hit, std::move(busySquares));
  }
  if (hit.LightningCount() == 1) return std::make_shared<StateHitSpecialCombiLightning>(hit, std::move(busySquares));
  if (hit.BombCount() == 2) return std::make_shared<StateHitSpecialCombiBombBomb>(hit, std::move(busySquares));
  if (hit.BombCount() == 1) return std::make_shared<StateHitSpecialCombiBombBlast>(hit, std::move(busySquares));
  return std::make_shared<StateHitSpecialCombiBlastBlast>(hit, std::move(busySquares));
}

}  // namespace Corvana::Casual
