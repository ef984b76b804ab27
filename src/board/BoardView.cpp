/*
 * Computes where each cell lies in the world, hangs tiles and pieces under one container node, and
 * turns a touched point back into a cell. The way back goes by name: AddSquare names a tile after
 * its position, and GetSquarePosition reads it from there. The sizes start at 0 and have to be set
 * before Draw.
 */
#include "board/BoardView.h"

#include "engine/input/Collider.h"

namespace Corvana::Casual {

namespace {
constexpr int kSquareLayer = 8;    // of the colliders on the tiles
constexpr float kSquareDepth = 1;  // behind all pieces
}  // namespace

BoardView::BoardView(Board& board, Node& parent) : board(board), boardContainer(&Node::Make("Board", &parent)) {}

BoardView::~BoardView() = default;

// A square's place is half a square lower than the middle of a centred grid; everything on the screen counts on it.
Vec3 BoardView::GetDefaultSquarePosition(BoardPosition position) const {
  const float step = squareSize + squareSpacing;
  // Gaps lie only between squares, so one spacing is taken off. With squares of 1, no spacing or
  // adjustment and a board of 9 by 9, x runs from -4 to 4 and y from -4.5 to 3.5, since only x
  // gets the half square.
  const float width = step * board.Columns() - squareSpacing;
  const float height = step * board.Rows() - squareSpacing;
  return {xPositionAdjustment + squareSize / 2 + step * position.column - width / 2,
          yPositionAdjustment + step * position.row - height / 2, kSquareDepth};
}

Vec3 BoardView::GetDefaultPiecePosition(BoardPosition position) const {
  const Vec3 square = GetDefaultSquarePosition(position);
  return {square.x, square.y, PieceDepth(square.y)};
}

void BoardView::Draw() {
  for (int row = 0; row < board.Rows(); ++row) {
    for (int column = 0; column < board.Columns(); ++column) {
      Square* square = board.GetSquare({row, column});
      if (!square) continue;
      // Has to come before AddSquare, which skips a square without a node.
      square->InitSceneNode();
      AddSquare(*square, initialDrawAdjustmentX);
      if (Piece* piece = board.GetPiece({row, column})) AddPiece(*piece, initialDrawAdjustmentX);
    }
  }
}

void BoardView::AddSquare(Square& square, float xAdjustment) {
  Node* tile = square.SceneNode();
  if (!tile) return;
  const Vec3 place = GetDefaultSquarePosition(square.Position()) + Vec3(xAdjustment, 0);
  tile->SetName(Square::GetName(square.Position()));
  tile->SetWorldPosition(place);
  square.OnPlaced(place);
  tile->SetParent(boardContainer.Get());
}

void BoardView::AddPiece(Piece& piece, float xAdjustment) {
  Node* node = piece.SceneNode();
  if (!node) return;
  node->SetWorldPosition(GetDefaultPiecePosition(piece.Position()) + Vec3(xAdjustment, 0));
  if (node->Parent() != boardContainer.Get()) node->SetParent(boardContainer.Get());
}

std::optional<BoardPosition> BoardView::GetSquarePosition(Vec2 pixels) const {
  const Node* touched = Collider::Under(pixels, kSquareLayer);
  if (!touched) return std::nullopt;
  const Node* parent = touched->Parent();
  // The collider may sit on the tile or on a child of it, and the position stands in the tile's
  // name.
  const bool isPartOfTile = parent && parent->Name().starts_with(Square::kNamePrefix);
  const auto position = Square::GetPositionFromName(isPartOfTile ? parent->Name() : touched->Name());
  return position && board.IsValidPosition(*position) ? position : std::nullopt;
}

}  // namespace Corvana::Casual
