// The level's board as the player sees it.
#pragma once

#include "board/BoardView.h"
#include "board/WhorlBoard.h"

namespace Corvana::Casual {

class WhorlBoardView : public BoardView {
 public:
  static constexpr float kDefaultYPositionAdjustment = 0.7f;

  WhorlBoardView(WhorlBoard& board, Node& parent);
  void Show();  // the board was drawn beside the screen; it slides in
};

}  // namespace Corvana::Casual
