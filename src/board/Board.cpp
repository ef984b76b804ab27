/*
 * Keeps the grid as one flat, row-major array of cells that point at a square and a piece. Reads
 * outside it give null, while each change of a cell goes through At, which throws before anything
 * is touched.
 */
#include "board/Board.h"

#include "engine/base/Errors.h"

namespace Corvana::Casual {

Board::Board(int rows, int columns) : rows(rows), columns(columns) {
  if (rows < 1 || rows > kMaxSide || columns < 1 || columns > kMaxSide) {
    throw ArgumentError("a board of " + std::to_string(rows) + " rows and " + std::to_string(columns) + " columns");
  }
  cells.resize(static_cast<size_t>(rows) * columns);
}

Square* Board::GetSquare(BoardPosition position) const {
  return IsValidPosition(position) ? cells[IndexOf(position)].square : nullptr;
}

Piece* Board::GetPiece(BoardPosition position) const {
  return IsValidPosition(position) ? cells[IndexOf(position)].piece : nullptr;
}

Board::Cell& Board::At(BoardPosition position) {
  if (!IsValidPosition(position)) throw ArgumentError("the board has no cell " + position.Key());
  return cells[IndexOf(position)];
}

Square& Board::ReplaceSquare(std::unique_ptr<Square> square, BoardPosition position) {
  Cell& cell = At(position);
  // Taken before the move below, which leaves the unique_ptr empty.
  cell.square = square.get();
  square->SetPosition(position);
  squares.push_back(std::move(square));
  return *cell.square;
}

void Board::SetPiece(Piece& piece, BoardPosition position) {
  At(position).piece = &piece;
  piece.SetPosition(position);
  piece.SetIsOnBoard(true);
  // The counter starts at 1, so 0 can mean "no number yet"; a piece that is set on another cell
  // keeps its number.
  if (piece.ID() == 0) piece.SetID(GeneratePieceNumber());
}

void Board::EmptyCell(BoardPosition position) { At(position).piece = nullptr; }

}  // namespace Corvana::Casual
