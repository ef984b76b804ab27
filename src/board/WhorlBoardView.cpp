#include "board/WhorlBoardView.h"

#include <cmath>

#include "engine/motion/Tween.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

namespace {
constexpr float kSlideDistance = 10;
}

WhorlBoardView::WhorlBoardView(WhorlBoard& board, Node& parent) : BoardView(board, parent), whorlBoard(board) {
  initialDrawAdjustmentX = -kSlideDistance;
  yPositionAdjustment = kDefaultYPositionAdjustment;
}

void WhorlBoardView::Show() { Tween::Move(BoardContainer(), {kSlideDistance, 0, 0}, 0.4f).By(Ease::OutBack); }

PieceWhorl* WhorlBoardView::GetSeenPiece(BoardPosition cell) const {
  if (PieceWhorl* piece = whorlBoard.GetPiece(cell)) return piece;
  const float height = GetDefaultPiecePosition(cell).y;
  for (BoardPosition end = cell; end.row >= 0; --end.row) {
    const SquareWhorl* square = whorlBoard.GetSquare(end);
    PieceWhorl* falling = square ? square->WaitingForPiece() : nullptr;
    const Node* node = falling ? falling->SceneNode() : nullptr;
    if (node && std::abs(node->WorldPosition().y - height) < AppSettings::kSquareSize / 2) return falling;
  }
  return nullptr;
}

}  // namespace Corvana::Casual
