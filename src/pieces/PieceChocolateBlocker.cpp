// A wall of chocolate bricks, up to three layers thick. It fills its cell. Each group of cubes that clears beside it
// and each strike takes a layer; a coloured wall yields only to cubes of its colour.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceChocolateBlocker : public PieceBlocker {
 public:
  explicit PieceChocolateBlocker(Node* sceneNode) : PieceBlocker("chocolateBlocker", sceneNode) {
    SetShortTag("chocolate");
    holdsItsCell = true;
  }
  int Points() const override { return Layers() == 1 ? 900 : 1200; }
};

const PieceKind& kChocolate = PieceKind::Add<PieceChocolateBlocker>(
    {.tag = "chocolateBlocker", .sceneNode = "chocolateBlocker", .shortName = "cho", .mostLayers = 3});

}  // namespace Corvana::Casual
