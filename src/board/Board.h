// A grid of squares with pieces on them. The game's board is WhorlBoard.
//
// It owns its squares. Pieces belong to the factory, which frees none before the level is over.
#pragma once

#include <memory>
#include <string_view>
#include <vector>

#include "board/Piece.h"
#include "board/Square.h"

namespace Corvana::Casual {

class Board : public StagioBase {
 public:
  static constexpr int kMaxSide = 20;  // a screen shows 9 columns
  Board(int rows, int columns);        // throws ArgumentError for a size that no level has

  int Rows() const { return rows; }
  int Columns() const { return columns; }
  bool IsValidPosition(BoardPosition p) const {
    return p.row >= 0 && p.row < rows && p.column >= 0 && p.column < columns;
  }

  // --- Reading; none outside the board
  Square* GetSquare(BoardPosition position) const;
  Piece* GetPiece(BoardPosition position) const;

  // --- Changing; outside the board they throw ArgumentError and change nothing
  Square& ReplaceSquare(std::unique_ptr<Square> square, BoardPosition position);
  // The piece is given its place and numbered if it has no number yet. Where it stood before is the caller's business.
  void SetPiece(Piece& piece, BoardPosition position);
  void EmptyCell(BoardPosition position);
  int GeneratePieceNumber() { return nextPieceNumber++; }

 protected:
  // All squares in the order in which the level laid them. Those replaced since stay to the end: a square may be at
  // work while it is replaced.
  const std::vector<std::unique_ptr<Square>>& Squares() const { return squares; }

 private:
  struct Cell {
    Square* square = nullptr;
    Piece* piece = nullptr;
  };
  Cell& At(BoardPosition position);
  size_t IndexOf(BoardPosition p) const { return static_cast<size_t>(p.row * columns + p.column); }

  int rows, columns;
  std::vector<Cell> cells;
  std::vector<std::unique_ptr<Square>> squares;
  int nextPieceNumber = 1;
};

}  // namespace Corvana::Casual
