// A wall of chocolate bricks, up to three layers thick. It fills its cell. Each group of cubes that clears beside it
// and each strike takes a layer; a coloured wall yields only to cubes of its colour.
#include "pieces/PieceBlocker.h"
#include "pieces/PieceResources.h"

namespace Corvana::Casual {

class PieceChocolateBlocker : public PieceBlocker {
 public:
  explicit PieceChocolateBlocker(Node* sceneNode) : PieceBlocker("chocolateBlocker", sceneNode) {
    SetShortTag("chocolate");
    holdsItsCell = true;
  }
  int Points() const override { return Layers() == 1 ? 900 : 1200; }
};

class PieceChocolateBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void Draw() override {
    const std::string color = Blocker().Color() > 0 ? std::to_string(Blocker().Color()) : "neutral";
    layer1top->sprite = PieceResources::GetSprite("brickwall-blocker-" + color + "-1-top");
    layer1front->sprite = PieceResources::GetSprite("brickwall-blocker-" + color + "-1-front");
    layer2top->sprite = PieceResources::GetSprite("brickwall-blocker-" + color + "-2-top");
    layer2front->sprite = PieceResources::GetSprite("brickwall-blocker-" + color + "-2-front");
    PieceBlockerBehaviour::Draw();
  }

  static void Describe(Binder& b) {
    PieceBlockerBehaviour::Describe(b);
    b.Field("layer1top", &PieceChocolateBlockerBehaviour::layer1top);
    b.Field("layer1front", &PieceChocolateBlockerBehaviour::layer1front);
    b.Field("layer2top", &PieceChocolateBlockerBehaviour::layer2top);
    b.Field("layer2front", &PieceChocolateBlockerBehaviour::layer2front);
  }

 private:
  Ref<SpriteRenderer> layer1top, layer1front;  // whole
  Ref<SpriteRenderer> layer2top, layer2front;  // bitten: the last layer
};
COMPONENT(PieceChocolateBlockerBehaviour)

const PieceKind& kChocolate = PieceKind::Add<PieceChocolateBlocker>(
    {.tag = "chocolateBlocker",
     .sceneNode = "chocolateBlocker",
     .shortName = "cho",
     .hasLayers = true,
     .effects = {"chocolateBlockerExplodeFX", "chocolateBlockerExplodeFX_Layer3"}});

}  // namespace Corvana::Casual
