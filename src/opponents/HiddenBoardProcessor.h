// Tries moves on the board of the running level without anything being seen of it, and takes them back: pieces leave
// and fall, blockers are asked what the hit would do to them, a large group leaves its special. Nothing drops in.
//
// Only while the board is at rest, and every move is taken back before play goes on.
#pragma once

#include <vector>

#include "board/MoveMessage.h"
#include "board/WhorlBoard.h"

namespace Corvana::Casual {

class HiddenBoardProcessor : public StagioBase {
 public:
  static constexpr int kMostMoves = 6;  // on top of each other

  bool RemoveMatchUpdateBoard(const MoveMessage& move);  // false, and nothing happens, on top of too many others
  // Takes the last move back. True when the board is as it was before the first one.
  bool RollbackMatch();

  const std::vector<BoardPosition>& OriginalMatchPositions() const { return results.back().matchPositions; }
  int Points() const { return results.back().points; }  // of the blockers that the last move would break

 private:
  struct Moved {
    PieceWhorl* piece;
    BoardPosition from;
  };
  struct RemoveMatchResult {
    MoveMessage move;
    std::vector<BoardPosition> matchPositions;
    std::vector<Moved> moved;  // or taken off, in that order
    PieceWhorl* newSpecial = nullptr;
    int points = 0;
  };

  void RaiseOnHiddenHit(RemoveMatchResult& result, bool rollback);
  void TakeOff(RemoveMatchResult& result, PieceWhorl& piece);
  void RemoveMatch(RemoveMatchResult& result);
  void LetPiecesFall(RemoveMatchResult& result);

  std::vector<RemoveMatchResult> results;  // of the moves that aren't taken back yet
};

}  // namespace Corvana::Casual
