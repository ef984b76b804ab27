// An apple pie that falls with the others. Cubes that clear beside it and strikes each take a bite; the third is the
// last.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceApplePieBlocker : public PieceBlocker {
 public:
  explicit PieceApplePieBlocker(Node* sceneNode) : PieceBlocker("applePieBlocker", sceneNode) {}
  int Points() const override { return 1200; }
};

const PieceKind& kApplePie = PieceKind::Add<PieceApplePieBlocker>(
    {.tag = "applePieBlocker", .sceneNode = "applePieBlocker", .shortName = "apie"});

}  // namespace Corvana::Casual
