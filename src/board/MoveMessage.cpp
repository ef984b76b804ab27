#include "board/MoveMessage.h"

#include "board/PieceWhorl.h"

namespace Corvana::Casual {

int MoveMessage::TapPieceId() const {
  const PieceWhorl* piece = hit.GetPiece(hit.TapPosition());
  return piece ? piece->ID() : 0;
}

}  // namespace Corvana::Casual
