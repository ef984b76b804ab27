#include "board/Square.h"

#include <charconv>

namespace Corvana::Casual {

std::string Square::GetName(BoardPosition position) {
  return std::string(kNamePrefix) + std::to_string(position.row) + ":" + std::to_string(position.column);
}

std::optional<BoardPosition> Square::GetPositionFromName(std::string_view name) {
  if (!name.starts_with(kNamePrefix)) return std::nullopt;
  name.remove_prefix(kNamePrefix.size());
  const char* end = name.data() + name.size();
  BoardPosition position;
  const auto row = std::from_chars(name.data(), end, position.row);
  if (row.ec != std::errc() || row.ptr == end || *row.ptr != ':') return std::nullopt;
  const auto column = std::from_chars(row.ptr + 1, end, position.column);
  if (column.ec != std::errc() || column.ptr != end) return std::nullopt;
  return position;
}

}  // namespace Corvana::Casual
