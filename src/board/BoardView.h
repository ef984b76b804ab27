// Where the board's cells lie in the world, and which cell a finger touches. The game's view is WhorlBoardView.
#pragma once

#include <optional>

#include "board/Board.h"

namespace Corvana::Casual {

class BoardView : public StagioBase {
 public:
  BoardView(Board& board, Node& parent);
  virtual ~BoardView();

  // --- The layout
  float initialDrawAdjustmentX = 0;  // Draw puts everything this far to the right of its place
  float squareSize = 0;
  float squareSpacing = 0;
  float xPositionAdjustment = 0, yPositionAdjustment = 0;
  Vec3 GetDefaultSquarePosition(BoardPosition position) const;
  Vec3 GetDefaultPiecePosition(BoardPosition position) const;
  static float PieceDepth(float y) { return y * 0.01f; }  // what stands lower is nearer, and drawn in front

  // --- Showing
  void Draw();  // every square makes its tile, and every piece comes to its place
  void AddPiece(Piece& piece) { AddPiece(piece, 0); }  // to its place; does nothing without a node
  Node& BoardContainer() const { return *boardContainer; }

  std::optional<BoardPosition> GetSquarePosition(Vec2 pixels) const;  // under this point of the screen

 private:
  void AddSquare(Square& square, float xAdjustment);
  void AddPiece(Piece& piece, float xAdjustment);

  Board& board;
  Ref<Node> boardContainer;
};

}  // namespace Corvana::Casual
