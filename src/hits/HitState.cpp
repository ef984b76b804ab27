#include "hits/HitState.h"

#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "engine/scene/Time.h"
#include "hits/StateHitFinished.h"

namespace Corvana::Casual {

void BusySquares::Add(BoardPosition position) {
  SquareWhorl* square = ILevel::Current().Board().GetSquare(position);
  if (!square) return;
  square->AddLock();
  squares.push_back(square);
}

void BusySquares::Release() {
  for (SquareWhorl* square : squares) square->RemoveLock();
  squares.clear();
}

void HitState::UpdateState(IStateMachine& stateMachine) {
  if (isDone) {
    if (++frameCount > 1) stateMachine.ChangeState(std::make_shared<StateHitFinished>());
  } else if (IsPast(delay)) {
    Work(stateMachine);
  }
}

void HitState::Begin() {
  ILevel& level = ILevel::Current();
  level.ShowScoreMessage(hit);
  level.PieceCollectManager().Reset();
  StartClock();
}

void HitState::StartClock() { startTimeStamp = Time::Fixed(); }

bool HitState::IsPast(double seconds) const { return Time::FixedIsPast(startTimeStamp + seconds); }

void HitState::Close() {
  ILevel& level = ILevel::Current();
  busySquares.Release();
  level.Board().RemoveLock();
  level.BoardProcessor().ResumeBoardProcessing();
  isDone = true;
}

}  // namespace Corvana::Casual
