/*
 * Settles a small group entirely within Enter: by its tag each piece is collected, uncubed or
 * merely credited, and the score message then shows the sum. The next update only changes to the
 * finished state.
 */
#include "hits/StateHitMatchSmall.h"

#include "board/PieceCollectManager.h"
#include "hits/StateHitFinished.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

void StateHitMatchSmall::Enter(IStateMachine&) {
  ILevel& level = ILevel::Current();
  const Earnings earned;
  level.PieceCollectManager().Reset();
  // Asked before the loop, so the answer describes the level's targets as they were before these
  // pieces were collected.
  const bool isWanted = PieceSharedBehavior::GetLevelTarget(std::to_string(hit.PieceColor()), true);
  for (const auto& [position, piece] : hit.Pieces()) {
    if (hit.Multiplier() > 0) piece->SetMultiplier(hit.Multiplier());
    if (piece->Tag() == "cubePiece") {
      Collect(*piece);
    } else if (piece->TagStartsWith("cubeSpecial")) {
      UnCube(*piece);
    } else {
      Credit(*piece);
    }
  }
  level.ShowScoreMessage(hit, earned.Sum());
  level.PlaySound("sfx-ingame-pieces-tap");
  level.PlaySound("sfx-ingame-pieces-remove");
  if (isWanted) level.PlaySound("sfx-ingame-points-woosh");
}

void StateHitMatchSmall::UpdateState(IStateMachine& stateMachine) {
  stateMachine.ChangeState(std::make_shared<StateHitFinished>());
}

}  // namespace Corvana::Casual
