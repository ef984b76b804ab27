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

class PieceCrateBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  // The computer player knows that crates break, and likes it a little.
  std::optional<HiddenHitResult> OnHiddenHit(const Hit&) override {
    Blocker().HoldCell(false);
    return HiddenHitResult{.removeFromBoard = true, .points = 1};
  }
  std::optional<HiddenHitResult> OnHiddenAdjacentHit(const Hit& hit) override {
    return YieldsTo(hit) ? OnHiddenHit(hit) : std::nullopt;
  }
  void OnRollbackHiddenHit(const Hit&) override { Blocker().HoldCell(true); }
  void OnRollbackHiddenAdjacentHit(const Hit& hit) override {
    if (YieldsTo(hit)) Blocker().HoldCell(true);
  }

 private:
  bool YieldsTo(const Hit& adjacentHit) const override { return adjacentHit.IsCube() && adjacentHit.Count() > 1; }
};
COMPONENT(PieceCrateBlockerBehaviour)

const PieceKind& kCrate =
    PieceKind::Add<PieceCrateBlocker>({.tag = "crateBlocker", .sceneNode = "blockerCrate", .shortName = "crb"});

}  // namespace Corvana::Casual
