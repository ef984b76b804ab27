// A cell of the board. Rows count from the bottom, columns from the left, both from 0.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "foundation/StagioBase.h"

namespace Corvana::Casual {

struct BoardPosition {
  int row = 0, column = 0;

  // "3.5" is row 3, column 5: so level data, tags and messages write a position, with or without quotes around it.
  static BoardPosition FromKey(std::string_view key);  // throws FormatError
  std::string Key() const;

  bool IsNeighbor(BoardPosition other) const;  // the four beside it, not the diagonal ones
  BoardPosition Above(int rows = 1) const { return {row + rows, column}; }
  BoardPosition Below() const { return {row - 1, column}; }
  BoardPosition Left() const { return {row, column - 1}; }
  BoardPosition Right() const { return {row, column + 1}; }
  BoardPosition operator+(BoardPosition o) const { return {row + o.row, column + o.column}; }
  BoardPosition operator-(BoardPosition o) const { return {row - o.row, column - o.column}; }
  bool operator==(const BoardPosition&) const = default;
};

constexpr BoardPosition kNowhere{-1, -1};  // of a piece that was never placed, of a hit that nobody tapped

}  // namespace Corvana::Casual

template <>
struct std::hash<Corvana::Casual::BoardPosition> {
  size_t operator()(Corvana::Casual::BoardPosition p) const noexcept { return size_t(p.row) * 31 + size_t(p.column); }
};
