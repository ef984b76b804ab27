// A balloon that falls with the others and pops at the first strike, or when cubes of its colour clear beside it.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceSingleBalloonBlocker : public PieceBlocker {
 public:
  explicit PieceSingleBalloonBlocker(Node* sceneNode) : PieceBlocker("singleBalloon", sceneNode) {}
  int Points() const override { return 1200; }
};

const PieceKind& kSingleBalloon =
    PieceKind::Add<PieceSingleBalloonBlocker>({.tag = "singleBalloon", .sceneNode = "singleBalloonBlocker"});

}  // namespace Corvana::Casual
