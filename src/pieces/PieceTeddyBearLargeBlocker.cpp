// A teddy bear of two by two cells. Nothing can strike it; it falls where both of its columns give way, until it sits
// on one of the two lowest rows, and from there it flies to its target.
#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "pieces/PieceComposedBlocker.h"

namespace Corvana::Casual {

class PieceTeddyBearLargeBlocker : public PieceComposedBlocker {
 public:
  PieceTeddyBearLargeBlocker(std::string tag, Node* sceneNode) : PieceComposedBlocker(std::move(tag), sceneNode) {
    holdsItsCell = false;
    mustListenToLevelPlay = false;
  }
  int Points() const override { return 1000; }
};

class PieceTeddyBearLargeBlockerBehavior : public PieceComposedBlockerBehaviour {
 public:
  // Draws from the board's own generator, so how often this runs changes what later draws from it
  // give.
  void Default() override { Pose("Default" + std::to_string(ILevel::Current().Board().Random().Next(3) + 1)); }
  void Falling() override;
  void Bounce() override;

  void OnHit(const Hit&, float) override {}
  void OnAdjacentHit(const Hit&, float) override {}
  void OnMoveCompleted(PieceWhorl& piece) override;
  void MovePieceToHeader(ILevelTarget* levelTarget, float extraAnimationTime) override;

 private:
  Steplet IdleLater();
  Steplet CollectLater();

  StepletHandle idle;
};
COMPONENT(PieceTeddyBearLargeBlockerBehavior)

void PieceTeddyBearLargeBlockerBehavior::Falling() {
  // A pose put off by an earlier Bounce would otherwise break into the fall up to 0.3 seconds
  // later.
  idle.Stop();
  PieceComposedBlockerBehaviour::Falling();
}

void PieceTeddyBearLargeBlockerBehavior::Bounce() {
  ILevel::Current().PlaySound("sfx-ingame-mech-teddy-large-falls");
  PieceComposedBlockerBehaviour::Bounce();
  // Restarts the wait: after two bounces 0.2 seconds apart, one idle pose follows, 0.5 seconds
  // after the first.
  idle.Stop();
  idle = StartSteplet(IdleLater());
}

Steplet PieceTeddyBearLargeBlockerBehavior::IdleLater() {
  co_await Seconds(0.3);
  Default();
}

void PieceTeddyBearLargeBlockerBehavior::OnMoveCompleted(PieceWhorl& piece) {
  // The move of the one piece stands for the whole bear, so the other parts are brought to the end
  // of theirs before the row is looked at.
  for (PieceWhorl* part : piece.GetPieceComposition()) {
    if (part == &piece) continue;
    part->SharedBehavior()->ForceCompleteMovement();
    ILevel::Current().BoardProcessor().CompleteSinglePieceMove(*part);
  }
  constexpr int kHomeRow = 2;  // of its upper half
  // At row 3 it waits for a further fall, at row 2 or less it leaves. The flag is set before the
  // collection starts, so a second completed move neither locks the level again nor starts another
  // flight.
  if (piece.Row() > kHomeRow || piece.isWaitingToBeRecycled) return;
  piece.isWaitingToBeRecycled = true;
  LockLevelUntilCollected();
  StartSteplet(CollectLater());
}

Steplet PieceTeddyBearLargeBlockerBehavior::CollectLater() {
  co_await EndOfFrame();
  // Stopped after the wait, which also catches a pose put off by a Bounce later in the same frame.
  idle.Stop();
  ILevel::Current().PlaySound("sfx-ingame-mech-teddy-large-free");
  Pose("Cheer");
  co_await DelayedFlyToTarget(0.8, "largeTeddy");
}

void PieceTeddyBearLargeBlockerBehavior::MovePieceToHeader(ILevelTarget* levelTarget, float extraAnimationTime) {
  idle.Stop();
  Pose("Fly");
  PieceComposedBlockerBehaviour::MovePieceToHeader(levelTarget, extraAnimationTime);
}

const PieceKind& kLargeTeddy = PieceKind::Add<PieceTeddyBearLargeBlocker>(
    {.tag = "largeTeddy-1",
     .sceneNode = "teddyBearLargeBlocker",
     .restoreError = "LoadFromFactoryTag not implemented in teddyBearLargeBlocker",
     .poolSize = 2});

}  // namespace Corvana::Casual
