// A flower of two by two cells. Each strike, and each group that clears beside it, plucks one of its five petals; it
// goes with the last one.
#include "board/WhorlBoard.h"
#include "pieces/PieceEffectBehavior.h"
#include "pieces/PieceHitCountingBlocker.h"

namespace Corvana::Casual {

class PieceLargePlantBlocker : public PieceHitCountingBlocker {
 public:
  using PieceHitCountingBlocker::PieceHitCountingBlocker;
  int Points() const override { return 1000; }
};

// Counts hits in hitIndex, which is also the number of petals already plucked. The petals bound
// from the template decide how many hits the plant takes.
class PieceLargePlantBlockerBehavior : public PieceHitCountingBlockerBehaviour {
 public:
  void Default() override;
  void Draw() override;
  static void Describe(Binder& b);

 private:
  void ProcessHits(const std::vector<Hit>& hits) override;

  std::vector<Ref<Node>> petals;  // in the order in which they are plucked
  // 0 to 2. Default picks it, and ProcessHits uses it again so that "Hit2" follows "Idle2".
  int idleAnimIndex = 0;
};
COMPONENT(PieceLargePlantBlockerBehavior)

void PieceLargePlantBlockerBehavior::Describe(Binder& b) {
  PieceHitCountingBlockerBehaviour::Describe(b);
  FIELDS(PieceLargePlantBlockerBehavior, petals);
}

void PieceLargePlantBlockerBehavior::Default() {
  PieceHitCountingBlockerBehaviour::Default();
  idleAnimIndex = ILevel::Current().Board().Random().Next(3);
  PlayState("Idle" + std::to_string(idleAnimIndex + 1));
}

// Compares before it counts up: with hitIndex 2, petals 0 and 1 are hidden and 2, 3 and 4 stay.
// Petals are switched on as well as off, so a plant from the pool gets them back once hitIndex is
// 0.
void PieceLargePlantBlockerBehavior::Draw() {
  for (int index = 0; const Ref<Node>& petal : petals) petal->SetActive(index++ >= hitIndex);
}

// Hits that arrive together all count, so hitIndex can jump past the last petal; hence the test
// for less, not for equal. With five petals and three plucked, one hit makes 4 and leaves a petal,
// while three hits make 6 and burst the plant.
void PieceLargePlantBlockerBehavior::ProcessHits(const std::vector<Hit>& hits) {
  hitIndex += static_cast<int>(hits.size());
  if (hitIndex < std::ssize(petals)) {
    ILevel::Current().PlaySound("sfx-flower-small");
    Draw();
    PieceEffectBehavior::Explode("largePlantBlockerExplosionFX", BurstPoint());
    animator->SetTrigger("Hit" + std::to_string(idleAnimIndex + 1));
  } else {
    ILevel::Current().PlaySound("sfx-flower");
    PieceEffectBehavior::Explode("largePlantBlockerFinalExplosionFX", BurstPoint());
    Burst("largePlant");
  }
}

// The names under effects must be those that ProcessHits passes to Explode.
const PieceKind& kLargePlant = PieceKind::Add<PieceLargePlantBlocker>(
    {.tag = "largePlantBlocker",
     .sceneNode = "largePlantBlocker",
     .restoreError = "LoadFromFactoryTag not implemented in LargePlantBlocker",
     .poolSize = 2,
     .effects = {"largePlantBlockerExplosionFX", "largePlantBlockerFinalExplosionFX"},
     .effectPoolSize = 3});

}  // namespace Corvana::Casual
