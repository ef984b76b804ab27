// A light bulb that falls with the others. The first strike, or cubes of its colour that clear beside it, switch it on;
// the second one breaks it.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceLightBulbBlocker : public PieceBlocker {
 public:
  explicit PieceLightBulbBlocker(Node* sceneNode) : PieceBlocker("lightBulb", sceneNode) {}
  int Points() const override { return 1200; }
};

const PieceKind& kLightBulb =
    PieceKind::Add<PieceLightBulbBlocker>({.tag = "lightBulb", .sceneNode = "lightBulbBlocker"});

}  // namespace Corvana::Casual
