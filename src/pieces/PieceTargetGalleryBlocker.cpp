// A shooting gallery of two by two cells. Each strike, and each group that clears beside it, knocks a target down; the
// hit for the last one bursts the gallery.
#include "pieces/PieceEffectBehavior.h"
#include "pieces/PieceHitCountingBlocker.h"

namespace Corvana::Casual {

class PieceTargetGalleryBlocker : public PieceHitCountingBlocker {
 public:
  using PieceHitCountingBlocker::PieceHitCountingBlocker;
  int Points() const override { return 1100; }
};

class PieceTargetGalleryBlockerBehavior : public PieceHitCountingBlockerBehaviour {
 public:
  void Draw() override;
  static void Describe(Binder& b);

 private:
  void ProcessHits(const std::vector<Hit>& hits) override;

  std::vector<Ref<Animator>> targets;  // with the states "Up" and "Down"; it takes as many hits as it has targets
};
COMPONENT(PieceTargetGalleryBlockerBehavior)

void PieceTargetGalleryBlockerBehavior::Describe(Binder& b) {
  PieceHitCountingBlockerBehaviour::Describe(b);
  FIELDS(PieceTargetGalleryBlockerBehavior, targets);
}

void PieceTargetGalleryBlockerBehavior::Draw() {
  for (const Ref<Animator>& target : targets) target->Play("Up");
}

void PieceTargetGalleryBlockerBehavior::ProcessHits(const std::vector<Hit>& hits) {
  hitIndex += static_cast<int>(hits.size());
  if (hitIndex < std::ssize(targets)) {
    ILevel::Current().PlaySound("sfx-target-gallery-hit");
    PlayState("Hit");
    targets[hitIndex - 1]->Play("Down");  // only one, however many hits came at once
  } else {
    ILevel::Current().PlaySound("sfx-target-gallery-final");
    PieceEffectBehavior::Explode("targetGalleryBlocker_ExplosionFX", BurstPoint());
    Burst("targetGallery");
  }
}

const PieceKind& kTargetGallery = PieceKind::Add<PieceTargetGalleryBlocker>(
    {.tag = "targetGalleryBlocker",
     .sceneNode = "targetGalleryBlocker",
     .restoreError = "LoadFromFactoryTag not implemented in TargetGalleryBlocker",
     .poolSize = 2,
     .effects = {"targetGalleryBlocker_ExplosionFX"},
     .effectPoolSize = 3});

}  // namespace Corvana::Casual
