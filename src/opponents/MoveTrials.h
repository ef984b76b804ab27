// What moves would come to. They are tried on the hidden board, which is as before when any of these returns.
#pragma once

#include <vector>

#include "opponents/HiddenBoardProcessor.h"
#include "opponents/MoveSelection.h"

namespace Corvana::Casual {

bool IsLarge(const Hit& hit);  // a group of cubes that leaves a special
// One that stands on the board, or that a cube carries.
inline bool HoldsSpecial(const Hit& hit) { return hit.IsSpecial() || hit.CubedSpecialCount() > 0; }

class MoveTrials : public StagioBase {
 public:
  HiddenBoardProcessor& HiddenBoard() { return hiddenBoard; }

  // Of a move that the hidden board shows right now.
  MoveResult GetMoveResult(const MoveMessage& move, const RemoveMatchResult& tried) const;
  MoveSelection GetMoveSelection(MoveMessage move, BoardPosition tapPosition);

  // The tap leaves a large group where the cleared one was, or one with a special; of a group that holds specials, one
  // of them sets off the new one.
  bool IsGoodTap(const MoveMessage& move);
  bool MatchCreatesLongMatch(MoveMessage move);  // at any of its taps

  // About how many cubes the move clears with its specials, each of which counts once.
  int GetMoveImpact(const MoveMessage& move);

 private:
  bool LeavesLargeGroup(const MoveMessage& move, int minimumSize);
  int GetCubeImpact(const PieceWhorl* piece, const Hit& match);
  int GetBombPointsImpact(BoardPosition position, const Hit& match);
  int GetBlastPointsImpact(BoardPosition position, bool isHorizontal, const Hit& match);
  int GetLightningPointsImpact(const Hit& match);

  HiddenBoardProcessor hiddenBoard;
  std::vector<int> processedSpecials;  // by their ids
};

// --- How two moves touch each other
bool Match1RemovesMatch2(const Hit& match1, const Hit& match2);  // clearing the first moves a piece of the second
BoardPosition GetPostMatchCubePosition(const PieceWhorl& piece, const Hit& match);  // where it falls to
std::vector<MoveMessage> SortMatchesByLength(std::vector<MoveMessage> matches);     // the largest first
std::vector<MoveMessage> SortMatchesByMaxRow(std::vector<MoveMessage> matches);     // the highest first

}  // namespace Corvana::Casual
