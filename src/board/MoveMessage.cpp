/*
 * Reads a move by its hit's tap position, for the tapped piece's number and for a line of log
 * text.
 */
#include "board/MoveMessage.h"

#include "board/PieceWhorl.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

int MoveMessage::TapPieceId() const {
  // A group without a tap yet has no piece there and gives 0.
  const PieceWhorl* piece = hit.GetPiece(hit.TapPosition());
  return piece ? piece->ID() : 0;
}

std::string MoveMessage::ToChatMessage() const {
  return std::string(AppSettings::kChatMovePrefix) + std::to_string(moveNumber) + ":" + std::to_string(timeStamp) +
         ":" + hit.TapPosition().Key() + ":" + fromPlayer + ":" + (isBooster ? "true" : "false");
}

}  // namespace Corvana::Casual
