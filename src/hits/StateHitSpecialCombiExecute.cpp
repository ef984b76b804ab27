/*
 * Fires the specials of one kind one after another. Enter collects them once, so later arrivals
 * aren't included; UpdateState waits, lets the subclass choose one and hands it to the board
 * processor as a hit of its own. When the list is empty, it hides the modal and finishes.
 */
#include "hits/StateHitSpecialCombiExecute.h"

#include "board/BoardProcessor.h"
#include "board/ILevel.h"
#include "board/WhorlBoard.h"
#include "hits/StateHitFinished.h"

namespace Corvana::Casual {

namespace {
constexpr double kDelayBeforeFirst = 0.6;
}

void StateHitSpecialCombiExecute::Add(PieceWhorl* piece) {
  if (piece) specials.push_back({piece, piece->ID()});
}

void StateHitSpecialCombiExecute::Enter(IStateMachine&) {
  Collect();
  startTimeStamp = ILevel::Current().Now();
}

void StateHitSpecialCombiExecute::UpdateState(IStateMachine& stateMachine) {
  ILevel& level = ILevel::Current();
  // Entered at 10.0, nothing fires before 10.6; if a bomb fires then, the next one waits until
  // 11.0.
  if (!ILevel::Current().IsPast(startTimeStamp + kDelayBeforeFirst)) return;
  if (specials.empty()) {
    level.SetModalIsVisible(false);
    stateMachine.ChangeState(std::make_shared<StateHitFinished>());
    return;
  }
  if (!ILevel::Current().IsPast(specialExecutedTimeStamp + delayBetween)) return;

  const size_t index = Choose();
  const auto [piece, id] = specials[index];
  const bool isStillThere = piece->ID() == id && !piece->isRecycled;
  const bool isFalling = piece->IsMoving() && piece->IsLocked();
  // It stays in the list. The bombs will ask for the same one again, while the rockets draw anew.
  if (isStillThere && isFalling) return;  // when it has landed
  specials.erase(specials.begin() + static_cast<ptrdiff_t>(index));
  // The entry has been erased but the time stamp is untouched, so the next update can try another
  // without a new wait.
  if (!isStillThere || piece->IsLocked() || !piece->IsOnBoard()) return;  // another one has set it off
  Hit hit(*piece);
  level.Board().RaiseOnHit(hit, false);
  level.BoardProcessor().OnMove(std::move(hit));
  specialExecutedTimeStamp = ILevel::Current().Now();
}

void StateHitSpecialCombiExecuteBombs::Collect() {
  const WhorlBoard& board = ILevel::Current().Board();
  // Choose takes the front of the list, so the order of collecting is the order of firing: with
  // nine rows, row 8 from left to right, then row 7.
  for (int row = board.Rows() - 1; row >= 0; --row) {
    for (int column = 0; column < board.Columns(); ++column) {
      PieceWhorl* piece = board.GetPiece({row, column});
      if (piece && piece->Tag() == "specialBomb") Add(piece);
    }
  }
}

void StateHitSpecialCombiExecuteRockets::Collect() {
  const WhorlBoard& board = ILevel::Current().Board();
  for (int column = 0; column < board.Columns(); ++column) {
    for (int row = 0; row < board.Rows(); ++row) {
      PieceWhorl* piece = board.GetPiece({row, column});
      if (piece && piece->TagStartsWith("specialBlast")) Add(piece);
    }
  }
}

// Needs a list that isn't empty; UpdateState has already left if it is.
size_t StateHitSpecialCombiExecuteRockets::Choose() {
  return static_cast<size_t>(ILevel::Current().Random().Next(static_cast<int>(specials.size())));
}

}  // namespace Corvana::Casual
