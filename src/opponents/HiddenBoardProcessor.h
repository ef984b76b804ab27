// Tries moves on the board of the running level without anything being seen of it, and takes them back: pieces leave
// and fall, blockers are asked what the hit would do to them, a large group leaves its special. Nothing drops in.
//
// Only while the board is at rest, and every move is taken back before play goes on.
#pragma once

#include <array>

#include "board/WhorlBoard.h"
#include "opponents/RemoveMatchResult.h"

namespace Corvana::Casual {

// What a piece sets off when it is struck. It may stand for itself, or be carried by a cube.
enum class SpecialKind { None, Bomb, BlastHorizontal, BlastVertical, Lightning };
SpecialKind SpecialOf(const PieceWhorl& piece);

class HiddenBoardProcessor : public StagioBase {
 public:
  static constexpr int kMostMoves = 6;  // on top of each other
  HiddenBoardProcessor();

  // The move's slot, until it is taken back. On top of too many others nothing happens: none, and a word in the log.
  const RemoveMatchResult* RemoveMatchUpdateBoard(const MoveMessage& move);
  // Takes the last move back. True when the board is as it was before the first one. Throws ArgumentError without one.
  bool RollbackMatch();

  // About how many cubes the move would clear, with the specials that they carry, and much more for each teddy of a
  // duel that it would bring home. Leaves the board as it is; needs a free slot, and is 0 without.
  int GetMoveImpact(const MoveMessage& move);

 private:
  RemoveMatchResult* GetNextEmptyRemoveMatchResult(const MoveMessage& move);
  void RaiseOnHiddenHit(RemoveMatchResult& result, bool rollback);
  void TakeOff(RemoveMatchResult& result, PieceWhorl& piece);
  void RemoveMatch(RemoveMatchResult& result);
  void LetPiecesFall(RemoveMatchResult& result);

  int GetCubeImpact(RemoveMatchResult& result, PieceWhorl* piece);  // and takes it off the board
  int GetBombPointsImpact(RemoveMatchResult& result, BoardPosition position);
  int GetBlastPointsImpact(RemoveMatchResult& result, BoardPosition position, bool isHorizontal);
  int GetLightningPointsImpact(RemoveMatchResult& result);

  WhorlBoard* board = nullptr;      // asked for with each move, since it is used so often
  std::vector<BoardPosition> told;  // of the hit that is being raised
  std::array<RemoveMatchResult, kMostMoves> moveProcessResults;
  int slotsInUse = 0;
};

}  // namespace Corvana::Casual
