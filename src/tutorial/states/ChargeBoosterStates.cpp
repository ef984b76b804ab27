#include "tutorial/states/ChargeBoosterStates.h"

#include "data/database/DataAdapter.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

// --- Charging it ----------------------------------------------------------------------------------------------------

void StateTutorialBoosterCharge::Enter(IStateMachine&) {
  countDownWasEnabled = std::exchange(level.countDownEnabled, false);
  renderer.boardLock.Release();
  BrightenSquares();
  renderer.ShowBoardMask();
  if (const std::string text = SelectText(); !text.empty()) {
    renderer.Character().SetText(text);
    renderer.Character().Show({0, -3.15f});
  }
}

void StateTutorialBoosterCharge::UpdateState(IStateMachine&) {
  if (handTapStarted || !HasLasted(0.5)) return;
  handTapStarted = true;
  if (const auto start = HandPosition()) TapWithHand(*start);
}

void StateTutorialBoosterCharge::OnMove(const Hit&) {
  ReportTutorialStep();
  renderer.RemoveStep();
  renderer.boardLock.Take();
  FinishText().empty() ? ChangeToIdle() : ChangeTo<StateTutorialBoosterUse>();
}

void StateTutorialBoosterCharge::Exit() {
  HideCharacterMaskAndHand();
  level.countDownEnabled = countDownWasEnabled;
}

// --- Using it -------------------------------------------------------------------------------------------------------

void StateTutorialBoosterUse::OnBoosterIsCharged(bool toLocalPlayer) {
  if (!toLocalPlayer) return;
  boosterIsCharged = true;
  if (level.BoardProcessor().ProcessingIsCompleted() && !level.Board().IsLocked() && !level.IsLocked()) ShowHelp();
}

void StateTutorialBoosterUse::OnTurnStarted(bool isLocalPlayerTurn) {
  if (!isLocalPlayerTurn || !boosterIsCharged) return;
  untilCountDown.Take();
  cancelOnProcessingCompletedCheck = true;
}

void StateTutorialBoosterUse::OnCountDownStarted(bool isLocalPlayerTurn) {
  if (isLocalPlayerTurn) ShowHelp();
}

void StateTutorialBoosterUse::OnProcessingCompleted() {
  if (boosterIsCharged && !cancelOnProcessingCompletedCheck) nextCheck = Time::Fixed() + 0.15;
}

void StateTutorialBoosterUse::UpdateState(IStateMachine&) {
  if (!nextCheck || !Time::FixedIsPast(*nextCheck) || !level.BoardProcessor().ProcessingIsCompleted()) return;
  nextCheck.reset();
  ShowHelp();
}

void StateTutorialBoosterUse::ShowHelp() {
  if (!boosterIsCharged || !level.LocalPlayerIsActive() || !level.PlayerHasMovesRemainingInTurn()) return;
  boosterIsCharged = false;
  if (!countDownWasEnabled) countDownWasEnabled = std::exchange(level.countDownEnabled, false);
  untilCountDown.Release();
  renderer.ShowBoardMask();
  renderer.Character().SetText(FinishText());
  renderer.Character().Show({0, -2.45f});
  level.DisableUserInput();
}

void StateTutorialBoosterUse::OnBooster(int) {
  constexpr int kChargeBoosterLesson = 2;
  if (!level.LocalPlayerIsActive()) return;
  if (!level.CompletedTutorial(kChargeBoosterLesson)) {
    Game::Instance().DataAdapter()->PlayerStore().SetCompletedTutorial(kChargeBoosterLesson);
    Preferences::SetInt("showScreenTrainingComplete", 1);
  }
  if (countDownWasEnabled) level.EnableUserInput();
  ChangeToIdle();
}

void StateTutorialBoosterUse::Exit() {
  untilCountDown.Release();
  HideCharacterMaskAndHand();
  if (countDownWasEnabled) level.countDownEnabled = *countDownWasEnabled;
}

}  // namespace Corvana::Casual
