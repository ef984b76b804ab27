#include "tutorial/states/StateTutorialInitialize.h"

#include "engine/base/Log.h"
#include "tutorial/states/SimpleBoosterStates.h"
#include "tutorial/states/StateTutorialMoveCounter.h"
#include "tutorial/states/StateTutorialTapHint.h"

namespace Corvana::Casual {

double StateTutorialInitialize::InitialDelay() const {
  if (tutorial.IsBoosterTutorial()) return 0;
  return tutorial.IsMoveCounterTutorial() ? 1.35 : 0.2;
}

void StateTutorialInitialize::UpdateState(IStateMachine&) {
  constexpr double kLongestWait = 3;  // for the level's locks: a charged friend keeps hers until the board is free
  if (!HasLasted(InitialDelay()) || !level.BoardProcessor().ProcessingIsCompleted()) return;
  if (level.IsLocked() && !HasLasted(kLongestWait)) return;
  renderer.boardLock.Release();
  if (level.Board().IsLocked()) return renderer.boardLock.Take();  // a bunny hops, or a praline is in the air
  const bool isDuel = level.LevelVersion()->IsMultiplayer();
  const bool isOver = !isDuel && (level.LevelGoalIsReached() || !level.PlayerHasMovesRemainingInTurn());
  if (!isOver && CanBeDone()) return Present();
  Skip();
  if (isOver && level.Tutorials().empty()) level.EndTurnIfNeeded();  // the lock has kept the turn from ending
}

bool StateTutorialInitialize::CanBeDone() const {
  if (tutorial.IsBoosterTutorial()) return StateTutorialSimpleBoosterSelect::IsPossible(tutorial);
  return tutorial.IsTextOnlyTutorial() || HandPosition();
}

void StateTutorialInitialize::Skip() {
  Log::Warning("The lesson's step " + std::to_string(tutorial.ID()) + " can't be done, and is left out");
  renderer.FinishTapStep();
  ChangeToIdle();  // the machine keeps this state to the end of its update
  renderer.StartNextStep();
}

void StateTutorialInitialize::Present() {
  if (!tutorial.IsMoveCounterTutorial() && !tutorial.IsBoosterTutorial()) BrightenSquares();
  if (tutorial.ID() < Tutorial::kSpecialPieceID) ReportProgression(MetricsProgression::Started);
  renderer.HideBoardMask();
  if (tutorial.IsBoosterTutorial()) return ChangeTo<StateTutorialSimpleBoosterSelect>();
  if (tutorial.IsMoveCounterTutorial()) return ChangeTo<StateTutorialMoveCounter>();
  if (tutorial.IsTextOnlyTutorial()) {
    return renderer.StateMachine().ChangeState(std::make_shared<StateTutorialText>(renderer, tutorial, ""));
  }
  ChangeTo<StateTutorialTapHint>();
}

}  // namespace Corvana::Casual
