/*
 * Fires a single bomb. Enter seizes it and marks its square busy; Work strikes, shows the
 * explosion and removes the piece, all in one call.
 */
#include "hits/StateHitSpecialBomb.h"

#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "foundation/SceneNodeFactory.h"
#include "hits/SpecialBombExplosionFXBehavior.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

void StateHitSpecialBomb::Enter(IStateMachine&) {
  ILevel& level = ILevel::Current();
  level.Board().AddLock();
  Begin();
  Seize(*hit.FirstPiece());
  busySquares.Add(hit.FirstPiece()->Position());
  level.PlaySound("sfx-ingame-pieces-tap");
  level.PlaySound("sfx-ingame-bomb-execute");
}

void StateHitSpecialBomb::Work(IStateMachine&) {
  ILevel& level = ILevel::Current();
  PieceWhorl& bomb = *hit.FirstPiece();
  // Radius 1 means the three by three block around the bomb.
  StrikeBlock(bomb.Position(), 1, bomb.ID());
  // The explosion reads its place from the bomb's node, so it must start before the view is
  // destroyed.
  SceneNodeFactory::Spawn("specialBombExplosionFX").Get<SpecialBombExplosionFXBehavior>()->Explode(bomb);
  level.RaiseOnSpecialExecuted(bomb);
  level.BoardProcessor().TakeOffBoard(bomb);
  ViewOf(bomb).DestroyPiece();
  level.ShakeCamera(2.3f, 0.21f, 0.45f);
  Close();
}

}  // namespace Corvana::Casual
