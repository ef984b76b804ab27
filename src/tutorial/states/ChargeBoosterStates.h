// The lesson of a duel's charged booster: a move that charges it, then its use. No step's code leads here; whoever
// wants it puts StateTutorialBoosterCharge into the renderer's machine. While either waits for the player, the turn's
// countdown stands still.
#pragma once

#include <optional>

#include "tutorial/states/TutorialState.h"

namespace Corvana::Casual {

class StateTutorialBoosterCharge : public TutorialState {
 public:
  using TutorialState::TutorialState;
  void Enter(IStateMachine&) override;
  void UpdateState(IStateMachine&) override;
  void Exit() override;
  void OnMove(const Hit&) override;

 private:
  bool handTapStarted = false;
  bool countDownWasEnabled = false;
};

// Once the booster is charged and it is the player's move, the board takes no taps until the booster is used.
class StateTutorialBoosterUse : public TutorialState, public IBoardProcessorObserver {
 public:
  using TutorialState::TutorialState;
  void Enter(IStateMachine&) override { level.BoardProcessor().Attach(*this); }
  void UpdateState(IStateMachine&) override;
  void Exit() override;
  void OnBoosterIsCharged(bool toLocalPlayer) override;
  void OnTurnStarted(bool isLocalPlayerTurn) override;
  void OnCountDownStarted(bool isLocalPlayerTurn) override;
  void OnProcessingCompleted() override;
  void OnBooster(int) override;

 private:
  void ShowHelp();

  bool boosterIsCharged = false;
  bool cancelOnProcessingCompletedCheck = false;  // the help waits for the countdown of the turn that has begun
  std::optional<double> nextCheck;
  BoardLock untilCountDown;
  std::optional<bool> countDownWasEnabled;  // while the help shows
};

}  // namespace Corvana::Casual
