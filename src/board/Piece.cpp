/*
 * Numbers a piece and renames the node it holds by then.
 */
#include "board/Piece.h"

namespace Corvana::Casual {

void Piece::SetID(int newId) {
  id = newId;
  if (sceneNode) sceneNode->SetName("piece" + std::to_string(id));
}

}  // namespace Corvana::Casual
