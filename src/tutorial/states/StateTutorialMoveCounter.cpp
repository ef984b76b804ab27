#include "tutorial/states/StateTutorialMoveCounter.h"

#include "data/database/DataAdapter.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void StateTutorialMoveCounter::Enter(IStateMachine&) {
  TutorialCharacterBehaviour& character = renderer.Character();
  character.DisableMoveReminder();
  if (const std::string text = SelectText(); !text.empty()) {
    character.SetText(text, true);
    character.Show(tutorial);
  }
  level.SetMovesPerTurn(AppSettings::Current().multiplayerPlayMovesPerTurn);
  level.countDownEnabled = true;
  pause = PointAtMoveCount();
}

void StateTutorialMoveCounter::UpdateState(IStateMachine&) {
  if (!removeLockNextFrame) {
    if (IsNewSingleTouch()) Finish();
    return;
  }
  if (level.Tutorials().empty()) {
    renderer.Character().ResetMoveReminderTiming();
    renderer.Character().EnableMoveReminder();
  }
  ChangeToIdle();
  renderer.StartNextStep();  // nothing falls after this step, and the next one already decides which taps count
}

void StateTutorialMoveCounter::Finish() {
  renderer.Character().Hide();
  ReportTutorialStep();
  renderer.RemoveStep();
  Game::Instance().DataAdapter()->PlayerStore().SetCompletedTutorial(1);
  removeLockNextFrame = true;
}

void StateTutorialMoveCounter::Exit() {
  renderer.Character().Hide();
  StopPointingAtMoveCount();
  pause = nullptr;
}

}  // namespace Corvana::Casual
