// An egg that falls with the others. Its layers are its stages: 3 whole, 2 cracked, 1 the baby. Groups that clear
// beside it and strikes move it on, and the baby is collected as soon as it is out.
#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceAlienEggBlocker : public PieceBlocker {
 public:
  explicit PieceAlienEggBlocker(Node* sceneNode) : PieceBlocker("alienEggBlocker", sceneNode) {
    SetShortTag("alienEgg");
  }
  int Points() const override { return 3000; }
};

class PieceAlienEggBlockerBehaviour : public PieceFragileBlockerBehaviour {
 public:
  void Draw() override;

 private:
  void ShowLayerLost() override;
  void Break() override;
  Steplet CollectBaby(ILevelTarget* target);
};
COMPONENT(PieceAlienEggBlockerBehaviour)

void PieceAlienEggBlockerBehaviour::Draw() {
  PieceFragileBlockerBehaviour::Draw();
  if (Blocker().Layers() == 1) return PlayState("IdleBaby");
  PlayIdleAnim(*animator, Blocker().Layers() == 2 ? "IdleCrackedEgg" : "IdleEgg");
}

// A baby that has just hatched needs no further hit; one that the level put there does.
void PieceAlienEggBlockerBehaviour::ShowLayerLost() {
  Draw();
  if (Blocker().Layers() > 1) return Shake();
  Blocker().isWaitingToBeRecycled = true;
  Break();
}

void PieceAlienEggBlockerBehaviour::Break() {
  ILevelTarget* target = FindTarget();
  if (!target) return PieceFragileBlockerBehaviour::Break();
  StartSteplet(CollectBaby(target));
}

Steplet PieceAlienEggBlockerBehaviour::CollectBaby(ILevelTarget* target) {
  LockLevelUntilCollected();
  co_await Seconds(0.15);
  while (Blocker().IsMoving() || !ILevel::Current().IsPlaying()) co_await EndOfFrame();
  LeaveBoard();
  Score();
  ILevel::Current().BoardProcessor().ResumeBoardProcessing();
  ILevel::Current().PieceCollectManager().Reset();
  MovePieceToHeader(target, 0);
}

const PieceKind& kAlienEgg = PieceKind::Add<PieceAlienEggBlocker>(
    {.tag = "alienEggBlocker", .sceneNode = "alienEggBlocker", .shortName = "eb", .mostLayers = 3});

}  // namespace Corvana::Casual
