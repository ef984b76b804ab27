// A potted plant that holds its cell. A group that clears beside it or a strike breaks off its flower, if it has one;
// the next takes the plant, which flies to its target.
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PiecePlantBlocker : public PieceBlocker {
 public:
  explicit PiecePlantBlocker(Node* sceneNode) : PieceBlocker("plantBlocker", sceneNode) {
    SetShortTag("plant");
    holdsItsCell = true;
  }
  int Points() const override { return 900; }
};

class PiecePlantBlockerBehaviour : public PieceFragileBlockerBehaviour {
 public:
  void Draw() override {
    PieceFragileBlockerBehaviour::Draw();
    PlayIdleAnim(*animator, "Idle");
  }

  std::optional<HiddenHitResult> OnHiddenAdjacentHit(const Hit& hit) override {
    if (!YieldsTo(hit)) ILevel::Current().PlaySound("sfx-plants");
    return PieceFragileBlockerBehaviour::OnHiddenAdjacentHit(hit);
  }

 private:
  void ShowLayerLost() override {
    PieceFragileBlockerBehaviour::Draw();
    StartSteplet(Sway());
  }

  Steplet Sway() {
    PlayState("Hit");
    co_await Seconds(0.9);
    PlayIdleAnim(*animator, "Idle");
  }
};
COMPONENT(PiecePlantBlockerBehaviour)

const PieceKind& kPlant = PieceKind::Add<PiecePlantBlocker>(
    {.tag = "plantBlocker", .sceneNode = "plantBlocker", .shortName = "pb", .mostLayers = 2});

}  // namespace Corvana::Casual
