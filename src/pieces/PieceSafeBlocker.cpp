// A safe that falls with the others. Only a strike opens it; its diamond flies to the target. It brings no points.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceSafeBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void Draw() override { PlayState("Default"); }
  void OnAdjacentHit(const Hit&, float) override {}

 private:
  void MoveToNextState() override {
    if (!Blocker().IsLocked()) StartSteplet(DelayedOpenSafe());  // else it falls, or opens already
  }

  Steplet DelayedOpenSafe() {
    co_await CollectAtEndOfFrame();
    SendToTarget("safeDiamond", FindTarget(), Owner().WorldPosition());
    ShowLayerBreaking();
    Vanish();
  }
};
COMPONENT(PieceSafeBlockerBehaviour)

const PieceKind& kSafe = PieceKind::Add<PieceBlocker>({.tag = "safeBlocker", .sceneNode = "safeBlocker"});
const PieceKind& kSafeDiamond = PieceKind::Add<PieceBlocker>({.tag = "safeDiamond", .sceneNode = "safeDiamond"});

}  // namespace Corvana::Casual
