// A teddy bear that wants to get home. Nothing can strike it; it falls with the others until it lands on one of the two
// lowest rows, and from there it flies to its target.
#include "board/WhorlBoard.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceTeddyBearBlocker : public PieceBlocker {
 public:
  explicit PieceTeddyBearBlocker(Node* sceneNode) : PieceBlocker("teddyBearBlocker", sceneNode) {
    mustListenToLevelPlay = false;
  }
  int Points() const override { return 3000; }
};

class PieceTeddyBearBlockerBehavior : public PieceBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void Default() override;
  void Falling() override;
  void Bounce() override;

  void OnHit(const Hit&, float) override {}
  void OnAdjacentHit(const Hit&, float) override {}
  void OnMoveCompleted(PieceWhorl& piece) override;

 private:
  Steplet IdleLater();

  StepletHandle idle;
  bool hasFallen = false;  // one that the level put down at home stays there until it is moved
};
COMPONENT(PieceTeddyBearBlockerBehavior)

void PieceTeddyBearBlockerBehavior::SetPiece(PieceWhorl& newPiece) {
  PieceBlockerBehaviour::SetPiece(newPiece);
  hasFallen = false;
}

void PieceTeddyBearBlockerBehavior::Default() {
  constexpr std::string_view kIdle[] = {"Default1", "Default2", "Default3"};
  Pose(kIdle[ILevel::Current().Board().Random().Next(3)]);
}

void PieceTeddyBearBlockerBehavior::Falling() {
  hasFallen = true;
  PieceBlockerBehaviour::Falling();
}

void PieceTeddyBearBlockerBehavior::Bounce() {
  ILevel::Current().PlaySound("sfx-ingame-mech-teddy-falls");
  PieceBlockerBehaviour::Bounce();
  idle.Stop();
  idle = StartSteplet(IdleLater());
}

Steplet PieceTeddyBearBlockerBehavior::IdleLater() {
  co_await Seconds(0.6);
  Default();
}

void PieceTeddyBearBlockerBehavior::OnMoveCompleted(PieceWhorl& piece) {
  constexpr int kHomeRow = 1;
  if (!hasFallen || piece.Row() > kHomeRow || piece.isWaitingToBeRecycled) return;
  piece.isWaitingToBeRecycled = true;
  LockLevelUntilCollected();
  ILevel::Current().PlaySound("sfx-ingame-mech-teddy-free");
  StartSteplet(DelayedFlyToTarget(0.5, "teddy"));
}

const PieceKind& kTeddyBear = PieceKind::Add<PieceTeddyBearBlocker>(
    {.tag = "teddyBearBlocker", .sceneNode = "teddyBearBlocker", .shortName = "ab"});

}  // namespace Corvana::Casual
