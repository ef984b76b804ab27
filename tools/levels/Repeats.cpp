/*
 * Finds the earlier level whose board a new one repeats. Add reads the level into two sets of
 * cells, holes and things, as it is and mirrored, and compares both with the boards kept from
 * earlier calls, so the order of calls decides which level is the repeat.
 */
#include "tools/levels/Repeats.h"

#include <algorithm>

#include "data/levels/FactoryTags.h"

namespace Corvana::Casual {

Repeats::Board Repeats::Read(const std::string& name, const LevelVersion& level, bool isMirrored) {
  Board board{.name = name, .rows = level.Rows(), .columns = level.Columns()};
  const auto cellOf = [&](const PlacedTag& placed) {
    // With 9 columns, column 2 becomes 6.
    const int column = isMirrored ? level.Columns() - 1 - placed.column : placed.column;
    return static_cast<size_t>(placed.row * LevelCheck::kMaxColumns + column);
  };
  for (const PlacedTag& square : level.Squares()) {
    if (!FactoryTags::HoldsPieces(square.tag)) {
      board.holes.set(cellOf(square));
    } else if (square.tag != "default") {
      board.things.set(cellOf(square));
    }
  }
  for (const PlacedTag& piece : level.Pieces()) {
    // Cubes leave no mark.
    if (FactoryTags::CubeColour(piece.tag) == 0) board.things.set(cellOf(piece));
  }
  return board;
}

bool Repeats::AreAlike(const Board& one, const Board& other) {
  constexpr double kOtherOutline = 0.07, kSameThings = 0.8;
  if (one.rows != other.rows || one.columns != other.columns) return false;
  const auto cells = static_cast<double>(one.rows * one.columns);
  // On 9 by 9 cells the limit is 5.67, so five cells may differ and six may not.
  if (static_cast<double>((one.holes ^ other.holes).count()) > kOtherOutline * cells) return false;
  const auto both = static_cast<double>((one.things & other.things).count());
  // Of ten cells with things in either board, eight must be shared. Boards without things are
  // never alike.
  return both > 0 && both >= kSameThings * static_cast<double>((one.things | other.things).count());
}

std::string Repeats::Add(const std::string& name, const LevelVersion& level) {
  const Board board = Read(name, level, false), mirrored = Read(name, level, true);
  const auto earlier = std::ranges::find_if(
      boards, [&](const Board& other) { return AreAlike(board, other) || AreAlike(mirrored, other); });
  const std::string repeated = earlier == boards.end() ? "" : earlier->name;
  boards.push_back(board);
  return repeated;
}

}  // namespace Corvana::Casual
