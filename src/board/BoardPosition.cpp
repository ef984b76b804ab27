/*
 * Reads and writes positions as row.column text and tests whether two touch. Whatever Key writes,
 * FromKey reads back as the same position.
 */
#include "board/BoardPosition.h"

#include <charconv>
#include <cstdlib>

#include "engine/base/Errors.h"

namespace Corvana::Casual {

BoardPosition BoardPosition::FromKey(std::string_view key) {
  std::string_view text = key;
  if (text.starts_with('"')) text.remove_prefix(1);
  if (text.ends_with('"')) text.remove_suffix(1);

  const char* end = text.data() + text.size();
  BoardPosition position;
  const auto row = std::from_chars(text.data(), end, position.row);
  if (row.ec == std::errc() && row.ptr != end && *row.ptr == '.') {
    const auto column = std::from_chars(row.ptr + 1, end, position.column);
    // The column must use up the rest of the text: "3.5" gives row 3 and column 5, while "3", "3."
    // and "3.5x" all reach the throw.
    if (column.ec == std::errc() && column.ptr == end) return position;
  }
  throw FormatError("\"" + std::string(key) + "\" is no position; one is written row.column, as 3.5");
}

std::string BoardPosition::Key() const { return std::to_string(row) + "." + std::to_string(column); }

bool BoardPosition::IsNeighbor(BoardPosition other) const {
  return std::abs(row - other.row) + std::abs(column - other.column) == 1;
}

}  // namespace Corvana::Casual
