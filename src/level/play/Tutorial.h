// One step of a level's lesson: the squares that it is about, each with a code. A code is matched exactly unless it
// ends in "...":
//
//   S             a square to tap; the hand points at the last one
//   B...          a booster's lesson: "B2" teaches booster 2, with this square as its target
//   T...          only a text, and every tap is allowed; "TB" explains the moves of a duel's turn
//   SWP, M        where a switch starts; the hand points here rather than at an "S"
//   AS, AM        selected, or matched, by itself
//   MR..., ML...  a rotation to the right or left
//   LIT           or any other: only bright, as the blocker that the step is about
//
// What asks for the world or the board means those of the running level.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "board/MoveMessage.h"
#include "board/MoveType.h"

namespace Corvana::Casual {

struct TutorialPosition {
  BoardPosition position;
  std::string type;  // its code
};

class Tutorial {
 public:
  static constexpr int kSpecialPieceID = 99;  // of the step for the first special; a level's own count from 1

  explicit Tutorial(int id) : id(id) {}
  void AddPosition(BoardPosition position, const std::string& code);

  int ID() const { return id; }
  const std::vector<TutorialPosition>& Positions() const { return positions; }
  int BoosterID() const { return boosterID; }
  MoveType Type() const { return moveType; }  // of the first code that names one
  bool IsAutoSelect() const { return isAutoSelect; }
  bool IsAutoMatch() const { return isAutoMatch; }
  bool IsSwitchTutorial() const { return switchStartPosition.has_value(); }
  bool IsBoosterTutorial() const { return isBoosterTutorial; }
  bool IsTextOnlyTutorial() const { return isTextOnlyTutorial; }
  bool IsMoveCounterTutorial() const { return isMoveCounterTutorial; }

  // --- Its squares
  bool IsTutorialPosition(BoardPosition position) const;
  bool IsValidTapPosition(BoardPosition position) const { return isTextOnlyTutorial || IsTutorialPosition(position); }
  const TutorialPosition* GetSelectPosition(BoardPosition position) const;  // its first entry that is no "M" or "AM"
  std::optional<BoardPosition> SwitchStartPosition() const;                 // where the hand taps
  std::optional<BoardPosition> SwitchEndPosition() const;                   // the selection's other end
  MoveMessage GetMoveMessage() const;                                       // with the pieces on its squares

  // --- The corners of what is selected, and of all its squares
  BoardPosition BottomLeftSelectBoardPosition() const { return {selection.rowMin, selection.columnMin}; }
  BoardPosition BottomRightSelectBoardPosition() const { return {selection.rowMin, selection.columnMax}; }
  BoardPosition TopRightSelectBoardPosition() const { return {selection.rowMax, selection.columnMax}; }
  BoardPosition TopLeftSelectBoardPosition() const { return {selection.rowMax, selection.columnMin}; }
  BoardPosition BottomLeftBoardPosition() const { return {whole.rowMin, whole.columnMin}; }
  BoardPosition TopRightBoardPosition() const { return {whole.rowMax, whole.columnMax}; }
  Vec3 BottomLeftSelectWorldPosition() const { return InWorld(BottomLeftSelectBoardPosition()); }
  Vec3 TopRightSelectWorldPosition() const { return InWorld(TopRightSelectBoardPosition()); }
  Vec3 BottomLeftWorldPosition() const { return InWorld(BottomLeftBoardPosition()); }
  Vec3 TopRightWorldPosition() const { return InWorld(TopRightBoardPosition()); }
  bool IsInTopSectionOfBoard() const;  // the selection reaches further above the middle than below it
  bool IsInRightSectionOfBoard() const;

 private:
  struct Bounds {
    int rowMin = 1000, rowMax = -1, columnMin = 1000, columnMax = -1;
    void Widen(BoardPosition position);
  };
  static Vec3 InWorld(BoardPosition position);

  int id;
  std::vector<TutorialPosition> positions;
  Bounds selection, whole;
  MoveType moveType = MoveType::Unknown;
  bool isAutoSelect = false, isAutoMatch = false;
  bool isBoosterTutorial = false, isTextOnlyTutorial = false, isMoveCounterTutorial = false;
  int boosterID = 0;
  std::optional<BoardPosition> switchStartPosition, sPosition;
};

}  // namespace Corvana::Casual
