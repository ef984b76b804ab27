// A move that was made, or one that could be.
#pragma once

#include <string>

#include "board/Hit.h"

namespace Corvana::Casual {

struct MoveMessage {
  int moveNumber = 0;
  Hit hit{};  // its TapPosition is where the move is made; Nowhere for a group that any of its pieces may start
  double timeStamp = 0;
  std::string fromPlayer{};  // who makes it
  bool isBooster = false;

  int TapPieceId() const;             // 0 for none
  std::string ToChatMessage() const;  // in a line, for logs
};

}  // namespace Corvana::Casual
