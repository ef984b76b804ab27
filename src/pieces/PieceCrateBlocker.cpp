// A wooden box that fills its cell. Two cubes that clear beside it break it, and so does whatever strikes it. It is
// worth nothing, but the cell is free.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceCrateBlocker : public PieceBlocker {
 public:
  explicit PieceCrateBlocker(Node* sceneNode) : PieceBlocker("crateBlocker", sceneNode) {
    SetShortTag("crate");
    holdsItsCell = true;
  }
};

const PieceKind& kCrate =
    PieceKind::Add<PieceCrateBlocker>({.tag = "crateBlocker", .sceneNode = "blockerCrate", .shortName = "crb"});

}  // namespace Corvana::Casual
