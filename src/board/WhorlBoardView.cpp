#include "board/WhorlBoardView.h"

#include "engine/motion/Tween.h"

namespace Corvana::Casual {

namespace {
constexpr float kSlideDistance = 10;
}

WhorlBoardView::WhorlBoardView(WhorlBoard& board, Node& parent) : BoardView(board, parent) {
  initialDrawAdjustmentX = -kSlideDistance;
  yPositionAdjustment = kDefaultYPositionAdjustment;
}

void WhorlBoardView::Show() { Tween::Move(BoardContainer(), {kSlideDistance, 0, 0}, 0.4f).By(Ease::OutBack); }

}  // namespace Corvana::Casual
