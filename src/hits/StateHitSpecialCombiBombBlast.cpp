/*
 * Sweeps three neighbouring rows or columns with three rockets. Enter replaces the pair by one
 * effect, launches a rocket for each line and builds two arms for each; Work advances the sweep
 * and strikes the middles of the lines from its callback. The order of the lines matters, as
 * rocket i of the effect belongs to lines[i].
 */
#include "hits/StateHitSpecialCombiBombBlast.h"

#include "board/WhorlBoard.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {
constexpr float kWaitBeforeBlastTime = 1.0f;
}

StateHitSpecialCombiBombBlast::StateHitSpecialCombiBombBlast(Hit hit, BusySquares busySquares)
    : ComboState(std::move(hit), std::move(busySquares), kWaitBeforeBlastTime + 0.05) {}

// A horizontal combo over rows 3, 4 and 5 gets the sources kComboSourceId plus 3, plus 4 and plus
// 5.
int StateHitSpecialCombiBombBlast::SourceOf(BoardPosition line) const {
  return kComboSourceId + (IsHorizontal() ? line.row : line.column);
}

void StateHitSpecialCombiBombBlast::Enter(IStateMachine&) {
  const BoardPosition centre = hit.TapPosition();
  lines = IsHorizontal() ? std::vector{centre, centre.Above(), centre.Below()}
                         : std::vector{centre, centre.Left(), centre.Right()};
  ComboBehavior& effect = ConsumePair("comboBombPlusRocket",
                                      IsHorizontal() ? "comboBombPlusRocketHorizontal" : "comboBombPlusRocketVertical");
  effect.LaunchRockets(lines, kWaitBeforeBlastTime);

  for (const auto side : {SpecialBlastBehavior::First, SpecialBlastBehavior::Second}) {
    for (size_t i = 0; i < lines.size(); ++i) {
      sweep.Add(effect.Rocket(i).ArmOf(side, lines[i], SourceOf(lines[i])));
    }
  }
  for (const BoardPosition line : lines) busySquares.Add(line);
  sweep.KeepSquaresBusy(busySquares);
}

void StateHitSpecialCombiBombBlast::Work(IStateMachine&) {
  const bool goesOn = sweep.Advance([this] {
    ILevel& level = ILevel::Current();
    level.ShakeCamera(3.3f, 0.21f, 0.45f);
    for (const BoardPosition line : lines) {
      // The middles are struck here, each under the same source as the arms of its line; an empty
      // one is passed over.
      if (PieceWhorl* piece = level.Board().GetPiece(line)) Strike(*piece, SourceOf(line));
    }
  });
  if (!goesOn) Close();
}

}  // namespace Corvana::Casual
