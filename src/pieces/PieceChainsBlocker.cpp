// Chains that hold another piece, and its cell. A group that clears beside them or any strike sets it free: from then
// on it is as if the level had put it there.
#include <utility>

#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceChainsBlocker : public PieceBlocker {
 public:
  explicit PieceChainsBlocker(Node* sceneNode) : PieceBlocker("chainsBlocker", sceneNode) { holdsItsCell = true; }
  void SetUp(const PieceTag& tag) {
    PieceBlocker::SetUp(tag);
    SetColor(0);  // the tag's is that of the child
  }
};

class PieceChainsBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void DestroyPiece() override;
  static void Describe(Binder& b);

 private:
  bool YieldsTo(const Hit& adjacentHit) const override { return adjacentHit.IsGroupOfCubes(); }
  void LeaveBoard() override;
  void ConfigureChildPiece();
  void UnpackChildPiece();

  Ref<Node> mechanic, mechanicSmaller;  // where the child is shown
  PieceWhorl* childPiece = nullptr;     // not on the board, and deaf to the level
};
COMPONENT(PieceChainsBlockerBehaviour)

void PieceChainsBlockerBehaviour::Describe(Binder& b) {
  PieceBlockerBehaviour::Describe(b);
  FIELDS(PieceChainsBlockerBehaviour, mechanic, mechanicSmaller);
}

void PieceChainsBlockerBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceBlockerBehaviour::SetPiece(newPiece);
  childPiece = ILevel::Current().PieceFactory().Spawn(Blocker().Content());
  if (childPiece) ConfigureChildPiece();
}

void PieceChainsBlockerBehaviour::ConfigureChildPiece() {
  bool isSmallChild = false;
  for (const char* kind : {"special", "teddy", "bunny", "chocolateBox", "grow"}) {
    isSmallChild = isSmallChild || childPiece->TagStartsWith(kind);
  }
  childPiece->SceneNode()->SetParent((isSmallChild ? mechanicSmaller : mechanic).Get(), Keep::LocalPlace);
}

void PieceChainsBlockerBehaviour::LeaveBoard() {
  if (!childPiece) return PieceBlockerBehaviour::LeaveBoard();
  Blocker().HoldCell(false);
  UnpackChildPiece();
}

void PieceChainsBlockerBehaviour::UnpackChildPiece() {
  PieceWhorl& child = *std::exchange(childPiece, nullptr);
  child.ListenToLevelPlay();
  GiveWayTo(child);
  child.SceneNode()->SetScale(1);
  child.OnGameStarted();
}

void PieceChainsBlockerBehaviour::DestroyPiece() {
  PieceWhorl* child = std::exchange(childPiece, nullptr);
  if (child && child->SharedBehavior()) child->SharedBehavior()->DestroyPiece();
  PieceBlockerBehaviour::DestroyPiece();
}

const PieceKind& kChains = PieceKind::Add<PieceChainsBlocker>({.tag = "chainsBlocker", .sceneNode = "chainsBlocker"});

}  // namespace Corvana::Casual
