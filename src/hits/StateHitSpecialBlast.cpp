/*
 * Fires a single rocket. Enter seizes it and gives the sweep one arm for each half, then has the
 * sweep mark its squares busy. Work advances the sweep until nothing is left of it, and only then
 * reports the special as executed and takes the piece off the board.
 */
#include "hits/StateHitSpecialBlast.h"

#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

void StateHitSpecialBlast::Enter(IStateMachine&) {
  ILevel& level = ILevel::Current();
  level.Board().AddLock();
  Begin();
  pieceSpecial = hit.FirstPiece();
  Seize(*pieceSpecial);
  const BoardPosition position = pieceSpecial->Position();
  // A cast to a reference: a piece with another kind of view throws here instead of leaving a null
  // rocket.
  rocket = &dynamic_cast<SpecialBlastBehavior&>(ViewOf(*pieceSpecial));
  busySquares.Add(position);
  for (const auto side : {SpecialBlastBehavior::First, SpecialBlastBehavior::Second}) {
    sweep.Add(rocket->ArmOf(side, position, pieceSpecial->ID()));
  }
  sweep.KeepSquaresBusy(busySquares);
  level.PlaySound("sfx-ingame-pieces-tap");
}

void StateHitSpecialBlast::Work(IStateMachine&) {
  ILevel& level = ILevel::Current();
  const bool goesOn = sweep.Advance([&] {
    rocket->Blast();
    level.PlaySound("sfx-ingame-rocket-execute");
  });
  if (goesOn) return;
  level.RaiseOnSpecialExecuted(*pieceSpecial);
  // Its view goes to the pool by itself, when both halves are far away.
  level.BoardProcessor().TakeOffBoard(*pieceSpecial);
  Close();
}

}  // namespace Corvana::Casual
