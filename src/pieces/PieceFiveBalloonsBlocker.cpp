// A box of two by two cells with a balloon of each colour. A group that clears beside it pops the balloon of its
// colour, a strike the first one that is left; the box bursts with the last one. Of the hits of one frame only the
// first counts.
#include <array>

#include "pieces/PieceEffectBehavior.h"
#include "pieces/PieceHitCountingBlocker.h"

namespace Corvana::Casual {

class PieceFiveBalloonsBlocker : public PieceHitCountingBlocker {
 public:
  using PieceHitCountingBlocker::PieceHitCountingBlocker;
  int Points() const override { return 1200; }

  // The single cubes that a lightning strikes count only beside the main piece.
  void OnAdjacentHitOfPart(const Hit& hit, float delay) override {
    if (hit.IsGroupOfCubes()) OnAdjacentHit(hit, delay);
  }
};

class PieceFiveBalloonsBlockerBehavior : public PieceHitCountingBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void Draw() override;
  bool IsDamagedBy(const Hit& adjacentHit) const override { return BalloonFor(adjacentHit).has_value(); }
  static void Describe(Binder& b);

 private:
  static constexpr int kBalloons = 5;
  void ProcessHits(const std::vector<Hit>& hits) override;
  std::optional<int> BalloonFor(const Hit& hit) const;
  void PopBalloon(int index);

  std::vector<Ref<Animator>> balloonAnimator;  // in the order of the colours
  std::array<bool, kBalloons> balloonPopped{};
};
COMPONENT(PieceFiveBalloonsBlockerBehavior)

void PieceFiveBalloonsBlockerBehavior::Describe(Binder& b) {
  PieceHitCountingBlockerBehaviour::Describe(b);
  FIELDS(PieceFiveBalloonsBlockerBehavior, balloonAnimator);
}

void PieceFiveBalloonsBlockerBehavior::SetPiece(PieceWhorl& newPiece) {
  balloonPopped = {};
  PieceHitCountingBlockerBehaviour::SetPiece(newPiece);
}

void PieceFiveBalloonsBlockerBehavior::Draw() {
  PlayState("Default");
  for (const Ref<Animator>& balloon : balloonAnimator) balloon->PlayFromStart("Idle");
}

std::optional<int> PieceFiveBalloonsBlockerBehavior::BalloonFor(const Hit& hit) const {
  for (int i = 0; i < kBalloons; ++i) {
    if (!balloonPopped[i] && (!hit.IsCube() || hit.PieceColor() == i + 1)) return i;
  }
  return std::nullopt;
}

void PieceFiveBalloonsBlockerBehavior::ProcessHits(const std::vector<Hit>& hits) {
  const std::optional<int> index = BalloonFor(hits.front());
  if (!index) return;
  PopBalloon(*index);
  if (++hitIndex < kBalloons) return;
  ILevel::Current().PlaySound("sfx-balloon-pop-box-breaks");
  PieceEffectBehavior::Explode("fiveBalloonsBlocker_ExplosionFX", Owner().WorldPosition());
  Burst("fiveBalloons");
}

void PieceFiveBalloonsBlockerBehavior::PopBalloon(int index) {
  ILevel::Current().PlaySound("sfx-balloon-pop-rr1");
  balloonPopped[index] = true;
  balloonAnimator[index]->PlayFromStart("Pop");
  PieceEffectBehavior::Explode("singleBalloonBlockerExplosionFX", balloonAnimator[index]->Owner().WorldPosition(),
                               index + 1);
  for (int i = 0; i < kBalloons; ++i) {
    if (!balloonPopped[i]) balloonAnimator[i]->PlayFromStart("Shake");
  }
  PlayState("Hit");
}

const PieceKind& kFiveBalloons = PieceKind::Add<PieceFiveBalloonsBlocker>(
    {.tag = "fiveBalloonsBlocker",
     .sceneNode = "fiveBalloonsBlocker",
     .restoreError = "LoadFromFactoryTag not implemented in FiveBalloonsBlocker",
     .poolSize = 2,
     .effects = {"fiveBalloonsBlocker_ExplosionFX"},
     .effectPoolSize = 3});

}  // namespace Corvana::Casual
