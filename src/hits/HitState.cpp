/*
 * Runs the common life of a hit's state. Begin starts the clock; UpdateState then calls Work at
 * each step after the delay, until Close or FinishLater marks the state as done.
 */
#include "hits/HitState.h"

#include <utility>

#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "hits/StateHitFinished.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

void BusySquares::Add(BoardPosition position) {
  SquareWhorl* square = ILevel::Current().Board().GetSquare(position);
  if (!square) return;
  // Locks are counted by entry: a square added twice gets two locks, and Release takes both off
  // again.
  square->AddLock();
  squares.push_back(square);
}

void BusySquares::Release() {
  for (SquareWhorl* square : squares) square->RemoveLock();
  squares.clear();
}

void HitState::UpdateState(IStateMachine& stateMachine) {
  if (isDone) {
    // If Work finishes in step 10, the count is 1 in step 11 and 2 in step 12, where the state
    // changes.
    if (++frameCount > 1) stateMachine.ChangeState(std::make_shared<StateHitFinished>());
  } else if (IsPast(delay)) {
    const Earnings earned;
    Work(stateMachine);
    credited += earned.Sum();
    if (isDone) ShowCredited();
  }
}

void HitState::Begin() {
  ILevel& level = ILevel::Current();
  level.PieceCollectManager().Reset();
  StartClock();
}

void HitState::StartClock() { startTimeStamp = ILevel::Current().Now(); }

bool HitState::IsPast(double seconds) const { return ILevel::Current().IsPast(startTimeStamp + seconds); }

void HitState::ShowCredited() {
  // The exchange sets the sum to 0, so points already shown don't appear again in a later message.
  if (credited > 0) ILevel::Current().ShowScoreMessage(hit, std::exchange(credited, 0));
}

void HitState::Close() {
  ILevel& level = ILevel::Current();
  busySquares.Release();
  level.Board().RemoveLock();
  level.BoardProcessor().ResumeBoardProcessing();
  isDone = true;
}

}  // namespace Corvana::Casual
