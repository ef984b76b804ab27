#include "level/play/Tutorial.h"

#include <algorithm>

#include "board/ILevel.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "data/levels/LessonCheck.h"

namespace Corvana::Casual {

void Tutorial::Bounds::Widen(BoardPosition position) {
  rowMin = std::min(rowMin, position.row);
  rowMax = std::max(rowMax, position.row);
  columnMin = std::min(columnMin, position.column);
  columnMax = std::max(columnMax, position.column);
}

void Tutorial::AddPosition(BoardPosition position, const std::string& code) {
  positions.push_back({position, code});
  isAutoSelect |= code == "AS";
  isAutoMatch |= code == "AM";
  if (code == "SWP" || code == "M") switchStartPosition = position;
  if (code == "S") sPosition = position;

  if (code == "S" || code == "AS" || code == "SWP" || code.starts_with("MR") || code.starts_with("ML")) {
    selection.Widen(position);
  } else if (code.starts_with("B")) {
    selection = {position.row, position.row, position.column, position.column};
    isBoosterTutorial = true;
    boosterID = LessonCheck::BoosterOf(code).value_or(0);
  } else if (code.starts_with("T")) {
    selection = {position.row, position.row, position.column, position.column};
    isTextOnlyTutorial = true;
    isMoveCounterTutorial |= code == "TB";
  }
  whole.Widen(position);
  if (moveType == MoveType::Unknown) moveType = GetMoveType(code);
}

bool Tutorial::IsTutorialPosition(BoardPosition position) const {
  return std::ranges::count(positions, position, &TutorialPosition::position) > 0;
}

const TutorialPosition* Tutorial::GetSelectPosition(BoardPosition position) const {
  for (const TutorialPosition& entry : positions) {
    if (entry.position == position && entry.type != "M" && entry.type != "AM") return &entry;
  }
  return nullptr;
}

std::optional<BoardPosition> Tutorial::SwitchStartPosition() const {
  return switchStartPosition ? switchStartPosition : sPosition;
}

std::optional<BoardPosition> Tutorial::SwitchEndPosition() const {
  if (!switchStartPosition) return std::nullopt;
  const auto [row, column] = *switchStartPosition;
  if (selection.rowMin == selection.rowMax) {
    return BoardPosition{row, column == selection.columnMin ? selection.columnMax : selection.columnMin};
  }
  return BoardPosition{row == selection.rowMin ? selection.rowMax : selection.rowMin, column};
}

MoveMessage Tutorial::GetMoveMessage() const {
  ILevel& level = ILevel::Current();
  MoveMessage move{.fromPlayer = level.ActivePlayerId()};
  for (const TutorialPosition& entry : positions) move.hit.Add(level.Board().GetPiece(entry.position));
  return move;
}

Vec3 Tutorial::InWorld(BoardPosition position) {
  return ILevel::Current().BoardView().GetDefaultSquarePosition(position);
}

bool Tutorial::IsInTopSectionOfBoard() const {
  return selection.rowMin + selection.rowMax + 2 > ILevel::Current().Board().Rows();
}

bool Tutorial::IsInRightSectionOfBoard() const {
  return selection.columnMin + selection.columnMax + 2 > ILevel::Current().Board().Columns();
}

}  // namespace Corvana::Casual
