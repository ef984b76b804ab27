#include "tutorial/states/StateTutorialTapHint.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

// --- The tap hint ---------------------------------------------------------------------------------------------------

void StateTutorialTapHint::Enter(IStateMachine&) {
  renderer.ShowBoardMask();
  if (const std::string text = SelectText(); !text.empty()) {
    renderer.Character().SetText(text);
    renderer.Character().ShowBelowBoard();
  }
  renderer.Header().Show(level.LevelPosition(), tutorial.ID());
  for (const auto& pad : level.Loader().TransporterPads()) pad->Raise();
}

void StateTutorialTapHint::UpdateState(IStateMachine&) {
  const std::optional<BoardPosition> start = HandPosition();
  if (!start) return renderer.Start(tutorial);  // ivy grows only once the board is free, and may take the step's cubes
  if (handTapStarted || !HasLasted(0.3)) return;
  handTapStarted = true;
  TapWithHand(*start);
}

void StateTutorialTapHint::OnMove(const Hit&) {
  constexpr std::pair<int, const char*> kEvents[] = {
      {1, "tutorial_tapBasic"},  {2, "tutorial_tapWall"}, {3, "tutorial_tapPearl"},    {5, "tutorial_tapTeddy"},
      {7, "tutorial_tapRocket"}, {9, "tutorial_tapBomb"}, {10, "tutorial_tapTeddyBig"}};
  for (const auto& [position, event] : kEvents) LogLessonEvent(position, event);
  ReportProgression(MetricsProgression::Completed);
  if (tutorial.ID() == Tutorial::kSpecialPieceID) {
    Game::Instance().LocalPlayer()->SetFinishedSpecialTutorial(true);
    Game::Instance().LocalPlayer()->Save();
  }
  renderer.FinishTapStep();
  const std::string text = FinishText();
  if (text.empty()) return ChangeToIdle();
  renderer.StateMachine().ChangeState(std::make_shared<StateTutorialText>(renderer, tutorial, text));
}

void StateTutorialTapHint::Exit() {
  HideCharacterMaskAndHand();
  renderer.Header().Hide();
  for (const auto& pad : level.Loader().TransporterPads()) pad->Lower();
}

// --- The text -------------------------------------------------------------------------------------------------------

void StateTutorialText::UpdateState(IStateMachine&) {
  if (level.boosters.IsAnyRunning()) return renderer.Character().Hide();  // aiming has a mask and a text of its own
  if (!showMessage || !HasLasted(1.4)) return;
  showMessage = false;
  renderer.ShowMaskAroundBoard();
  renderer.Character().SetText(message);
  renderer.Character().ShowBelowBoard();
}

void StateTutorialText::OnMove(const Hit&) {
  renderer.Character().EnableMoveReminder();
  ChangeToIdle();
}

void StateTutorialText::Exit() {
  renderer.Character().Hide();
  renderer.HideBoardMask();
  renderer.ResetBoardMask();
}

}  // namespace Corvana::Casual
