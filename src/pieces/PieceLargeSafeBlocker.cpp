// A vault of two by two cells. Cubes that clear beside it do nothing; three strikes blow it open, and its diamond flies
// to the target. It brings its points each time that it is struck.
#include "board/BoardProcessor.h"
#include "pieces/PieceEffectBehavior.h"
#include "pieces/PieceHitCountingBlocker.h"

namespace Corvana::Casual {

class PieceLargeSafeBlocker : public PieceHitCountingBlocker {
 public:
  using PieceHitCountingBlocker::PieceHitCountingBlocker;
  int Points() const override { return 1100; }
};

class PieceLargeSafeBlockerBehavior : public PieceHitCountingBlockerBehaviour {
 public:
  void Draw() override { PlayState("InitialState"); }

 private:
  bool YieldsTo(const Hit&) const override { return false; }
  void ProcessHits(const std::vector<Hit>& hits) override;
  void Open();
  Steplet ReleaseDiamond(ILevelTarget* target);
};
COMPONENT(PieceLargeSafeBlockerBehavior)

void PieceLargeSafeBlockerBehavior::ProcessHits(const std::vector<Hit>& hits) {
  constexpr int kHitMax = 3;
  ILevel::Current().DeliverPoints(Blocker());
  hitIndex += static_cast<int>(hits.size());
  if (hitIndex >= kHitMax) return Open();
  ILevel::Current().PlaySound("sfx-ingame-mech-wall-level-3");
  PlayState("Damage" + std::to_string(hitIndex));
}

void PieceLargeSafeBlockerBehavior::Open() {
  ILevel::Current().PlaySound("sfx-ingame-mech-safe-diamond");
  PieceEffectBehavior::Explode("safeBlockerLarge_ExplosionFX", Owner().WorldPosition());
  PlayState("Hidden");
  LeaveBoard();
  ILevelTarget* target = GetLevelTarget("largeSafe", true);
  if (!target) return FinishCollection();
  LockLevelUntilCollected();  // where nothing falls into its cells, the last turn would end before the diamond is out
  ILevel::Current().BoardProcessor().ResumeBoardProcessing();
  StartSteplet(ReleaseDiamond(target));
}

Steplet PieceLargeSafeBlockerBehavior::ReleaseDiamond(ILevelTarget* target) {
  co_await Seconds(0.25);
  while (!ILevel::Current().IsPlaying()) co_await EndOfFrame();  // in a pause it would neither fly nor count
  SendToTarget("largeSafeDiamond", target, BurstPoint());
  FinishCollection();
}

class PieceLargeSafeDiamondBehaviour : public PieceBlockerBehaviour {
 public:
  Steplet DelayedMoveToHeader(ILevelTarget* levelTarget) {
    co_await Seconds(1.4);
    MovePieceToHeader(levelTarget, 0);
  }
};
COMPONENT(PieceLargeSafeDiamondBehaviour)

const PieceKind& kLargeSafe =
    PieceKind::Add<PieceLargeSafeBlocker>({.tag = "largeSafeBlocker",
                                           .sceneNode = "largeSafeBlocker",
                                           .restoreError = "LoadFromFactoryTag not implemented in largeSafeBlocker",
                                           .poolSize = 1,
                                           .effects = {"safeBlockerLarge_ExplosionFX"},
                                           .effectPoolSize = 1});
const PieceKind& kLargeSafeDiamond =
    PieceKind::Add<PieceBlocker>({.tag = "largeSafeDiamond", .sceneNode = "largeSafeDiamond", .poolSize = 2});

}  // namespace Corvana::Casual
